/*
 * Turns the bare cabinet of SlotMachineBuilder into a playable machine. Build hangs a canvas
 * before the reel screen, creates a SlotMachineScript whose fields point at cabinet parts and
 * newly made children, then adds the menu, the reel columns, a grid of squares and the message
 * screens. The script is attached only at the end, with its references filled in. ReelCurve is
 * handed over as the spin's animation curve, while the private Rect and Hidden helpers create
 * children and return them for chaining.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>What the slot machine moves and shows: the reels, the texts over them, and its effects.</summary>
public static class SlotScreenBuilder
{
    /// <summary>The machine's body with everything in it that plays.</summary>
    public static GameObject Build()
    {
        var thing = SlotMachineBuilder.Build();
        // Scaled by 1.25, the canvas measures 3 by 2 and covers the screen panel; it stands 0.1 in
        // front of it, towards the player.
        var canvas = thing.Rect("Canvas", new(2.4f, 1.6f));
        canvas.Transform.LocalPosition = SlotMachineBuilder.Screen + new Vector3(0, 0, -0.1f);
        canvas.Transform.LocalScale = new(1.25f);

        // Initializers run from top to bottom, and some lines create children that later ones
        // need: Jackpot Glow is made for jackpotGlowHolder and then found by name for
        // jackpotGlowScaler. Keep that order.
        var machine = new SlotMachineScript
        {
            insertCoinHolder = thing.Anchor("Coin Slot", Vector3.Zero).Transform,
            ledTextTop = thing.Rect("Top Text", new(3.2f, 0.8f)).Add(new Label { FontSize = 0.5f }),
            bounceScript = thing.Add(new BounceScript()),
            slotMachineCanvas = canvas.Add(new Canvas { Where = Canvas.Standing.InRoom }),
            spinAnimationCurve = ReelCurve,
            leverButtonVisualizer = thing.FindChild("Lever")!.Add(new ButtonVisualizerScript()),
            meshRendererSlotMachine = thing.FindChild("Body")!.Get<MeshRenderer>()!,
            meshRendererLever = thing.FindChild("Lever")!.Get<MeshRenderer>()!,
            effect_LeverSparks = thing.Hidden("Lever Sparks"),
            jackpotGlowHolder = thing.Hidden("Jackpot Glow"),
            jackpotGlowScaler = thing.FindChild("Jackpot Glow")!.Transform,
            jackpotLight = thing.Hidden("Jackpot Light").Add(new Light()),
            goldenKnobLight = thing.Hidden("Golden Knob Light").Add(new Light()),
            confettiHolder = thing.Hidden("Confetti"),
            screenCollider = thing.Hidden("Screen Collider"),
        };
        // The block for the whole machine only tries to turn it on; the lever and the red button
        // get selectables of their own for play.
        thing.Selectable(GuideType.slot_Play, GameplayMaster.FCall_SlotMachineTurnOnTry, block: RoomPlan.SlotMachine.Size);
        machine.leverMenuElement = thing.FindChild("Lever")!.Selectable(GuideType.slot_Spin, static () => GameplayMaster.FCall_SlotSpinTry(calledByAutoSpin: false));
        machine.redButtonElement = thing.FindChild("Red Button")!.Selectable(GuideType.slot_RedButton, PressRedButton);
        // Reads leverMenuElement and redButtonElement at once, so both must be assigned before
        // this. The lever is where the menu starts, and going back stops the game.
        machine.myMenuController = thing.Anchor("Menu", Vector3.Zero).Menu(
            new() { isSlotMenu = true, goBackWithButton = false, firstElement = machine.leverMenuElement, onBack = GameplayMaster.FCall_StopPlaying },
            machine.leverMenuElement, machine.redButtonElement);

        var screen = canvas.Rect("Game", new(2.4f, 1.6f));
        machine.gameUiHolder = screen;
        machine.columnsRectTr = new RectTransform[SlotMachineScript.MAX_COLUMNS];
        for (var x = 0; x < SlotMachineScript.MAX_COLUMNS; x++)
        {
            machine.columnsRectTr[x] = screen.Rect($"Column {x}", new(0.44f, 0.5f)).Rect;
            machine.columnsRectTr[x].AnchoredPosition = new(x * 0.44f - 0.88f, 0);
            machine.columnsRectTr[x].LocalPosition = new(0, 0.5f, 0);
        }

        // One score square and one replacement square per visible cell, both stored under the same
        // index.
        const int cells = SlotMachineScript.MAX_COLUMNS * SlotMachineScript.MAX_LINES;
        machine.scoreSquares = new GameObject[cells];
        machine.replacementSquaresRectTr = new RectTransform[cells];
        for (var cell = 0; cell < cells; cell++)
        {
            // Cells count along a row first, then down. This gives MAX_LINES rows only while
            // SCORE_SQUARES_WIDTH equals MAX_COLUMNS.
            var (x, y) = (cell % SlotMachineScript.SCORE_SQUARES_WIDTH, cell / SlotMachineScript.SCORE_SQUARES_WIDTH);
            machine.scoreSquares[cell] = screen.Rect($"Score Square {cell}", new(0.44f, 0.5f));
            machine.replacementSquaresRectTr[cell] = screen.Rect($"Replacement Square {cell}", new(0.44f, 0.5f)).Rect;
            foreach (var square in (ReadOnlySpan<GameObject>)[machine.scoreSquares[cell], machine.replacementSquaresRectTr[cell].GameObject])
            {
                // Cell 0 sits at (-0.88, 0.5); a step in x moves 0.44 to the right and a step in y
                // moves 0.5 down, the size of one square, so the squares touch without
                // overlapping.
                square.Rect.AnchoredPosition = new(x * 0.44f - 0.88f, 0.5f - y * 0.5f);
                square.SetActive(false);
            }
        }

        machine.templateSlotScoreText = canvas.Rect("Score Text", new(1.6f, 0.5f)).Add(new Label { FontSize = 0.24f });
        machine.spinWinScreenHolder = canvas.Rect("Spin Win", new(2.4f, 1.6f));
        machine.textSpinWin = machine.spinWinScreenHolder.Rect("Text", new(2.2f, 1)).Add(new Label { FontSize = 0.3f });
        machine.noMoreSpinsScreenHolder = canvas.Rect("No More Spins", new(2.4f, 1.6f));
        machine.textNoMoreCoins = machine.noMoreSpinsScreenHolder.Rect("Text", new(2.2f, 1)).Add(new Label { FontSize = 0.3f });
        // Both message screens are as large as the canvas and would lie over the reels if they
        // started active.
        machine.spinWinScreenHolder.SetActive(false);
        machine.noMoreSpinsScreenHolder.SetActive(false);
        // Attached last, so nothing that runs on attaching meets a half-filled script.
        thing.Add(machine);
        return thing;
    }

    /// <summary>
    /// The new symbols sit at the top of the strip, so a reel begins at 1 and ends at 0. It arrives a little early, sinks a
    /// twelfth of a symbol below its place and comes back.
    /// </summary>
    public static float ReelCurve(float progress)
    {
        const float arrival = 0.95f;
        const float sink = 0.003f;
        // From 1 on the value is held at exactly 0; the sine below would swing above the resting
        // place if a late frame passed the end.
        if (progress >= 1)
            return 0;
        // Half a sine wave over the last twentieth: 0 at 0.95, -0.003 at 0.975 and back to 0 at 1.
        if (progress >= arrival)
            return -sink * MathF.Sin(MathF.PI * (progress - arrival) / (1 - arrival));
        // Starts from rest, and reaches its place with the speed at which it then sinks.
        var part = progress / arrival;
        // The slope of the sine where it starts, times arrival because part runs 1 / 0.95 times as
        // fast as progress: about 0.179.
        const float lastSpeed = MathF.PI * sink / (1 - arrival) * arrival;
        // Gives 1 at part 0 with no slope, and 0 at part 1 with slope -lastSpeed, so the join
        // shows no jerk. Halfway, at progress 0.475, it is about 0.522.
        return 1 - part * part * (3 - 2 * part + lastSpeed * (part - 1));
    }

    /// <summary>
    /// Looks the button script up at the moment of the press, and does nothing if there is none
    /// then.
    /// </summary>
    private static void PressRedButton()
    {
        if (RedButtonScript.instance.Exists())
            RedButtonScript.instance.Press();
    }

    /// <summary>
    /// Shares its name with the Rect property: called with arguments it makes a sized child,
    /// without them it is the object's RectTransform.
    /// </summary>
    private static GameObject Rect(this GameObject parent, string name, Vector2 size)
    {
        var child = GameObject.NewRect(name);
        child.Rect.SizeDelta = size;
        parent.Transform.Hang(child);
        return child;
    }

    /// <summary>
    /// Makes an inactive child at the parent's origin. It is returned, so a component can be added
    /// to it while it is off.
    /// </summary>
    private static GameObject Hidden(this GameObject parent, string name)
    {
        var child = parent.Anchor(name, Vector3.Zero);
        child.SetActive(false);
        return child;
    }
}
