using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The page that introduces somebody.</summary>
static class CutInScreen
{
    static readonly Lettering Name = new(64, 0.08f, Palette.White) { Outline = Palette.Ink, OutlineWidth = 6, Spacing = 0.06f };

    public static PanelCharacterCutIn Page(Kit kit)
    {
        var panel = kit.Screen<PanelCharacterCutIn>("PanelCharacterCutIn");
        panel.Depth = PanelDepths.InEvents;
        panel.Ground = kit.Blurred(panel);
        panel.DotBG = kit.Picture(panel, "introduction/dots", Place.Fill(bottom: -51));
        panel.TopLineTransform = Strip(kit, panel, "introduction/strip_teal", 560, 7);
        panel.BottomLineTransform = Strip(kit, panel, "introduction/strip_coral", 790, -6);

        panel.CharaImage = kit.Make<RawImage>(panel, "person", Place.Bottom(0).Sized(IntroductionPictures.Width, IntroductionPictures.Height));
        panel.CharaImage.HitTest = false;
        // The large pale name passes behind the person, the other one before him.
        var behind = kit.Text(panel, "", Name with { Size = 200, Outline = null }, Place.Around(288, 560).Sized(640, 210));
        (behind.Colour, behind.Transform.LocalAngles) = (Color.White.Faded(0.4f), new Vector3(0, 0, 7));
        behind.Transform.SiblingIndex = panel.CharaImage.Transform.SiblingIndex;
        var before = kit.Text(panel, "", Name, Place.Bottom(70).Sized(500, 90));
        before.Transform.LocalAngles = new Vector3(0, 0, -6);
        panel.Names = [behind, before];

        panel.DescTransform = kit.Box(panel, "introduction", Place.Top(110).Sized(500, 150).Centred());
        panel.DescTransform.AnchoredPosition -= new Vector2(0, 75);
        panel.DescText = kit.Balloon(panel.DescTransform, "", Place.Fill(), 250);
        (panel.DescText.Size, panel.DescText.Wraps, panel.DescText.Fits, panel.DescText.LineSpacing) = (Lettering.Dialog.Size, true, false, 1.4f);
        EventScreens.Tappable(kit, panel, "turn", Place.Fill(), panel.OnClickScreen);
        return panel;
    }

    /// <summary>Longer than the screen is wide, so that its ends can't be seen.</summary>
    static RectTransform Strip(Kit kit, Component panel, string picture, float y, float turn)
    {
        var strip = kit.Picture(panel, picture, Place.Around(288, y));
        strip.Transform.LocalAngles = new Vector3(0, 0, turn);
        return strip.RectTransform;
    }
}
