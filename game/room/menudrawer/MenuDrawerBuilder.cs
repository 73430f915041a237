/*
 * Builds the filing cabinet and the drawer that slides out of it for the pause menu. The body
 * carries two lower fronts that are mere decoration, and above them an opening between side walls,
 * back and top board. The drawer is a separate object, so MenuDrawerScript can move it without the
 * cabinet.
 */
using static Quarnvale.PromptGuideScript;

namespace Quarnvale;

/// <summary>A steel filing cabinet under the phone; its top drawer is the pause menu.</summary>
public static class MenuDrawerBuilder
{
    public static GameObject Build()
    {
        var cabinet = new GameObject("Filing Cabinet").Solid(RoomPlan.MenuDrawer.Size);
        cabinet.Part("Body", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Enamel[1], Palette.Enamel[3])
            .Box(new(0, 1.2f, 0), new(1.5f, 2.4f, 1.5f), 0.06f).Box(new(0, 3.6f, 0), new(1.5f, 0.2f, 1.5f), 0.05f)
            .Box(new(-0.7f, 2.95f, 0), new(0.1f, 1.2f, 1.5f)).Box(new(0.7f, 2.95f, 0), new(0.1f, 1.2f, 1.5f)).Box(new(0, 2.95f, 0.7f), new(1.4f, 1.2f, 0.1f))
            .Paint(Palette.Enamel[2], Palette.Enamel[4]).Box(new(0, 0.65f, -0.74f), new(1.3f, 1, 0.1f), 0.04f).Box(new(0, 1.8f, -0.74f), new(1.3f, 1, 0.1f), 0.04f)
            .Paint(Palette.Iron[6]).Box(new(0, 0.75f, -0.83f), new(0.4f, 0.1f, 0.1f), 0.02f).Box(new(0, 1.9f, -0.83f), new(0.4f, 0.1f, 0.1f), 0.02f)
            .KeepFront().Hollow().Fade(0, 2, 0.5f));

        // The rails carry the height, because the script shuts the drawer by moving it to its
        // local origin. Hung straight from the cabinet, it would sink to the floor.
        var drawer = cabinet.Anchor("Rails", new(0, 2.45f, 0)).Anchor("Menu Drawer", Vector3.Zero);
        var box = drawer.Anchor("Box", Vector3.Zero);
        box.Part("Front", Surfaces.Worn, static mesh => mesh
            .Paint(Palette.Enamel[3], Palette.Enamel[4]).Box(new(0, 0.5f, -0.74f), new(1.3f, 1, 0.12f), 0.04f)
            .Paint(Palette.Iron[3]).Box(new(0, 0.06f, 0), new(1.2f, 0.06f, 1.3f)).Box(new(-0.58f, 0.35f, 0), new(0.05f, 0.6f, 1.3f)).Box(new(0.58f, 0.35f, 0), new(0.05f, 0.6f, 1.3f))
            .Paint(Palette.Iron[6], Palette.Iron[7]).Box(new(0, 0.4f, -0.85f), new(0.46f, 0.11f, 0.12f), 0.03f)
            .Paint(Palette.Bone[2]).Box(new(0, 0.72f, -0.81f), new(0.7f, 0.26f, 0.04f))
            // Three lines on the label, as on every menu.
            .Paint(Palette.Iron[1]).Box(new(0, 0.79f, -0.835f), new(0.4f, 0.035f, 0.02f)).Box(new(0, 0.72f, -0.835f), new(0.4f, 0.035f, 0.02f)).Box(new(0, 0.65f, -0.835f), new(0.4f, 0.035f, 0.02f)));
        drawer.Selectable(GuideType.menuDrawer_Menu, GameplayMaster.FCall_MenuDrawer_MainMenu_OpenTry, block: new(1.5f, 1.1f, 1.7f));
        // Pulled out by 1.1, the box still has its rear end at z -0.45, behind the cabinet's front
        // at -0.75, so it seems held. The sound comes from the cabinet, which doesn't move.
        drawer.Add(new MenuDrawerScript { myKind = MenuDrawerScript.Kind.mainMenu, openTargetLocalPosition = new(0, 0, -1.1f), soundTransform = cabinet.Transform });
        return cabinet;
    }
}
