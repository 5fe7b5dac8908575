/*
 * Builds the two screens for a whole batch of capsules: Opening makes the one on which they fly
 * open under a starry sky, Prizes the scrolling list of what they held. Both only create objects
 * and hand them to fields of the panel they return; the buttons are bound to the panel's own
 * methods, which do the rest. Opening gets its capsule from Capsule and two particle systems from
 * Thrown, while Prizes gets one list entry from Prize. Capsule borrows StageBuilder to place
 * pieces measured for the stage, then moves them to the UI layer so that they show among the
 * screen's pictures.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Many capsules that are opened at once, and the list of what was in them.</summary>
static class ManyScreens
{
    /// <summary>
    /// Prizes adds one to this, so the two screens do not share a depth.
    /// </summary>
    const int Depth = MachineScreen.Depth + 2;

    /// <summary>Capsules in front of a screen, next to the stage's own size.</summary>
    const float CapsuleSize = 42;

    /// <summary>
    /// The order counts: Prize turns it into PaperSprites index by index, and entry 0 is the paper
    /// an entry starts with.
    /// </summary>
    static readonly string[] Papers = ["ui/card_white", "ui/card_b", "ui/card_a", "ui/card_s"];

    public static PanelDevelopingMultiResult Opening(Kit kit)
    {
        var panel = kit.Screen<PanelDevelopingMultiResult>("PanelDevelopingMultiResult");
        panel.Depth = Depth;
        panel.Background = kit.Make<Image>(panel, "night", Place.Fill());
        panel.Background.Colour = Palette.Rgb(0x2A2358).ToColor();
        panel.FullscreenStars = kit.Box(panel, "sky", Place.Middle().Sized(10, 10));
        panel.Stars = panel.FullscreenStars.Object;
        // Multiplying and taking the remainder scatters the stars without chance, so the sky is
        // the same each time. Star 1 stands at 197 - 580 = -383 and 331 - 580 = -249; star 6 wraps
        // round, 1182 % 1160 = 22, to x = -558. Both coordinates stay within -580 and 579.
        for (var i = 0; i < 46; i++)
        {
            // Four sizes from 0.2 to 0.62 and three strengths from 0.3 to 0.7 run side by side, so
            // a pairing comes back only after twelve stars.
            var star = kit.Picture(panel.FullscreenStars, "effect/spark", Place.Middle(i * 197 % 1160 - 580, i * 331 % 1160 - 580).Centred(), 0.2f + i % 4 * 0.14f);
            star.Colour = Palette.Yuzu.Light.ToColor().Faded(0.3f + i % 3 * 0.2f);
        }

        panel.CapsuleRoot = kit.Box(panel, "capsules", Place.Middle().Sized(10, 10));
        panel.CapsuleBase = Capsule(kit, panel.CapsuleRoot);
        // Panel and capsule share this one system of medals: whatever one of them changes or
        // plays, the other sees too. It hangs on the panel, outside the capsule's box, and so
        // keeps clear of the capsule's scale.
        panel.EventItemParticle = panel.CapsuleBase.EventItemParticle = Thrown(kit, panel, "medals", SpriteBook.Single("icon/medal").Texture);
        panel.CapsuleBase.CoinParticle = Thrown(kit, panel, "coins", SpriteBook.Single("icon/coin").Texture);
        panel.SkipButton = kit.SmallButton(panel, "スキップ", Place.BottomRight(20, 30).Sized(140, 56), panel.OnClickSkipButton, ButtonKind.Cancel);
        return panel;
    }

    public static PanelDevelopingOpenMultiResult Prizes(Kit kit)
    {
        var panel = kit.Screen<PanelDevelopingOpenMultiResult>("PanelDevelopingOpenMultiResult");
        panel.Depth = Depth + 1;
        var ground = kit.Make<Image>(panel, "ground", Place.Fill());
        ground.Colour = Palette.Rgb(0x4F478C).ToColor();
        var rays = kit.Picture(panel, "theatre/rays", Place.Around(288, 60), 1.6f);
        rays.Colour = Palette.White.ToColor().Faded(0.07f);
        panel.TitleBase = kit.Box(panel, "title", Place.Strip(0, 120));
        kit.Tape(panel.TitleBase, "カプセルをあけた！", Place.Around(262, 62), "coral_wide");

        var view = kit.ScrollView(panel, Place.Fill(12, 116, 6, 214));
        // The cell is as large as the entry that Prize makes, 262 by 120; change both together.
        var grid = view.Content!.Grid(new Vector2(262, 120), 2, 12);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (6, 14, 12);
        // Takes the content's height from the grid, so that the range of scrolling follows the
        // number of entries.
        view.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        panel.BaseItem = Prize(kit, view.Content!);

        // Centred lets the box grow and shrink about its middle, and Moved makes up for the shift
        // with half the size: 252 / 2 = 126 and 54 / 2 = 27. Another size needs another shift,
        // here and in the mirrored box for event items below.
        panel.CoinBase = kit.Box(panel, "coins", Place.BottomLeft(24, 132).Sized(252, 54).Centred().Moved(126, -27));
        kit.Picture(panel.CoinBase, "ui/money", Place.Fill());
        kit.Icon(panel.CoinBase, "coin", Place.Left(26).Centred(), 60);
        panel.CoinAmount = kit.Text(panel.CoinBase, "0", Lettering.Count with { Size = 30 }, Place.Fill(60, 0, 20), TextAlignment.MiddleRight);
        panel.EventItemBaseImage = kit.Picture(panel, "ui/money", Place.BottomRight(24, 132).Sized(252, 54).Centred().Moved(-126, -27));
        panel.EventItemAmount = kit.Text(panel.EventItemBaseImage, "0", Lettering.Count with { Size = 30 }, Place.Fill(60, 0, 20), TextAlignment.MiddleRight);
        panel.OkButton = kit.Button(panel, "OK", Place.Bottom(66).Centred().Sized(280, 80), panel.OnClickOk, ButtonKind.Main).RectTransform;
        return panel;
    }

    /// <summary>
    /// Makes the capsule in stage units inside a box scaled by CapsuleSize. The builder also makes
    /// a root, stage and camera of its own, but none of these go into the box; only pieces put with
    /// the box as parent do.
    /// </summary>
    static DevelopingCapsule Capsule(Kit kit, Component parent)
    {
        var box = kit.Box(parent, "capsule", Place.Middle());
        (box.Object.Layer, box.LocalScale) = (LayerID.UI, new Vector3(CapsuleSize));
        var capsule = box.Add<DevelopingCapsule>();
        var builder = new StageBuilder(kit, "bodies");
        builder.AddBodies(capsule, 3, onStage: false);
        capsule.HaloEffect = builder.Put("machine/rays", 1, box, name: "halo").Object;
        capsule.HaloEffect.Transform.LocalScale = new Vector3(3.4f);
        capsule.ChargeEffect = builder.Put("effect/ring", 4, box, name: "charge").Object;
        // The charging ring closes in from 5 to 1.6, and the opening ring below spreads from 0.2
        // to 1.
        capsule.ChargeEffect.Add<ClipPlayer>().Clips = [Ring("charge", 5, 1.6f)];
        capsule.OpenEffect = builder.Put("theatre/burst", 2, box, name: "open").Object;
        capsule.OpenEffect.Add<ClipPlayer>().Clips = [Ring("open", 0.2f, 1)];
        // Has to come after the last piece, as it reaches only children that are there already.
        // The stage camera leaves out the UI layer, and the loop after this sets the sorting layer
        // on the renderers as well.
        box.Object.SetLayer(LayerID.UI, children: true);
        foreach (var renderer in Renderers(box))
            renderer.SortingLayerId = SortingLayerID.UI;
        return capsule;

        static Clip Ring(string name, float from, float to)
        {
            // Width and height follow the same keys, so the ring stays round. It reaches its last
            // size at 0.5, while the fourth colour channel holds 0.9 until 0.4 and is down to 0
            // when the clip ends at 0.6.
            var size = StageBuilder.Keys((0, from), (0.5f, to));
            return new Clip(name, 0.6f).Scale("", size, size)
                .Animate<SpriteRenderer>("", nameof(SpriteRenderer.Colour), null, null, null, StageBuilder.Keys((0, 0.9f), (0.4f, 0.9f), (0.6f, 0)));
        }
    }

    /// <summary>
    /// GetAll fills a list it is given; this wraps it so that the result can stand in a foreach.
    /// </summary>
    static System.Collections.Generic.List<Renderer> Renderers(Component root)
    {
        System.Collections.Generic.List<Renderer> all = [];
        root.GetAll(Scope.Children, all);
        return all;
    }

    /// <summary>What flies out of a capsule.</summary>
    static ParticleSystem Thrown(Kit kit, Component parent, string name, Texture texture)
    {
        // The scale of 100 matches the stage's Unit, so the lengths below can be read in stage
        // units.
        var box = kit.Box(parent, name, Place.Middle());
        (box.Object.Layer, box.LocalScale) = (LayerID.UI, new Vector3(100));
        var thrown = box.Add<ParticleSystem>();
        // Each system gets a material of its own; with a shared one, setting the coin's texture
        // would change the medals too.
        thrown.SharedMaterial = new Material(Shaders.Flat) { Name = name };
        thrown.SharedMaterial.Set(Shaders.MainTexture, texture);
        (thrown.SortingLayerId, thrown.Order, thrown.WorldSpace, thrown.RateOverTime) = (SortingLayerID.UI, 5, true, 0);
        (thrown.Lifetime, thrown.Size, thrown.LaunchSpeed, thrown.Gravity) = (new(0.7f, 1.1f), 0.4f, new(2, 6), 0.03f);
        (thrown.Shape, thrown.Radius, thrown.Spin) = (ParticleShape.Disc, 0.2f, new(-200, 200));
        return thrown;
    }

    /// <summary>
    /// Nests the entry as item, root, button, face. The pictures and texts hang on the face, which
    /// is the button's TargetTransform, so they follow whatever the button does to it. Texts start
    /// empty, and the pictures named here only give the first look.
    /// </summary>
    static DevelopingOpenResultItem Prize(Kit kit, Component list)
    {
        var item = kit.Make<DevelopingOpenResultItem>(list, "prize", Place.At(0, 0), 262, 120);
        item.MyCanvasGroup = item.Add<AlphaGroup>();
        item.RootTransform = kit.Box(item, "root", Place.Fill());
        var button = kit.Make<YarvButton>(item.RootTransform, "again", Place.Fill());
        button.ResouceSoundName = Buttons.Click;
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.OnClick.Bind(item.OnButtonClick);
        var face = button.TargetTransform;
        item.Paper = kit.Picture(face, Papers[0], Place.Fill());
        item.PaperSprites = [.. Papers.Select(paper => kit.Sprites[paper])];
        kit.Picture(face, "ui/medal_ground", Place.Left(48).Centred(), 1.7f);
        item.Icon = kit.Make<Image>(face, "icon", Place.Left(48).Centred(), 62, 62);
        // Leaves a press on the icon to the button behind it.
        item.Icon.HitTest = false;
        item.MoneySprite = kit.Sprites["icon/coin"];
        item.Title = kit.Text(face, "", Lettering.Body with { Size = 22 }, Place.Fill(92, 27, 12, 49), TextAlignment.MiddleLeft);
        // Ends 44 before the right edge to leave room for the small capsule in the lower corner.
        item.Note = kit.Text(face, "", Lettering.Second with { Size = 22 }, Place.Fill(92, 64, 44, 16), TextAlignment.MiddleLeft);
        item.RecipeWeaponType = kit.Picture(face, "ui/type_sword", Place.BottomLeft(175, 36).Centred(), 0.8f);
        item.RecipeElementType = kit.Make<Image>(face, "element", Place.BottomLeft(203, 36).Centred(), 26, 26);
        item.CapsuleImage = kit.Make<Image>(face, "capsule", Place.BottomRight(28, 30).Centred(), 34, 34);
        // Index 0 is rank c and index 3 rank s, the same order as in OpeningScreen.
        item.RaritySprites = [.. new[] { "c", "b", "a", "s" }.Select(rank => kit.Sprites[$"theatre/rank_{rank}"])];
        item.RarityImage = kit.Picture(face, "theatre/rank_s", Place.TopRight(18, 10).Centred(), 0.46f);
        item.NewImage = kit.New(face, Place.At(24, 8).Centred());
        return item;
    }
}
