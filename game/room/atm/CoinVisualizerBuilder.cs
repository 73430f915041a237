namespace Quarnvale;

/// <summary>The coins that fall into the plate after a round, each with its own way down.</summary>
public static class CoinVisualizerBuilder
{
    private const int Coins = 40;
    private const int CoinsInLayer = 14;

    public static void AddTo(GameObject plate)
    {
        for (var i = 0; i < Coins; i++)
            plate.Transform.Hang(Coin(i));
    }

    private static GameObject Coin(int number)
    {
        var coin = new GameObject($"Coin {number}");
        var model = coin.Part("Model", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Brass[4], Palette.Brass[5]).Cylinder(new(0, -0.025f, 0), 0.17f, 0.05f, 10, 0.015f));
        var (layer, place) = (number / CoinsInLayer, number % CoinsInLayer);
        // Two rows, not too tidy; each layer a little smaller than the one below. The first lie in the middle of the back row, close to the
        // wall: the rim hides a single coin anywhere else. The front row lies on their edges.
        var (row, inRow) = (place / 7, place % 7);
        var column = (inRow + 1) / 2 * (inRow % 2 == 0 ? 1 : -1);
        var rest = new Vector3(
            column * (0.32f - 0.03f * layer) + Chance(1) * 0.09f,
            0.03f + layer * 0.065f + row * 0.03f,
            row == 0 ? -0.12f + Chance(2) * 0.03f : -0.34f + Chance(2) * 0.06f);
        var turn = new Vector3(Chance(3) * 12, Chance(4) * 180, Chance(5) * 12);

        coin.Add(new CoinVisualizerScript
        {
            meshHolderTr = model.Transform,
            localPoints =
            [
                new(rest.X * 0.4f, 0.75f, 0.15f),
                new(rest.X * 0.7f, 0.6f, -0.05f),
                rest with { Y = rest.Y + 0.02f },
                rest + new Vector3(0, 0.14f, 0),
                rest,
            ],
            localEulers = [new(80, 0, 0), new(-60, turn.Y * 0.3f, 30), turn * 2, turn * 1.5f, turn],
        });
        return coin;

        float Chance(int of) => Noise.White(number, of) * 2 - 1;
    }
}
