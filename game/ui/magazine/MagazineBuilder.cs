/*
 * Builds the magazine and hands its pieces to MagazineUiScript: the advert with its caption on the
 * left page, the title and credits on the right. Page, waver, advert place and shifter are nested
 * rects, so moving an outer one carries everything inside it, and each can be moved without
 * changing the others' own places.
 */
namespace Quarnvale;

/// <summary>Two open pages in the player's hands.</summary>
public static class MagazineBuilder
{
    private static readonly Vector2 Middle = new(0.5f);

    /// <summary>From the middle of the magazine to the middle of a page.</summary>
    private static readonly Vector2 ToPage = new(192, 0);

    private static readonly Vector2 CreditsSize = new(252, 352);

    public static GameObject Build()
    {
        var thing = GameObject.NewRect("Magazine");
        thing.Rect.Stretch();
        var holder = thing.Filling("Holder");
        var page = holder.Hang("Page", Middle, Vector2.Zero, InterfaceParts.SizeOf(Textures.Magazine));
        var waver = page.Filling("Waver");
        waver.Picture(Textures.Magazine);

        var advertSize = InterfaceParts.SizeOf(Textures.MossLanternAdvert);
        // The size of this one advert sets the rect that the shifter and the picture fill.
        var place = waver.Hang("Advert", Middle, -ToPage, advertSize);
        var shifter = place.Filling("Shifter");
        var advert = shifter.Filling("Picture");
        var caption = advert.Hang("Caption", new(0.5f, 0), new(0, 9), new(advertSize.X - 30, 74)).Line().Fitting();
        caption.Color = Palette.Bone[2];

        var title = waver.Hang("Title", Middle, ToPage + new Vector2(0, 197), new(CreditsSize.X, 30)).Heading();
        title.Color = Palette.Blood[1];
        // Clips the credits to 252 by 352 around a middle of -10, so from 166 down to -186.
        var window = waver.Hang("Credits", Middle, ToPage - new Vector2(0, 10), CreditsSize);
        window.Add<ClipRect>();
        // Hangs from the window's top edge with a height of 0. The width makes the text wrap, and
        // its lines run down past the rect until the window cuts them off.
        var credits = window.Hang("Text", new(0.5f, 1), Vector2.Zero, CreditsSize with { Y = 0 }).Line();
        (credits.Color, credits.Anchor, credits.Wraps) = (Palette.Iron[1], TextAnchor.Top, true);

        thing.Add(new MagazineUiScript
        {
            holder = holder,
            magazineHolderRecTr = page.Rect,
            magazineWaverRecTr = waver.Rect,
            creditsTitleText = title,
            creditsBodyText = credits,
            adRawImage = advert.Add(new RawImage { IgnoresPointer = true }),
            adPromptText = caption,
            adTexture_MossLantern = Textures.MossLanternAdvert,
            adTexture_QuarnvaleConsole = Textures.ExitAdvert,
            adTexture_QuarnvaleMobile = Textures.PhoneAdvert,
            adBounceScript = Bounces.OfInterface(advert),
            adSelectableRectTr = place.Rect,
            adPositionShifter = shifter.Rect,
        });
        return thing;
    }
}
