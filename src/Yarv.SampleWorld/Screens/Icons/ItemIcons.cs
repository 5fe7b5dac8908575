/*
 * Builds the item icon, the row of rarity stars and the window that describes an item. The public
 * ItemIcon methods make a root, as a template or inside a screen, and pass it to the private one,
 * which adds a button, a face and then layer upon layer of parts to that face. Much of it starts
 * hidden or empty, and the IconButton component holds the references by which it is filled later.
 * Sparks and All also serve other classes of the project.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The icon of an item, and the window that tells about it.</summary>
public static class ItemIcons
{
    const float Size = 92;

    /// <summary>Side of a picture at its full size.</summary>
    const float PictureSize = 88;

    /// <summary>
    /// The position of a name becomes the index of its sprite, here "wood" is 2, so a new order
    /// would change which picture an index shows. An element needs two pictures, such as
    /// "ui/item_fire" and "icon/fire_small".
    /// </summary>
    internal static readonly string[] Elements = ["fire", "water", "wood", "light", "dark"];
    internal static readonly string[] RecipeKinds = ["paper", "brown", "blue", "fashion"];
    internal static readonly string[] Genders = ["none", "female", "male"];

    public static IconButton ItemIcon(this Kit kit, string name = "IconButton")
    {
        var root = SceneObject.Template(name);
        // A template has no parent to lay it out, so it gets its rectangle and size here.
        root.MakeRect().SizeDelta = new(Size, Size);
        return kit.ItemIcon(root);
    }

    /// <summary>An icon that belongs to a screen.</summary>
    public static IconButton ItemIcon(this Kit kit, Component parent, Place place) => kit.ItemIcon(kit.Box(parent, "icon", place, Size, Size).Object);

    static IconButton ItemIcon(this Kit kit, SceneObject root)
    {
        var button = root.Add<YarvButton>();
        button.ResouceSoundName = Buttons.Click;
        var icon = root.Add<IconButton>();
        // The visible parts hang on the face and not on the root, so that the button can move or
        // scale them as one.
        var face = button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.OnClick.Bind(icon.OnClickButton);
        button.OnClickTweenAfter.Bind(icon.OnClickButtonAfter);

        // The order of these calls is the order of the layers: frames at the bottom, then the
        // picture, the marks and the texts.
        kit.AddFrames(icon, face);
        kit.AddPictures(icon, face);
        kit.AddMarks(icon, face);
        kit.AddTexts(icon, face);
        // The two bursts differ in pace: 24 coins in 0.8 seconds are 30 a second, 10 stars in 0.1
        // seconds are 100 a second.
        icon.CoinParticle = kit.Sparks(face, "icon/coin_small", 24, 0.8f);
        icon.RecipeAppearParticle = kit.Sparks(face, "icon/star_small", 10, 0.1f).Object;
        return icon;
    }

    /// <summary>Stars for a rarity that code knows.</summary>
    public static RarityStar RarityStars(this Kit kit, Component parent, Place place, float scale = 0.93f)
    {
        // The negative spacing lets neighbouring stars overlap by 9.
        var row = kit.Make<RowLayout>(parent, "stars", place);
        (row.Spacing, row.Alignment) = (-9, TextAlignment.MiddleCentre);
        var stars = row.Add<RarityStar>();
        stars.Stars = [.. Enumerable.Range(0, 5).Select(_ => kit.Picture(row, "ui/star_silver", Place.Middle(), scale))];
        // Silver is 0 and gold is 1. The five stars above start out silver.
        stars.StarSprites = [kit.Sprites["ui/star_silver"], kit.Sprites["ui/star_gold"]];
        // Stays hidden until a rarity is set, so that a thing without one shows no row of silver
        // stars.
        stars.Object.Active = false;
        return stars;
    }

    public static ItemInfoWindow ItemInfoWindow(this Kit kit)
    {
        var panel = kit.Screen<ItemInfoWindow>("ItemInfoWindow");
        panel.Depth = PanelDepths.Window;
        kit.Shade(panel);
        var window = panel.Window = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(460, 336));
        kit.Picture(window, "ui/item_plain", Place.Around(86, 92), 1.2f);
        // The star only serves to make the image. The next line takes the sprite away and disables
        // it, so nothing shows before an item is set.
        panel.IconImage = kit.Icon(window, "star", Place.Around(86, 92), 76);
        (panel.IconImage.Sprite, panel.IconImage.Enabled) = (null, false);
        panel.IconName = kit.Text(window, "", Lettering.Heading, Place.Strip(72, 40, 156, 36), TextAlignment.MiddleLeft);
        panel.IconNum = kit.Text(window, "", Lettering.Second, Place.Strip(116, 28, 156, 36), TextAlignment.MiddleLeft);
        kit.Picture(window, "ui/rule", Place.Strip(164, 2, 28, 28));
        // The text starts at 178, below the rule that ends at 166, and stops 96 above the lower
        // edge, clear of the button that reaches up to 78.
        panel.IconDescription = kit.Paragraph(window, "", Lettering.Body, Place.Fill(32, 178, 32, 96));
        panel.UseButton = kit.SmallButton(window, "使う", Place.Bottom(30).Sized(180, 48), panel.OnTouchUseButton, ButtonKind.Main);
        kit.RoundButton(window, "close", Place.TopRight(8, 8).Centred(), panel.OnTouchClose);
        return panel;
    }

    static void AddFrames(this Kit kit, IconButton icon, Component face)
    {
        // Added first and larger than the ground that follows, so once enabled it shows as a rim
        // around it.
        icon.SquareFrame = kit.Picture(face, "ui/item_plain", Place.Middle(), 1.12f);
        icon.SquareFrame.Enabled = false;
        icon.BackFrame = kit.Picture(face, "ui/item_plain", Place.Middle());
        icon.ItemFrame = kit.Picture(face, "ui/item_frame", Place.Middle());
        // PictureSize is a float, so the division keeps its fraction: 88 / 96 is about 0.917.
        icon.FaceFlame = kit.Picture(face, "ui/face_frame", Place.Middle(), PictureSize / 96).Object;
        icon.FaceFlame.Active = false;
        // Only the sprite is kept. The frame image above starts with the ordinary one and can be
        // given this instead.
        icon.HqFrameSprite = kit.Sprites["ui/item_frame_fine"];
        icon.ElementBGSprites = kit.All("ui/item_", Elements);
        icon.RecipeBgCollection = new RecipeIconBgCollection { Name = "RecipeIconBg", Sprites = kit.All("ui/recipe_", RecipeKinds) };
    }

    static void AddPictures(this Kit kit, IconButton icon, Component face)
    {
        icon.LoadingIcon = kit.Sign(face, "reload", Place.Middle(), 34, Palette.Ink.Light).RectTransform;
        // One image takes sprites and the other textures, in the same place and size. Both start
        // inactive, which leaves the loading sign beneath them in view.
        icon.IconImage = kit.Make<Image>(face, "sprite", Place.Middle(), PictureSize, PictureSize);
        icon.IconImage.Object.Active = false;
        icon.IconTextureImage = kit.Make<RawImage>(face, "picture", Place.Middle(), PictureSize, PictureSize);
        icon.IconTextureImage.Object.Active = false;
        // Neither picture takes hits, so that taps are left to the button.
        icon.IconImage.HitTest = icon.IconTextureImage.HitTest = false;
    }

    static void AddMarks(this Kit kit, IconButton icon, Component face)
    {
        icon.SubCategoryIcon = kit.Hidden(face, "ui/type_sword", Place.Around(8, 8));
        // Follows the order of WeaponCutouts.Types, so the index of a weapon type is the index of
        // its sign.
        icon.SubCategoryIconSprites = kit.All("ui/type_", WeaponCutouts.Types);
        icon.GenderIconCollection = new GenderTypeIconCollection { Name = "GenderIcon", Sprites = kit.All("ui/gender_", Genders) };
        // Sits at 84, 10, nearly the same corner as the worn mark at 84, 8, which is added later
        // and so lies over it.
        icon.ElementIconImage = kit.Hidden(face, "icon/fire_small", Place.Around(Size - 8, 10));
        // All only puts a stem before the name, and these names need an ending too, so they are
        // looked up here.
        icon.ElementRecipeSprites = [.. Elements.Select(element => kit.Sprites[$"icon/{element}_small"])];
        icon.EquipingIcon = kit.Hidden(face, "ui/mark_worn", Place.Around(Size - 8, 8)).Object;

        icon.RarityStar = kit.RarityStars(face, Place.Bottom(-2).Centred().Sized(Size, 26));
        icon.GetIcon = kit.Hidden(face, "ui/mark_got", Place.Middle()).Object;
    }

    static void AddTexts(this Kit kit, IconButton icon, Component face)
    {
        var badge = kit.Box(face, "number", Place.BottomRight(6, 4).Sized(Size - 10, 26));
        icon.IconNum = kit.Text(badge, "", Lettering.Count, Place.Fill(), TextAlignment.MiddleRight);
        var plate = kit.Box(face, "name", new Place());
        // Hangs below the icon: with its lower edge at -44 and a height of 26 it leaves 18 free
        // under the icon. It is 22 wider than the icon on either side.
        Place.Bottom(-44).Sized(136, 26).Apply(plate, default);
        kit.Picture(plate, "ui/pill_dark", Place.Fill());
        icon.IconName = kit.Text(plate, "", Lettering.Note with { Colour = Palette.White }, Place.Fill(8, 0, 8));
        (icon.IconName.Wraps, icon.IconName.SmallestSize) = (false, 14);        // eight letters
    }

    /// <summary>Small things that fly out of the icon once it is shown.</summary>
    internal static ParticleSystem Sparks(this Kit kit, Component face, string picture, int count, float seconds)
    {
        var box = kit.Box(face, "sparks", Place.Middle());
        box.LocalScale = new(100);      // sprites are measured in units of the world
        // A single burst: it does not loop, and the rate is count / seconds, so about count pieces
        // come out over the duration. The scale of 100 also applies to the shape, so a radius of
        // 0.3 becomes 30 within the icon.
        var sparks = box.Add<ParticleSystem>();
        (sparks.Sprite, sparks.SortingLayerId, sparks.Order) = (kit.Sprites[picture], SortingLayer.Id("UI"), 1);
        (sparks.Loops, sparks.Duration, sparks.RateOverTime, sparks.Lifetime) = (false, seconds, count / seconds, new(0.4f, 0.7f));
        (sparks.Shape, sparks.Radius, sparks.LaunchSpeed, sparks.Gravity) = (ParticleShape.Rim, 0.3f, new(1.5f, 2.6f), 5);
        (sparks.Size, sparks.Spin, sparks.SizeOverLife) = (new(0.5f, 0.8f), new(-200, 200), new Curve(new(0, 1), new(0.5f, 1), new(1, 0, -3)));
        // Inactive from the start, so nothing flies until the object is switched on.
        box.Object.Active = false;
        return sparks;
    }

    static Image Hidden(this Kit kit, Component parent, string picture, Place place)
    {
        // Made in full and then switched off, so that the caller can keep a reference and only has
        // to activate it.
        var mark = kit.Picture(parent, picture, place);
        mark.Object.Active = false;
        return mark;
    }

    /// <summary>
    /// Keeps the order of the names: "ui/gender_" with Genders gives the sprites for none, female
    /// and male, at 0, 1 and 2.
    /// </summary>
    internal static Sprite[] All(this Kit kit, string stem, IEnumerable<string> names) => [.. names.Select(name => kit.Sprites[stem + name])];
}
