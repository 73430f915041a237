namespace Quarnvale;

public sealed partial class GameplayMaster : Component;
