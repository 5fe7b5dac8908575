/*
 * Lays out one machine's page: a framed stage with a prize on it, arrows and dots for moving
 * between prizes, and the row for the draw buttons. Page is the entry and hands a single GachaPage
 * its parts; Pickup builds the stage, with one set of parts for each kind of prize, all stacked in
 * the same place. DrawButton is also used by PrizeScreens, so a change to it shows on the results
 * screen too. Positions inside the stage count from the window's corner, which lies Border + 4 =
 * 20 in from the frame's.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A machine's page: its best prizes on a little stage, and the buttons that turn it.</summary>
static class GachaPages
{
    /// <summary>
    /// The space each page takes in the scrolling column. The parts inside are placed by fixed
    /// distances from the top, so moving them down or making them taller may call for a larger
    /// value.
    /// </summary>
    const float Height = 664;
    const float Border = 16;

    /// <summary>Where a prize's picture has its middle on the stage, and where it is told about.</summary>
    const float PictureX = 118;
    const float PictureY = 138;
    const float TextX = 232;
    const float TextWidth = 214;

    /// <summary>Rows are made for larger screens.</summary>
    const float RowScale = 0.76f;

    /// <summary>
    /// Shared base styles; callers change single values with a with expression, as the equipment
    /// name does to get size 24 in place of 28.
    /// </summary>
    static readonly Lettering Name = Lettering.Heading with { Size = 28, Colour = Palette.White, Outline = Palette.Ink, OutlineWidth = 3 };
    static readonly Lettering Prose = new(19, 0.03f, Palette.White);

    public static GachaPage Page(Kit kit, Component pages)
    {
        var page = kit.Make<GachaPage>(pages, "machine", Place.Strip(0, Height));
        var frame = kit.Picture(page, "stall/frame", Place.Top(14));
        // Starts at (20, 20) in the frame, as the window in Pickup does, so that backdrop and
        // prize coincide. Move both together.
        page.PickupBackground = kit.Picture(frame, "stall/stage_1", Place.At(Border + 4, Border + 4));
        // Gives x = 16 + 4 + 232 - 8 = 244 and y = 28. The text column lies at (252, 36) in the
        // frame, so the shade begins 8 before it on both axes.
        page.StatusBackground = kit.Picture(frame, "stall/shade_1", Place.At(Border + 4 + TextX - 8, Border + 12));
        page.PickupItem = Pickup(kit, frame);
        page.TitleBackground = kit.Picture(page, "ui/tape_coral", Place.Around(146, 20), 0.86f);
        kit.Text(page.TitleBackground, "ピックアップ", Lettering.Button with { Size = 24, Colour = Palette.White, Outline = Palette.Coral.Shade }, Place.Fill(10, 2, 10, 4))
            .Transform.LocalAngles = new(0, 0, 2);
        AddArrows(kit, page);

        var limit = kit.Box(kit.Box(page, "end", Place.Top(390).Sized(280, 45)), "limit", Place.Middle().Sized(280, 45));
        page.LimitText = kit.Text(limit, "", Lettering.Second with { Colour = Palette.Ink.Shade }, Place.Fill());
        AddMedals(kit, page);
        // This row starts at 434, just under the limit text, which runs from 390 to 435. The medal
        // view from AddMedals covers nearly the same spot as the right-hand button, and the page
        // gets a scene object for each, so either can be switched off as a whole.
        kit.SmallButton(page, "景品を見る", Place.At(44, 434, 236, 56), page.OnClickContents, ButtonKind.Extra);
        page.GachaDescButton = kit.SmallButton(page, "提供割合", Place.At(296, 434, 236, 56), page.OnClickGachaDetail, ButtonKind.Extra).Object;
        kit.RoundButton(page, "news", Place.TopRight(34, 0), page.OnClickGachaBanner, ButtonKind.Delete).Transform.LocalScale = new(0.82f, 0.82f, 1);

        // The row centres whatever it holds with gaps of 12, so the place given to the button
        // inside it matters only for its size.
        var ways = kit.Box(page, "ways", Place.Strip(510, StallPictures.ButtonHeight, 14, 14)).Add<RowLayout>();
        (ways.Spacing, ways.Alignment) = (12, TextAlignment.MiddleCentre);
        page.ButtonBase = DrawButton(kit, ways, Place.Middle());
        return page;
    }

    /// <summary>Turns a machine. What that costs is on its picture, but for the medal.</summary>
    public static YarvButton DrawButton(Kit kit, Component parent, Place place, float scale = 1)
    {
        // Every measure of the button and its medal is multiplied by scale, so the medal keeps its
        // spot on the picture: at 0.5 it is 29 wide and centred on (30, 49). The click handler is
        // null, so a caller that wants one binds it afterwards, as PrizeScreens.Results does.
        var button = kit.Button(parent, "draw", place.Sized(StallPictures.ButtonWidth * scale, StallPictures.ButtonHeight * scale), "stall/button_1", null);
        button.ResouceSoundName = "SE_DECIDE";
        // Hung on the button's background rather than on the button, which relies on kit.Button
        // having set ButtonBg. Hit testing is off so that the medal does not take touches meant
        // for the button.
        var medal = kit.Make<RawImage>(button.ButtonBg!, "medal", Place.At(60 * scale, 98 * scale).Centred(), 58 * scale, 58 * scale);
        medal.HitTest = false;
        return button;
    }

    static void AddArrows(Kit kit, GachaPage page)
    {
        // Both arrows sit in one box, so that they can be shown or hidden together through
        // ArrowsRoot.
        page.ArrowsRoot = kit.Box(page, "arrows", Place.Top(158).Sized(564, 60));
        kit.RoundButton(page.ArrowsRoot, "back", Place.Left(0), page.OnClickLeftArrow, ButtonKind.Extra).Transform.LocalScale = new(0.9f, 0.9f, 1);
        kit.RoundButton(page.ArrowsRoot, "next", Place.Right(0), page.OnClickRightArrow, ButtonKind.Extra).Transform.LocalScale = new(0.9f, 0.9f, 1);

        var row = kit.Box(page, "positions", Place.Top(364).Sized(400, 26)).Add<RowLayout>();
        (row.Spacing, row.Alignment) = (4, TextAlignment.MiddleCentre);
        // A single dot, put together by hand: the plain picture is the background and the lit one
        // lies over it as the icon, so switching the icon marks the current position. It is made
        // inside the row, which spaces and centres any dots put there.
        var dot = kit.Make<YarvButton>(row, "position", Place.Middle().Sized(26, 26));
        dot.ResouceSoundName = Buttons.Click;
        dot.ButtonBg = kit.Picture(dot, "stall/dot", Place.Middle());
        dot.ButtonIcon = kit.Picture(dot, "stall/dot_on", Place.Middle());
        page.PickupPositionBase = dot;
    }

    static void AddMedals(Kit kit, GachaPage page)
    {
        var view = kit.Box(page, "medals", Place.At(296, 440, 236, 46));
        page.MedalView = view.Object;
        kit.Picture(view, "ui/money", Place.Fill());
        page.MedalIcon = kit.Make<RawImage>(view, "medal", Place.Left(26).Centred(), 48, 48);
        page.MedalIcon.HitTest = false;
        // The display sits on the view itself and writes into the label given to it on the next
        // line; the label's left margin of 54 clears the icon, which ends at 26 + 24 = 50.
        page.MedalText = view.Add<StoredValueDisplay>();
        page.MedalText.Text = kit.Text(view, "0", Lettering.Body with { Size = 26, Colour = Palette.White }, Place.Fill(54, 0, 20), TextAlignment.MiddleRight);
    }

    static GachaPickupItem Pickup(Kit kit, Component frame)
    {
        // The window clips what is larger than the stage, such as the pupil's 330 by 403 picture.
        // Inside it an alpha group carries the item, so the whole prize can be faded as one while
        // the frame and the backdrop stay.
        var window = kit.Box(frame, "window", Place.At(Border + 4, Border + 4).Sized(StallPictures.StageWidth, StallPictures.StageHeight));
        window.Add<ClipRect>();
        var group = kit.Make<AlphaGroup>(window, "prize", Place.Middle().Sized(StallPictures.StageWidth, StallPictures.StageHeight));
        var item = group.Add<GachaPickupItem>();
        // Equipment, food and other items share this box with its picture, halo and stars, while a
        // pupil gets a separate box beside it. EquipmentRoot and JobRoot therefore switch between
        // the two layouts.
        var things = kit.Box(item, "things", Place.Fill());
        item.EquipmentRoot = things.Object;
        AddPicture(kit, item, things);
        AddEquipment(kit, item, things);
        AddFood(kit, item, things);
        AddItem(kit, item, things);
        AddPupil(kit, item);
        return item;
    }

    static void AddPicture(Kit kit, GachaPickupItem item, Component things)
    {
        // A box without size marks the middle of the picture, and the sparks are made around that
        // point.
        var halo = kit.Box(things, "halo", Place.Around(PictureX, PictureY).Sized(0, 0));
        item.HaloParticle = halo.Object;
        // The order counts, as the list is used by position. From the second entry on, the colours
        // follow the elements in ElementSprites: coral for fire, sky for water, leaf for wood,
        // yuzu for light and violet for dark. White comes before them, so an element's index here
        // is one higher than there.
        SkiaSharp.SKColor[] lights = [Palette.White, Palette.Coral, Palette.Sky, Palette.Leaf, Palette.Yuzu, Palette.Violet];
        item.ParticleTypes = [.. lights.Select(light =>
        {
            var sparks = kit.Glints(halo, 1.1f, 7);
            sparks.Colour = light.ToColor();
            return sparks.Object;
        })];

        item.RecipeBg = kit.Picture(things, "ui/recipe_paper", Place.Around(PictureX, PictureY).Sized(210, 210));
        item.RecipeBgCollection = new RecipeIconBgCollection { Name = "RecipeIconBg", Sprites = kit.All("ui/recipe_", ItemIcons.RecipeKinds) };
        item.EquipmentImage = kit.Make<RawImage>(things, "picture", Place.Around(PictureX, PictureY), 240, 240);
        item.EquipmentImage.HitTest = false;
        item.Stars = kit.RarityStars(things, Place.Around(PictureX, 248).Sized(200, 40), 1.5f);
        item.Note = kit.Text(things, "", Lettering.Gauge with { Size = 18 }, Place.At(4, 270, 300, 24), TextAlignment.MiddleLeft);
        item.CharacterRoot = kit.Box(things, "somebody", Place.At(PictureX, 240).Sized(0, 0));
    }

    /// <summary>
    /// Gives each kind of prize the same column, 214 wide and 270 high, right of the picture. The
    /// columns lie on top of each other, and each has its own root so that one can be shown alone.
    /// </summary>
    static RectTransform Status(Kit kit, Component things, string name) => kit.Box(things, name, Place.At(TextX, 16, TextWidth, 270));

    /// <summary>A column of rows, a little smaller than elsewhere.</summary>
    static ColumnLayout Rows(Kit kit, Component status, float y)
    {
        var column = kit.Stack(status, "rows", 6);
        // The size is divided by the scale that is applied next, so the column still fills its
        // space on the stage. For y = 40 it is about 281.6 by 302.6, and at 0.76 that comes to 214
        // by 230.
        Place.At(0, y, TextWidth / RowScale, (270 - y) / RowScale).Apply((RectTransform)column.Transform, default);
        column.Transform.LocalScale = new(RowScale, RowScale, 1);
        return column;
    }

    static void AddEquipment(Kit kit, GachaPickupItem item, Component things)
    {
        var status = Status(kit, things, "equipment");
        item.StatusRoot = status.Object;
        item.EquipmentIcon = kit.Make<Image>(status, "kind", Place.Around(17, 17), 34, 34);
        item.EquipmentIcon.HitTest = false;
        // A positional list: none is 0, female 1 and male 2. PrizeScreens uses the same order, so
        // change both together.
        item.GenderIconSprites = [.. new[] { "none", "female", "male" }.Select(gender => kit.Sprites[$"ui/gender_{gender}"])];
        item.EquipmentName = kit.Text(status, "", Name with { Size = 24 }, Place.At(38, 0, TextWidth - 38, 34), TextAlignment.MiddleLeft);
        var rows = Rows(kit, status, 40);
        // Rows stack in the order they are made, so the two parameters stand above the skills
        // added further down.
        item.BaseParameters = [kit.DetailRow(rows), kit.DetailRow(rows)];
        item.AtkDefIconSprites = [kit.Sprites["icon/attack_up_small"], kit.Sprites["icon/defence_up_small"]];
        item.ElementSprites = [.. new[] { "fire", "water", "wood", "light", "dark" }.Select(element => kit.Sprites[$"icon/{element}_small"])];
        item.Abilities = kit.EquipmentSkills(rows);
        item.Abilities.LabelText.Colour = Color.White;
        item.CautionMaxStateText = kit.Text(status, "育てきった数字です。", Prose with { Size = 16 }, Place.At(0, 252, TextWidth, 22), TextAlignment.MiddleRight);
    }

    static void AddFood(Kit kit, GachaPickupItem item, Component things)
    {
        var status = Status(kit, things, "food");
        item.FoodStatusRoot = status.Object;
        item.FoodStatusName = kit.Text(status, "", Name, Place.At(0, 4, TextWidth, 40), TextAlignment.MiddleLeft);
        // The description starts at 142, which leaves these rows 86 on the stage, or about 113
        // before scaling. A third row would have to fit into that or push the description down.
        var rows = Rows(kit, status, 56);
        // One row serves HP and SP alike, which is why the item also gets both icons, while
        // satiety has a row with a fixed label and picture.
        item.FoodStatusHpSp = kit.DetailRow(rows);
        item.FoodStatusSatiety = kit.DetailRow(rows, "満腹度");
        kit.Icon(item.FoodStatusSatiety.Icon, "onigiri", Place.Middle(), 28);
        (item.FoodStatusHpIcon, item.FoodStatusSpIcon) = (kit.Sprites["icon/heart_small"], kit.Sprites["icon/star_small"]);
        item.FoodStatusDesc = kit.Paragraph(status, "", Prose, Place.At(0, 142, TextWidth, 124));
    }

    static void AddItem(Kit kit, GachaPickupItem item, Component things)
    {
        var status = Status(kit, things, "item");
        item.ItemStatusRoot = status.Object;
        item.ItemStatusName = kit.Text(status, "", Name, Place.At(0, 4, TextWidth, 40), TextAlignment.MiddleLeft);
        var use = kit.Picture(status, "ui/slate", Place.At(0, 56, TextWidth, 62));
        item.ItemStatusUsage = kit.Paragraph(use, "", Prose with { Size = 17 }, Place.Fill(10, 4, 6, 4), TextAlignment.MiddleLeft);
        item.ItemStatusDesc = kit.Paragraph(status, "", Prose, Place.At(0, 130, TextWidth, 136));
    }

    static void AddPupil(Kit kit, GachaPickupItem item)
    {
        var pupil = kit.Box(item, "pupil", Place.Fill());
        item.JobRoot = pupil.Object;
        item.MovieImage = kit.Make<RawImage>(pupil, "film", Place.Fill());
        item.MovieImage.HitTest = false;
        // Takes the full width of the film but only the heights from 0.32 to 0.688, so the picture
        // is not squashed into the lower window.
        item.MovieImage.Uv = new Rect(0, 0.32f, 1, 0.368f);       // as high as the window
        item.MovieController = item.MovieImage.Add<Movie>();
        item.MovieController.Volume = 0;        // the stall's music goes on
        item.CharacterImage = kit.Make<Image>(pupil, "somebody", Place.Around(PictureX + 2, 201), 330, 403);
        item.JobStars = kit.RarityStars(pupil, Place.At(TextX - 6, 20).Sized(TextWidth, 40), 1.5f);
        item.CharacterName = kit.Make<Image>(pupil, "name", Place.At(TextX + 2, 58));
        var pill = kit.Picture(pupil, "ui/pill_dark", Place.At(TextX + 2, 136).Sized(130, 36));
        item.JobName = kit.Make<Image>(pill, "job", Place.Middle());
        // Two icons centred on x = 384 and 422, level with the middle of the job pill at 136 + 18
        // = 154. The last one ends at 441, within the text column's edge at 446, so a third would
        // not fit at this spacing.
        item.WeaponTypeImages = [.. Enumerable.Range(0, 2).Select(i => kit.Make<Image>(pupil, "weapon", Place.Around(TextX + 152 + i * 38, 154), 38, 38))];

        var skill = kit.Card(pupil, Place.At(TextX, 184).Sized(TextWidth, 92));
        kit.Text(skill, "奥義", Lettering.Note, Place.At(14, 8, 100, 24), TextAlignment.MiddleLeft);
        item.SuperSkillIcon = kit.Make<Image>(skill, "icon", Place.TopRight(10, 6), 38, 38);
        item.SuperSkillName = kit.Text(skill, "", Lettering.Body, Place.At(14, 40, TextWidth - 28, 36), TextAlignment.MiddleLeft);
        // These images are only for show, so none of them may catch a touch. An image added to
        // this layout needs the same, here or where it is made.
        foreach (var image in (Image[])[item.CharacterImage, item.CharacterName, item.JobName, item.SuperSkillIcon, .. item.WeaponTypeImages])
            image.HitTest = false;
    }
}
