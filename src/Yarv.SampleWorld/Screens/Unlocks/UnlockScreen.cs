/*
 * Builds the panel that shows a new friend or new recipes and hands over its parts, but starts no
 * motion itself. Build makes the panel, a tap area and a clipped stage; AddFriend and AddRecipes
 * then each fill that stage with a root of their own, and Strip lays a strip beyond each end. What
 * is made goes into fields of PanelUnlockCharacter, which gets everything in one finished piece
 * when Build returns.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>How new friends and recipes are presented: two strips of paper come apart, and a stage shows between them.</summary>
static class UnlockScreen
{
    /// <summary>
    /// The stage reaches 270 from the middle each way, so the centre of a strip at 340 lies 70
    /// beyond its edge.
    /// </summary>
    const float Height = 540;

    /// <summary>From the middle to a strip that lies open.</summary>
    const float Way = 340;

    static readonly Lettering Name = new(52, 0.08f, Palette.White) { Outline = Palette.Ink, OutlineWidth = 5 };

    public static PanelUnlockCharacter Build(Kit kit)
    {
        var panel = kit.Screen<PanelUnlockCharacter>("PanelUnlockCharacter");
        panel.Depth = PanelDepths.Tale + 1;
        panel.CaptureBG = kit.BlurredScreen(panel);
        // Covers the whole panel and is made before the stage. Taps have to get through the large
        // pictures on the stage, which is why ground and picture turn HitTest off.
        EventScreens.Tappable(kit, panel, "tap", Place.Fill(), panel.OnClick);
        var stage = panel.MaskRoot = kit.Box(panel, "stage", Place.Middle().Sized(580, Height));
        stage.Add<ClipRect>();
        var ground = kit.Make<Image>(stage, "ground", Place.Fill());
        (ground.Colour, ground.HitTest) = (Palette.Yuzu.Light.ToColor(), false);
        kit.Picture(stage, "theatre/rays", Place.Middle(), 0.9f).Colour = Color.White.Faded(0.5f);
        AddFriend(kit, panel, stage);
        AddRecipes(kit, panel, stage);
        // The strip at minus Way comes first, the one at plus Way second; code that moves them has
        // to keep to that order.
        panel.Borders = [Strip(kit, panel, "teal", -Way, 3), Strip(kit, panel, "coral", Way, -3)];

        // A child of the panel and not of the stage: at 436, with 48 to either side, it lies
        // beyond the stage's 270, where ClipRect would cut it away.
        panel.BalloonRoot = kit.Box(panel, "balloon", Place.Middle(0, 436).Sized(500, 96));
        var paper = kit.Picture(panel.BalloonRoot, "ui/balloon", Place.Fill());
        // This text and the next fill the same paper, so only one of them can be shown at a time.
        panel.CharacterMessage = kit.Text(paper, "これから よろしくね！", Lettering.Dialog, Place.Fill(16, 4, 16, 8)).Object;
        panel.RecipeMessage = kit.Text(paper, "あたらしい レシピを おぼえた！", Lettering.Dialog, Place.Fill(16, 4, 16, 8)).Object;
        panel.BalloonRoot.Above(PanelEditCharacter.FrontOrder);
        panel.FlashPlane = kit.Picture(panel, "theatre/burst", Place.Middle().Centred());
        panel.UnlockKeyRoot = kit.Icon(panel, "key", Place.Middle(), 190).RectTransform;
        return panel;
    }

    static void AddFriend(Kit kit, PanelUnlockCharacter panel, Component stage)
    {
        var root = kit.Box(stage, "friend", Place.Fill());
        panel.CharacterRoot = root.Object;
        panel.CharaStandingImage = kit.Make<RawImage>(
            root, "picture", Place.Middle(70, 150).Sized(IntroductionPictures.Width * 0.9f, IntroductionPictures.Height * 0.9f));
        panel.CharaStandingImage.HitTest = false;
        panel.Charalight = kit.Picture(root, "effect/glow", Place.Middle(-90, 40), 6.5f);
        panel.CharacterPosition = kit.Box(root, "place", Place.Middle(-90, 216));
        panel.Logo = kit.Box(root, "logo", Place.Middle(0, -196).Sized(10, 10));
        kit.Tape(panel.Logo, "なかまになった！", Place.Middle().Centred(), "coral_wide");

        panel.NameLabelMove = kit.Box(root, "name", Place.Middle(130, 196).Sized(300, 86));
        panel.NameLabelBG = kit.Picture(panel.NameLabelMove, "ui/cell", Place.Fill());
        // The margin of 84 keeps a long name off the weapon, whose icon of 60 around 46 takes up
        // 16 to 76 from the right.
        panel.NameLabelText = kit.Text(panel.NameLabelMove, "", Name, Place.Fill(16, 0, 84));
        panel.WeaponIcon = kit.Blank(panel.NameLabelMove, "weapon", Place.Right(46).Centred(), 60);
        panel.NameLabelMove.Above(PanelEditCharacter.FrontOrder);
        panel.CharacterBaseColorSetting = CharacterColours.Setting;
    }

    static void AddRecipes(Kit kit, PanelUnlockCharacter panel, Component stage)
    {
        var root = kit.Box(stage, "recipes", Place.Fill());
        panel.RecipeRoot = root.Object;
        var grid = panel.RecipeIconRoot = kit.Box(root, "icons", Place.Middle().Sized(560, 320));
        // Five cells of 100 with four gaps of 10 make 540 and fit the width of 560. Two rows make
        // 290 of the 320; a third would stick out.
        grid.Grid(new Vector2(100, 140), 5, 10).Alignment = TextAlignment.MiddleCentre;
        panel.RecipeIcon = kit.ItemIcon(grid, Place.At(0, 0));
        panel.RecipeIcon.Object.Active = false;
    }

    static RectTransform Strip(Kit kit, Component panel, string colour, float y, float turn)
    {
        var strip = kit.Picture(panel, $"introduction/strip_{colour}", Place.Middle(0, y).Centred());
        strip.Transform.LocalAngles = new Vector3(0, 0, turn);
        return strip.RectTransform;
    }
}
