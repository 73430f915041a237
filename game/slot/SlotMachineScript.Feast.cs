using System.Globalization;

namespace Quarnvale;

/// <remarks>The larger a win is against the debt, the more the machine makes of it.</remarks>
public sealed partial class SlotMachineScript
{
    private const float TotalHeight = 0.74f;
    private const float TotalHeightAtFeast = 1.2f;

    /// <summary>Digits of the total, against the letters above them.</summary>
    private const float TotalPercentAtFeast = 260;

    // Set by the scene: showers of growing strength, before the reels and on both sides of the cabinet.
    public GameObject[] coinsOnReels = [];
    public GameObject[] coinsBesideMachine = [];

    /// <summary>What the present spin has won: 0 is nothing, 1 the whole debt or a jackpot. The lamps follow it.</summary>
    public float Feast { get; private set; }

    private void FeastSet(BigInteger coins)
    {
        var thousandths = BigInteger.Max(coins, 0) * 1000 / BigInteger.Max(GameplayData.DebtGet(), 1);
        Feast = hasJackpot ? 1 : MathF.Sqrt((float)BigInteger.Min(thousandths, 1000) / 1000);
    }

    private void CoinsRain()
    {
        if (Feast >= 1)
            confettiHolder.SetActive(true);
        for (var i = 0; i < coinsOnReels.Length; i++)
        {
            if (Feast * coinsOnReels.Length <= i)
                break;
            coinsOnReels[i].SetActive(true);
            coinsBesideMachine[i].SetActive(true);
        }
    }

    /// <returns>The sum, in digits that grow with it.</returns>
    private string TotalGrow(string coins)
    {
        var size = spinWinScreenHolder.Rect.SizeDelta with { Y = float.Lerp(TotalHeight, TotalHeightAtFeast, Feast) };
        spinWinScreenHolder.Rect.SizeDelta = size;
        textSpinWin.GameObject.Rect.SizeDelta = size - new Vector2(0.2f, 0.04f);
        // Ten letters fill a line.
        var percent = Math.Min(float.Lerp(100, TotalPercentAtFeast, Feast), 1000f / coins.Length);
        return string.Create(CultureInfo.InvariantCulture, $"<size={percent:0}%>{coins}</size>");
    }
}
