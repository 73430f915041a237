namespace Quarnvale;

public sealed class FanScript : Component;
