namespace Quarnvale;

public sealed partial class GameplayData;
