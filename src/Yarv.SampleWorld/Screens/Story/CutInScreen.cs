/*
 * Builds the page on which a character is introduced: two tilted strips with rows of titles, the
 * person between a large pale name and a small clear one, and a balloon with the description. Page
 * makes the lanes first, fills them through Titles and AddStrip, and then gathers labels and frame
 * pictures into lists for the panel. Names, texts and the person's picture are left empty here.
 * Much depends on the order in which parts are made, as it decides what covers what and what the
 * searches find.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The page that introduces somebody.</summary>
static class CutInScreen
{
    static readonly Lettering Name = new(64, 0.08f, Palette.White) { Outline = Palette.Ink, OutlineWidth = 6, Spacing = 0.06f };
    /// <summary>
    /// Has to stay below Name: static fields are set in the order they are written, and this one
    /// copies from it.
    /// </summary>
    static readonly Lettering Title = Name with { Size = 50, OutlineWidth = 5 };

    public static PanelCharacterCutIn Page(Kit kit)
    {
        var panel = kit.Screen<PanelCharacterCutIn>("PanelCharacterCutIn");
        panel.Depth = PanelDepths.InEvents;
        panel.Ground = kit.Blurred(panel);
        // Reaches one DotPitch below the screen, so the pattern can be moved up by that much
        // before a gap shows.
        panel.DotBG = kit.Picture(panel, "introduction/dots", Place.Fill(bottom: -PanelCharacterCutIn.DotPitch));
        panel.TopLineTransform = Lane(kit, panel, 48, 7);
        panel.BottomLineTransform = Lane(kit, panel, 278, -6);
        // Made before the strips, so that these cover the feet of the titles.
        panel.OmbrLabels = [Titles(kit, panel.TopLineTransform), Titles(kit, panel.BottomLineTransform)];
        AddStrip(kit, panel.TopLineTransform, "teal");
        AddStrip(kit, panel.BottomLineTransform, "coral");

        panel.CharaImage = kit.Make<RawImage>(panel, "person", Place.Bottom(0).Sized(IntroductionPictures.Width, IntroductionPictures.Height));
        panel.CharaImage.HitTest = false;
        panel.CharaShadow = panel.CharaImage.Add<Shadow>();
        (panel.CharaShadow.Offset, panel.CharaShadow.Colour) = (Vector2.Zero, Palette.Ink.ToColor().Faded(0.4f));
        // The large pale name lies on the upper strip, the other one before the person.
        var behind = kit.Text(panel, "", Name with { Size = 200, Outline = null }, Place.Around(288, 560).Sized(640, 210));
        (behind.Colour, behind.Transform.LocalAngles) = (Color.White.Faded(0.4f), new Vector3(0, 0, 7));
        // Taking the index of the lower lane pushes that lane and all after it up by one. The pale
        // name so comes to lie over the upper lane but under the lower one and the person.
        behind.Transform.SiblingIndex = panel.BottomLineTransform.SiblingIndex;
        var before = kit.Text(panel, "", Name, Place.Bottom(70).Sized(500, 90));
        before.Transform.LocalAngles = new Vector3(0, 0, -6);
        // Gathers all labels that show the name: the two above and four from each lane, ten in
        // all. The titles must exist by now, or they would be missing from the list.
        panel.Names = [behind, before, .. PartsOf<Label>(panel.TopLineTransform), .. PartsOf<Label>(panel.BottomLineTransform)];

        panel.DescTransform = kit.Box(panel, "introduction", Place.Top(110).Sized(500, 150).Centred());
        // Centred has put the middle of the box at 110. Half its height of 150 further down, the
        // upper edge is there instead, and the box still turns and grows about its middle.
        panel.DescTransform.AnchoredPosition -= new Vector2(0, 75);
        panel.DescText = kit.Balloon(panel.DescTransform, "", Place.Fill(), 250);
        (panel.DescText.Size, panel.DescText.Wraps, panel.DescText.Fits, panel.DescText.LineSpacing) = (Lettering.Dialog.Size, true, false, 1.4f);
        (panel.DescBalloonFrame, panel.CharacterBaseColorSetting) = ([.. PartsOf<Image>(panel.DescTransform)], CharacterColours.Setting);
        // Made last, so that it lies over everything and gets the taps of the whole page.
        EventScreens.Tappable(kit, panel, "turn", Place.Fill(), panel.OnClickScreen);
        return panel;
    }

    static RectTransform Lane(Kit kit, Component panel, float y, float turn)
    {
        var lane = kit.Box(panel, "lane", Place.Middle(0, y));
        // The lane itself is turned, so its titles and strips lie straight in it and can be moved
        // along the slant by x alone.
        lane.LocalAngles = new Vector3(0, 0, turn);
        return lane;
    }

    /// <summary>Long enough to cross the stage also upright, as it comes.</summary>
    static void AddStrip(Kit kit, Component lane, string colour)
    {
        const float pitch = 728;    // after which its stripes go on
        // Three pictures at -728, 0 and 728. Another distance would break the stripes where they
        // meet.
        for (var i = -1; i <= 1; i++)
            kit.Picture(lane, $"introduction/strip_{colour}", Place.Middle(i * pitch));
    }

    /// <summary>They stand on a strip's upper edge, and reach beyond the screen's left by one more.</summary>
    static RectTransform Titles(Kit kit, Component lane)
    {
        var row = kit.Box(lane, "titles", Place.Middle(0, -118));
        // Four titles at -2, -1, 0 and 1 pitches. The row can move right by one pitch and look the
        // same again.
        for (var i = -2; i < 2; i++)
            kit.Text(row, "", Title, Place.Middle(i * PanelCharacterCutIn.TitlePitch).Sized(240, 70));
        return row;
    }

    static List<T> PartsOf<T>(Component part) where T : class
    {
        List<T> found = [];
        part.GetAll(Scope.Children, found);
        return found;
    }
}
