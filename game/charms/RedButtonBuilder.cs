/*
 * Builds the red button on a cabinet and wires a RedButtonScript to it. AddTo makes the ring and
 * its cap, has Cloth hang a hidden balloon on the same cabinet, and hands the renderers, both
 * materials and the transforms to the script. The script joins the button last, when its fields
 * are filled, since its updates use them without null checks. What comes back is the menu element
 * whose choice calls the script's Press.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>
/// The red button on the slot machine's deck: glass over a lamp. A cloth rises from it with the charms that wait, and those that
/// fired lie in a pile beside it.
/// </summary>
public static class RedButtonBuilder
{
    private static readonly Vector3 Place = new(1.42f, 3.84f, -1.2f);
    /// <summary>
    /// Comes to (1.72, 4.34, -1.65) in the cabinet's space, since the holder hangs on the cabinet
    /// and not on the tilted button.
    /// </summary>
    private static readonly Vector3 Balloon = Place + new Vector3(0.3f, 0.5f, -0.45f);

    /// <summary>Towards whoever sits at the machine.</summary>
    private static readonly Vector3 BalloonAngles = new(14, 22, 0);

    private static readonly Vector3 Stack = new(2.1f, 4, -1.85f);

    private const float BalloonScale = 1.3f;
    private const float StackScale = 1.5f;
    private const float ClothWidth = 0.7f;

    /// <summary>Part of the cloth that is left of the icons' zero.</summary>
    private const float ClothLeft = 0.15f;

    /// <returns>The button, to be chosen beside the lever.</returns>
    public static DiegeticMenuElement AddTo(GameObject cabinet)
    {
        // Copies, because the room shares Surfaces.Worn: emission set on that one would light
        // everything that wears it.
        var (off, on) = (Surfaces.Worn.Copy(), Surfaces.Worn.Copy());
        on.Emission = Palette.Blood[2] * 0.8f;
        var button = cabinet.Part("Red Button", off, Ring, Place);
        button.Transform.LocalEulerAngles = SlotMachineBody.DeckAngles;
        var cap = button.Part("Cap", off, Cap);
        button.Add(new ButtonVisualizerScript { myButtonTransform = cap.Transform, targetLocalPosOffset = new(0, -0.12f, 0) });

        var (holder, shaker, cloth) = Cloth(cabinet);
        var script = new RedButtonScript
        {
            buttonRenderer = cap.Get<MeshRenderer>(),
            buttonBaseRenderer = button.Get<MeshRenderer>(),
            buttonMaterial_Off = off,
            buttonMaterial_On = on,
            twitchBounceScript = Bounces.OfInterface(button),
            baloonHolder = holder,
            uiBaloonShakerTransform = shaker.Transform,
            uiBaloonImage = cloth,
            stackTransform = cabinet.Anchor("Fired Charms", Stack).Transform,
        };
        script.stackTransform.LocalScale = new(StackScale);
        script.myMenuElement = button.Selectable(GuideType.slot_RedButton, script.Press);
        button.Add(script);
        return script.myMenuElement;
    }

    private static (GameObject Holder, GameObject Shaker, RawImage Cloth) Cloth(GameObject cabinet)
    {
        var holder = GameObject.NewRect("Red Button Balloon");
        // Must start hidden: UpdateBalloon compares with ActiveSelf and fills the cloth only when
        // it changes from hidden to shown.
        holder.SetActive(false);
        holder.Add(new Canvas { Where = Canvas.Standing.InRoom });
        cabinet.Transform.Hang(holder);
        (holder.Transform.LocalPosition, holder.Transform.LocalEulerAngles, holder.Transform.LocalScale) = (Balloon, BalloonAngles, new(BalloonScale));
        // A level of its own for the tremor, which overwrites the local position each frame and
        // would otherwise pull the holder away from Balloon.
        var shaker = holder.Hang("Shaker", new(0.5f), Vector2.Zero, Vector2.Zero);
        var cloth = shaker.Hang("Cloth", new(0.5f), Vector2.Zero, new(ClothWidth, 0.3f));
        // 0.15 / 0.7 is about 0.21, so the cloth reaches 0.15 to the left of its zero and 0.55 to
        // the right. The 0 keeps its lower edge in place, so that it grows upwards when
        // FillBalloon sets its height.
        cloth.Rect.Pivot = new(ClothLeft / ClothWidth, 0);
        cloth.Hang("Tip", Vector2.Zero, new(0.04f, -0.17f), new(0.18f)).Add(new RawImage { Picture = Textures.BalloonTip, IgnoresPointer = true });
        return (holder, shaker, cloth.Add(new RawImage { Picture = Textures.BalloonCloth, IgnoresPointer = true }));
    }

    private static void Ring(MeshBuilder mesh) => mesh
        .Paint(Palette.Iron[4], Palette.Iron[6]).Cylinder(Vector3.Zero, 0.36f, 0.12f, 12, 0.04f);

    private static void Cap(MeshBuilder mesh) => mesh
        .Paint(Palette.Blood[3]).Cylinder(new(0, 0.1f, 0), 0.26f, 0.18f, 12, 0.06f);
}
