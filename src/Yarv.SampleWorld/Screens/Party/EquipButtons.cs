/*
 * Makes framed equipment pieces and the templates of the buttons that hold them. EquipButton and
 * TechniqueButton both start from PullButton, which returns the part and the face to draw on; the
 * first puts an EquipIcon there, the second a skill picture of its own. EquipIcon also serves
 * without a button, as on the comparison cards. The marks are stored on the icon for other code to
 * fill and switch.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Pieces of equipment in a frame, with all their marks.</summary>
static class EquipButtons
{
    const float Size = 92;

    public static CharacterEditEquipButton EquipButton<TIcon>(this Kit kit, string name) where TIcon : EquipIconBase, new()
    {
        var (piece, face) = kit.PullButton<CharacterEditEquipButton>(name);
        piece.EquipIcon = kit.EquipIcon<TIcon>(face, Place.Middle());
        return piece;
    }

    public static CharacterEditTechniqueButton TechniqueButton(this Kit kit)
    {
        var (skill, face) = kit.PullButton<CharacterEditTechniqueButton>("CharacterEditTechniqueButton");
        // Picture and mark are children of the frame, so hiding the frame hides them too, while
        // ImageNone stands beside it on the face.
        skill.SkillIconFrame = kit.Picture(face, "ui/item_light", Place.Fill());
        skill.SkillIcon = kit.LoadedPicture<LoadAsyncImage>(skill.SkillIconFrame, Place.Middle().Sized(70, 70));
        skill.EquipMark = kit.Picture(skill.SkillIconFrame, "ui/mark_got", Place.TopRight(8, 8).Centred(), 0.6f);
        skill.ImageNone = Instead(kit, face, "none", "はずす");
        return skill;
    }

    /// <summary>The drag belongs to the whole, the tap to the button on it.</summary>
    static (T Part, RectTransform Face) PullButton<T>(this Kit kit, string name) where T : CharacterEditButtonBase, new()
    {
        var root = SceneObject.Template(name);
        root.MakeRect().SizeDelta = new(Size, Size);
        var part = root.Add<T>();
        var button = kit.Make<YarvButton>(part, "button", Place.Fill());
        button.ResouceSoundName = Buttons.Click;
        button.Add<HitArea>();
        // Contents go on the face and not straight on the button, since the face is what the
        // button holds as its TargetTransform.
        var face = button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.OnClick.Bind(part.OnClick);
        return (part, face);
    }

    public static T EquipIcon<T>(this Kit kit, Component parent, Place place) where T : EquipIconBase, new()
    {
        var icon = kit.Make<T>(parent, "piece", place, Size, Size);
        var image = kit.Box(icon, "image", Place.Fill());
        icon.ImageRoot = image.Object;
        // Index 0 is the plain ground, so the grounds for ItemIcons.Elements start at 1.
        icon.Grounds = [kit.Sprites["ui/item_plain"], .. kit.All("ui/item_", ItemIcons.Elements)];
        icon.EquipBackGround = kit.Picture(image, "ui/item_plain", Place.Fill());
        icon.FashionBackGround = kit.Picture(image, "ui/item_fashion", Place.Fill()).Object;
        icon.EquipImage = kit.Make<RawImage>(image, "picture", Place.Middle(), 72, 72);
        icon.EquipImage.HitTest = false;
        icon.EquipName = kit.Text(image, "", Lettering.Note, Place.Fill(8, 8, 8, 8));
        icon.ElementTypeImage = kit.Icon(image, "fire", Place.Around(8, 8), 32);
        // A child of the fashion ground, so the hanger shows and hides with it.
        kit.Sign(icon.FashionBackGround.Transform, "hanger", Place.Around(12, 12), 32, Palette.Coral.Shade);
        icon.SlayerIcon = kit.Picture(image, "icon/attack_up_small", Place.Around(14, 46), 0.7f);
        // Starts hidden, as the stars do; whoever fills the icon has to turn it on.
        icon.SlayerIcon.Object.Active = false;

        icon.RarityStar = Stars(kit, image);
        icon.UpgradeLevel = kit.Upgrade(image, Place.TopRight(-10, -8));
        icon.FavoriteMark = kit.Icon(image, "heart", Place.Around(Size - 10, Size - 18), 32);
        var worn = kit.Picture(image, "ui/wearer", Place.Around(Size - 10, Size - 18));
        // Ring and wearer's picture are children of this mark, so the group fades all three
        // together. The mark takes the same spot as the heart: 92 - 10 = 82 across and 92 - 18 =
        // 74 down.
        icon.WornMark = worn.Add<AlphaGroup>();
        var ring = kit.Picture(worn, "ui/wearer", Place.Middle(), 1.15f);
        ring.Colour = Palette.Yuzu.ToColor();
        icon.OwnRing = ring.Object;
        icon.EquipCharaIcon = kit.Make<RawImage>(worn, "wearer", Place.Middle(), 38, 38);
        icon.EquipCharaIcon.HitTest = false;

        // Attached to the icon and not to its image box, so these two can still be seen when
        // ImageRoot is switched off.
        icon.ImageNone = Instead(kit, icon, "none", "はずす");
        icon.HiddenText = Instead(kit, icon, "hidden", "かくす");
        return icon;
    }

    static SceneObject Instead(Kit kit, Component icon, string sign, string text)
    {
        var look = kit.Picture(icon, "ui/item_empty", Place.Fill());
        kit.Sign(look, sign, Place.Middle(0, -10), 36, Palette.Ink.Shade);
        kit.Text(look, text, Lettering.Note, Place.BottomLeft(4, 10).Sized(Size - 8, 20));
        return look.Object;
    }

    static RarityStar Stars(Kit kit, Component image)
    {
        // The negative spacing lets neighbouring stars overlap, to get five of them into a width
        // of 92.
        var row = kit.Make<RowLayout>(image, "stars", Place.Bottom(-2).Centred(), Size, 26);
        (row.Spacing, row.Alignment) = (-9, TextAlignment.MiddleCentre);
        var stars = row.Add<RarityStar>();
        stars.Stars = [.. Enumerable.Range(0, 5).Select(_ => kit.Picture(row, "ui/star_silver", Place.Middle(), 0.93f))];
        // Index 0 is silver and 1 is gold; the five stars begin as silver.
        stars.StarSprites = [kit.Sprites["ui/star_silver"], kit.Sprites["ui/star_gold"]];
        stars.Object.Active = false;
        return stars;
    }
}
