/*
 * Builds the panels that lie over the field without being opened by the player: signs to targets,
 * marks, the log of events, names of places, darkness and the pictures of skills and spells. Layer
 * makes a bare panel with a common depth, and three of the methods here start from it. The others
 * take their depth from PanelDepths themselves. They place the parts and store them in the panel's
 * fields, and the panels move, fill and show them later.
 */
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Layers, titles and great moments over the field.</summary>
public static class FieldScreens
{
    /// <summary>Those that hold nothing at first.</summary>
    public static T Layer<T>(Kit kit, string name) where T : PanelBase, new()
    {
        var panel = kit.Screen<T>(name);
        // A default that the caller may replace, as Navigation does.
        panel.Depth = PanelDepths.OverCharacters;
        return panel;
    }

    /// <summary>
    /// The frames are taken in the order of QuestPaper.All, so a position in QuestFrames stands for
    /// the same kind of paper as there. The signs keep to a box set in from the edges, 150 at the
    /// top and 140 at the foot.
    /// </summary>
    public static PanelTargetNavi Navigation(Kit kit)
    {
        var panel = Layer<PanelTargetNavi>(kit, "PanelTargetNavi");
        panel.Depth = PanelDepths.BehindNames;
        panel.NaviRoot = kit.Box(panel, "signs", Place.Fill(40, 150, 40, 140));
        (panel.QuestIcons, panel.QuestFrames) = (kit.QuestIcons(), [.. QuestPaper.All.Select(paper => kit.Sprites[paper.Frame])]);
        return panel;
    }

    public static PanelQuestTarget QuestTargets(Kit kit)
    {
        var panel = Layer<PanelQuestTarget>(kit, "PanelQuestTarget");
        var mark = kit.Make<QuestTargetCursor>(panel, "wanted", Place.Middle());
        kit.Icon(mark, "mark_quest", Place.Middle(0, -34), 44);
        // Made a template once its icon hangs in it, so that copies carry the icon too.
        panel.QuestTargetCursor = mark.AsTemplate();
        return panel;
    }

    public static PanelEventLog Log(Kit kit)
    {
        var panel = Layer<PanelEventLog>(kit, "PanelEventLog");
        var room = kit.Box(panel, "room", Place.Fill(92));        // beside the quests' buttons
        panel.Root = kit.Box(room, "strip", Place.Strip(330, 0));        // below waves and scores, above the news
        // The strip has no height yet and cuts off what reaches beyond it, so the lines appear as
        // far as the panel opens it.
        panel.Root.Add<ClipRect>();
        var ground = kit.Make<Image>(panel.Root, "ground", Place.Fill());
        (ground.Colour, ground.HitTest) = (Palette.Ink.ToColor().Faded(0.5f), false);
        var line = kit.Make<LabelLog>(panel.Root, "line", Place.Fill());
        line.MyText = kit.Text(line, "", HudParts.Name, Place.Left(0), TextAlignment.MiddleLeft);
        // Lets a line carry marks for colour or the like within its text.
        line.MyText.Markup = true;
        panel.LabelLogObj = line.AsTemplate();
        return panel;
    }

    public static FieldNameview FieldName(Kit kit)
    {
        const float belowNews = 44;
        var panel = kit.Screen<FieldNameview>("FieldName");
        panel.Depth = PanelDepths.Hud;
        // The shade reaches from 44 to 140. Both lines lie within it: the name from 54 to 100, the
        // smaller text from 102 to 132.
        panel.Bg = kit.Picture(panel, "ui/shade", Place.Strip(belowNews, 96));
        panel.Bg.Colour = Palette.Ink.ToColor().Faded(0.5f);
        panel.FieldNameText = kit.Text(panel, "", Lettering.ScreenTitle, Place.Strip(belowNews + 10, 46));
        panel.FieldNameUnderText = kit.Text(panel, "", HudParts.Name, Place.Strip(belowNews + 58, 30));
        return panel;
    }

    /// <summary>Black paper with a window in it. What comes can be made out behind it.</summary>
    public static PanelNarrowVisibility Darkness(Kit kit)
    {
        var panel = kit.Screen<PanelNarrowVisibility>("PanelNarrowVisibility");
        panel.Depth = PanelDepths.BehindNames - 1;
        const float thickness = 0.85f;
        // The window becomes Center before the sides are made, because Side hangs them in it. They
        // follow when the window is moved.
        var window = kit.Picture(panel, "hud/window", Place.Middle());
        (window.Colour, panel.Center) = (Color.White.Faded(thickness), window.RectTransform);
        // The right edge of this side sits on the left edge of the window, so it spreads outwards
        // from there. The right side mirrors it.
        panel.Left = Side("left", new Vector2(1, 0.5f), new Vector2(0, 0.5f));
        panel.Right = Side("right", new Vector2(0, 0.5f), new Vector2(1, 0.5f));
        panel.Top = Side("top", new Vector2(0.5f, 0), new Vector2(0.5f, 0));
        panel.Bottom = Side("bottom", new Vector2(0.5f, 1), new Vector2(0.5f, 1));
        // Built complete but switched off, so the field is not dark until someone activates the
        // panel.
        panel.Object.Active = false;
        return panel;

        RectTransform Side(string name, Vector2 pivot, Vector2 anchor)
        {
            // Black with the same thickness as the window, so that no seam shows between them.
            // Equal anchors mean that a side keeps its own size instead of stretching with the
            // window.
            var side = kit.Make<Image>(panel.Center, name, Place.Middle());
            (side.Colour, side.HitTest) = (Color.Black.Faded(thickness), false);
            var rect = side.RectTransform;
            (rect.Pivot, rect.AnchorMin, rect.AnchorMax) = (pivot, anchor, anchor);
            return rect;
        }
    }

