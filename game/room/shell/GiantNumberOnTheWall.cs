namespace Quarnvale;

public sealed class GiantNumberOnTheWall : Component
{
    public Label? text;
}
