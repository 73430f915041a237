namespace Quarnvale;

public sealed partial class PowerupScript : Component;
