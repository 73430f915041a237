namespace Quarnvale;

/// <summary>
/// Smears the reels along their way while they are fast. Without it the eye sees two of each symbol, half a symbol apart.
/// </summary>
public sealed class ReelStreaksScript : Component
{
    /// <summary>Symbols are seen as they are while they move less than this in a frame.</summary>
    private const float Sharp = 0.03f;

    /// <summary>No reel turns so far in a frame: it was put on its new strip.</summary>
    private const float Jump = 3 * SlotMachineScript.COLUMN_VERTICAL_UNIT;

    private static readonly string[] Columns = ["_Column0", "_Column1", "_Column2", "_Column3", "_Column4"];

    // Set by the scene.
    public Camera reelsCamera = null!;
    public RectTransform[] reels = [];

    private readonly Material streaks = new("Streaks", Material.Streaks);
    private readonly float[] heights = new float[SlotMachineScript.MAX_COLUMNS];

    protected override void LateUpdate()
    {
        var isFast = false;
        for (var x = 0; x < reels.Length; x++)
        {
            var height = reels[x].AnchoredPosition.Y;
            var way = Math.Abs(height - heights[x]);
            heights[x] = height;
            var isStreak = way is > Sharp and < Jump;
            // More than a whole symbol would leave nothing to see.
            streaks.SetFloat(Columns[x], isStreak ? Math.Min(way, SlotMachineScript.COLUMN_VERTICAL_UNIT) / SlotScreenBuilder.StageSize.Y : 0);
            isFast |= isStreak;
        }
        reelsCamera.PictureHook = isFast ? streaks : null;
    }
}