    public static PanelSkillCutIn SkillCutIn(Kit kit)
    {
        var panel = kit.Screen<PanelSkillCutIn>("PanelSkillCutIn");
        panel.Depth = PanelDepths.CutIn;
        var window = kit.Make<Image>(panel, "window", Place.Middle(0, -120).Sized(1000, 230));
        (window.HitTest, window.Transform.LocalAngles) = (false, new Vector3(0, 0, 8));
        // The tilted band cuts off whatever hangs in it and is drawn itself as well. Its children
        // take on the tilt of 8 degrees, too.
        window.Add<Mask>().ShowsGraphic = true;
        panel.MaskRectTransform = window.RectTransform;
        panel.RootRectTransform = kit.Box(window, "view", Place.Middle());
        panel.Bg = kit.Blank(panel.RootRectTransform, "ground", Place.Middle().Sized(900, 900), 0);
        panel.CharaRectTransform = kit.Box(panel.RootRectTransform, "character", Place.Middle(0, -80));
        // From back to front: the character, then the eyes closed, half open and open, and the
        // light in them. The fields after this are given by position, so the order must stay.
        Image[] layers = [.. Enumerable.Range(0, 5).Select(i => kit.Blank(panel.CharaRectTransform, $"layer{i}", Layer(i), 0))];
        (panel.CharaBase, panel.EyeClose, panel.EyeHalfOpen, panel.EyeOpen, panel.EyeLight) = (layers[0], layers[1], layers[2], layers[3], layers[4]);
        // The first four layers and the ground share the flash material. EyeLight, the fifth,
        // keeps its own and does not flash with them.
        foreach (var picture in layers[..4].Append(panel.Bg))
            picture.Material = FlashShader.Material;
        // Both effects hang in the panel and not in the window, so the mask does not cut them.
        panel.ShockEffect = kit.Picture(panel, "effect/ring", Place.Middle(0, -120), 2).Object;
        panel.TrailEffect = kit.Picture(panel, "effect/burst", Place.Left(60), 2).Object;
        return panel;

        static Place Layer(int number)
        {
            const float zoom = 1.4f;
            // Number 0 is the whole character, and 1 to 4 are cut from the head, so they have
            // another size.
            var size = HudPictures.CutInSize(isHead: number > 0);
            return Place.Middle().Sized(size.Width * zoom, size.Height * zoom);
        }
    }

    public static PanelCastSpell Spell(Kit kit)
    {
        var panel = kit.Screen<PanelCastSpell>("PanelCastSpell");
        panel.Depth = PanelDepths.CutIn;
        panel.BgImage = kit.Shade(panel, 1);
        panel.Tera = kit.Picture(panel, "logo/burst_violet", Place.Middle(0, -80));
        var words = kit.Box(panel, "words", Place.Middle(0, -80).Sized(520, 120));
        panel.MessegeRoot = words.Object;
        panel.Helper = words.Add<TextAnimationHelper>();
        (panel.Helper.Speed, panel.Helper.Duration) = (0.8f, 2.2f);
        // In the order in which they are read. The lines take 0 to 50 and 64 to 114 of a box that
        // is 120 high.
        panel.Helper.TextMesheObjects =
        [
            kit.Text(words, "ひらけ、", Lettering.ScreenTitle, Place.Strip(0, 50)).Object,
            kit.Text(words, "わすれものの とびら！", Lettering.ScreenTitle, Place.Strip(64, 50)).Object,
        ];
        return panel;
    }

    /// <summary>One gift of a running event.</summary>
    public static BonusPlate BonusPlate(Kit kit)
    {
        // The plate measures 46 by 46, which is the room for the medal. The pill reaches out to
        // the right, from 20 to 210, and the medal is added after it to cover its left end. The
        // text starts at 54, past the medal.
        var plate = kit.Part<BonusPlate>("BonusPlate", Place.At(0, 0), 46, 46);
        plate.ImageBackground = kit.Picture(plate, "ui/pill_dark", Place.At(20, 6, 190, 34));
        plate.TextDesc = kit.Text(plate, "", HudParts.Name with { Size = 20 }, Place.At(54, 8, 150, 30), TextAlignment.MiddleLeft);
        kit.Picture(plate, "ui/medal_ground", Place.Middle(), 1.2f);
        plate.Icon = kit.LoadedPicture<LoadAsyncImage>(plate, Place.Middle().Sized(38, 38));
        return plate;
    }
}
