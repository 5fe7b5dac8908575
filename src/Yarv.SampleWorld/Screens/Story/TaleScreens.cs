/*
 * Builds the four panels with which events tell their story, and hands each panel the parts it
 * works with. Every method takes a panel from the kit, sets its depth and then adds parts from
 * back to front, because later parts lie over earlier ones. Texts start out empty and are filled
 * through the panel's fields. Message and Film share Lines for their rows of captions.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>How events tell their story: in lines, films and pictures, or through somebody who stands before it all.</summary>
public static class TaleScreens
{
    /// <summary>Readable on any ground.</summary>
    static readonly Lettering Caption = new(30, 0.067f, Palette.White) { Outline = Palette.Ink, OutlineWidth = 5 };

    /// <summary>Lines in the middle of the screen.</summary>
    public static PanelMessageOnScreen Message(Kit kit)
    {
        var panel = kit.Screen<PanelMessageOnScreen>("PanelMessageOnScreen");
        panel.Depth = PanelDepths.Tale;
        panel.MessageRoot = kit.Box(panel, "message", Place.Middle());
        panel.TextMeshes = Lines(kit, panel.MessageRoot, 8);
        return panel;
    }

    /// <summary>A film as large as the screen.</summary>
    public static PanelMovie Film(Kit kit)
    {
        var panel = kit.Screen<PanelMovie>("PanelMovie");
        panel.Depth = PanelDepths.BehindMask;
        // Opaque and below the film, so that ink shows instead of the field wherever the film is
        // see-through or switched off.
        kit.Make<Image>(panel, "dark", Place.Fill()).Colour = Palette.Ink.ToColor();
        panel.MovieImage = kit.Make<RawImage>(panel, "film", Place.Fill());
        panel.MovieImage.HitTest = false;
        panel.MovieController = panel.MovieImage.Add<Movie>();
        panel.SubtitleRoot = kit.Box(panel, "subtitle", Place.Bottom(130));
        panel.SubtitleTextMeshes = Lines(kit, panel.SubtitleRoot, 3);
        // Made last and as large as the screen, so it lies over film and subtitles and a tap
        // anywhere reaches Skip.
        panel.SkipArea = EventScreens.Tappable(kit, panel, "skip", Place.Fill(), panel.Skip);
        return panel;
    }

    /// <summary>Somebody who is larger than the field behind him, with a balloon over his head.</summary>
    public static PanelEventCharacter Guide(Kit kit)
    {
        const float balloonWidth = 500;
        var panel = kit.Screen<PanelEventCharacter>("PanelEventCharacter");
        panel.Depth = PanelDepths.BehindMask;
        panel.CharacterRoot = kit.Box(panel, "person", Place.Bottom(-40));
        // Message and arrow both hang from this group, so its alpha fades the whole balloon at
        // once.
        panel.Balloon = kit.Make<AlphaGroup>(panel, "balloon", Place.Middle(0, -72).Sized(balloonWidth, 172));
        panel.Balloon.BlocksPointer = false;        // taps are for the event
        panel.Message = kit.Balloon(panel.Balloon, "", Place.Fill(), balloonWidth / 2);
        (panel.Message.Size, panel.Message.Wraps, panel.Message.Fits, panel.Message.LineSpacing) = (Lettering.Dialog.Size, true, false, 1.4f);
        panel.NextImage = Speech.Next(kit, panel.Balloon, 0.2f);
        return panel;
    }

    /// <summary>A picture before the darkened field.</summary>
    public static PanelAttendTexture Slide(Kit kit)
    {
        var panel = kit.Screen<PanelAttendTexture>("PanelAttendTexture");
        panel.Depth = PanelDepths.InEvents;
        var ground = EventScreens.Tappable(kit, panel, "ground", Place.Fill(), panel.OnTouchDisplay);
        // The mask is the very image that Tappable made, so one surface both darkens the field and
        // takes the taps.
        panel.BgMask = ground.Get<Image>()!;
        // At alpha 0 the ground hides nothing of the field until something raises it.
        panel.BgMask.Colour = Palette.Ink.ToColor().Faded(0);
        panel.TextureRoot = kit.Box(panel, "picture", Place.Middle());
        panel.Texture = kit.Make<RawImage>(panel.TextureRoot, "texture", Place.Middle());
        panel.Sprite = kit.Make<Image>(panel.TextureRoot, "sprite", Place.Middle());
        // Texture and sprite each get a paper and a mark as children, so the mark comes and goes
        // with whichever of the two is shown.
        foreach (var picture in (Graphic[])[panel.Texture, panel.Sprite])
        {
            picture.HitTest = false;
            var paper = kit.Picture(picture, "ui/round_paper", Place.BottomRight(14, 14), 0.7f);
            kit.Sign(paper, "down", Place.Middle(0, -2), 24, Palette.Coral).Add<NextMark>();
        }

        return panel;
    }

    /// <summary>Around the middle of their parent.</summary>
    static Label[] Lines(Kit kit, Component parent, int count)
    {
        const float spacing = 46;
        // Counting from (count - 1) / 2 keeps the block centred for odd and even counts: three
        // lines stand at -46, 0 and 46, eight run from -161 to 161 in steps of 46.
        return [.. Enumerable.Range(0, count).Select(i =>
            kit.Text(parent, "", Caption, Place.Middle(0, (i - (count - 1) / 2f) * spacing).Sized(540, spacing)))];
    }
}
