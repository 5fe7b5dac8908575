/*
 * Builds the windows that show one dungeon, and the dialog that asks for a ticket before it is
 * played. Each public method makes a screen through the Kit, lays its parts on a card, stores the
 * changeable ones in the panel's fields and binds the buttons to the panel's own handlers.
 * Together and Alone start from Poster, Cellar and Tower from Floor; Poster and Floor both get
 * depth, backdrop and card from Sheet, while Challenge lays out its own. Texts that depend on the
 * dungeon are created empty, and parts made later lie in front of earlier ones.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A dungeon's poster with the ways in, and what it costs.</summary>
public static class DungeonDetailScreens
{
    const float Width = 528;
    const float Top = 40;
    /// <summary>
    /// Greater depths lie in front, so these windows cover the global menu.
    /// </summary>
    const int Depth = PanelDepths.GlobalMenu + 2;

    /// <summary>For a dungeon to which several can go.</summary>
    public static PanelDungeonDetail Together(Kit kit)
    {
        var panel = Poster(kit, "PanelDungeonDetail", "dungeon/poster", 946, out var card);
        // The advice takes 738 to 810 from the card's top, and the three buttons here begin at 946
        // - 24 - 186 = 736, so both can't be shown. Showing the advice as well would need a taller
        // card.
        panel.BossNaviRoot.Object.Active = false;
        panel.ChallengeButtonRoot = kit.Box(card, "ways", Place.Bottom(24).Sized(Width - 40, 186));
        Button(kit, panel.ChallengeButtonRoot, "ルームを作る", Place.Strip(0, 86), panel.OnClickCreateRoom, ButtonKind.Main);
        Button(kit, panel.ChallengeButtonRoot, "番号でさがす", Place.BottomLeft(0, 0).Sized(236, 76), panel.OnClickSearchRoom);
        Button(kit, panel.ChallengeButtonRoot, "おまかせ参加", Place.BottomRight(0, 0).Sized(236, 76), panel.OnClickMatchingRoom);
        return panel;
    }

    /// <summary>For one that is played alone.</summary>
    public static PanelDungeonDetail Alone(Kit kit)
    {
        var panel = Poster(kit, "PanelDungeonDetailSolo", "dungeon/poster_alone", 930, out var card);
        // A single button needs less height: its box begins at 930 - 28 - 86 = 816, just below the
        // advice that ends at 810, so the advice can stay active here.
        panel.ChallengeButtonRoot = kit.Box(card, "ways", Place.Bottom(28).Sized(Width - 40, 86));
        Button(kit, panel.ChallengeButtonRoot, "挑戦する", Place.Fill(), panel.OnClickCreateRoom, ButtonKind.Main);
        return panel;
    }

    /// <summary>
    /// Takes the layout from Floor and adds two pictures, each with its own name label, then
    /// difficulty and finds. Both pairs take the same places and neither is hidden here, so the
    /// panel has to choose between them.
    /// </summary>
    public static PanelDailyDungeonDetail Cellar(Kit kit)
    {
        var panel = Floor<PanelDailyDungeonDetail>(kit, "PanelDailyDungeonDetail", out var card);
        // Colours are looked up by group, and the cellar's is the one group listed; another group
        // in this panel would need its own entry.
        panel.DungeonGroupColorSetting = new()
        {
            ColorSettings = [new() { DungeonGroupId = Dungeons.Cellar, Color = Palette.Violet.Shade.ToColor() }],
        };
        (panel.DungeonImageNormal, panel.DungeonNameNormal) = Picture("normal");
        (panel.DungeonImageLarge, panel.DungeonNameLarge) = Picture("large");
        panel.DifficultyRoot = kit.Box(card, "difficulty", Place.BottomLeft(18, 10).Sized(280, 28));
        // Ten stars of 22 at a scale of 1.2 are 264 wide, which fits the box of 280.
        panel.DifficultyStars = kit.Difficulty(panel.DifficultyRoot, Place.At(0, 0), 1.2f);
        panel.PickupItemIconRoot = kit.Make<PickupIcons>(card, "finds", Place.Around(Width - 92, 110), 92, 92);
        panel.PickupItemIconRoot.IconScale = 1.2f;
        return panel;

        (LoadAsyncImage, Label) Picture(string name)
        {
            var picture = kit.Loaded(card, "dungeon/poster", Place.Top(12));
            // Floor has already filled the card, so a picture added now would lie over goal, trays
            // and buttons. Index 1 moves it behind them; the second call pushes the first picture
            // on to index 2. The name is made afterwards and stays in front.
            picture.Transform.SiblingIndex = 1;
            return (picture, kit.ShowName(card, 34, Place.At(28, 66, 340, 44)));
        }
    }

    public static PanelTowerDungeonDetail Tower(Kit kit)
    {
        var panel = Floor<PanelTowerDungeonDetail>(kit, "PanelTowerDungeonDetail", out var card);
        panel.DungeonImage = kit.Loaded(card, "dungeon/poster", Place.Top(12));
        // As in the cellar, the picture comes after Floor's parts and has to be moved behind them.
        panel.DungeonImage.Transform.SiblingIndex = 1;
        panel.DungeonName = kit.ShowName(card, 34, Place.At(28, 66, 440, 44));
        return panel;
    }

    /// <summary>A large ticket, which the player would have to give.</summary>
    public static PanelDungeonChallengeDialog Challenge(Kit kit)
    {
        var panel = kit.Screen<PanelDungeonChallengeDialog>("PanelDungeonChallengeDialog");
        panel.Depth = Depth;
        panel.BringToFront();
        panel.Backdrop = kit.BlurredScreen(panel);
        kit.Shade(panel, 0.4f);
        var card = panel.MainPanel = kit.Sheet(panel, "ui/dialog", Place.Middle().Sized(508, 520));
        panel.DungeonName = kit.Tape(card, "", Place.Around(254, 4), "coral");
        panel.ChallengeMessage = kit.Paragraph(card, "", Lettering.Body with { Size = 27 }, Place.Strip(54, 90, 24, 24), TextAlignment.MiddleCentre);
        // The message may carry markup, so text put into it is read for tags and not shown as it
        // stands.
        panel.ChallengeMessage.Markup = true;

        panel.TargetItemRoot = kit.Box(card, "price", Place.Strip(156, 210, 24, 24));
        var item = panel.MaterialIcon = kit.Make<MaterialIcon>(panel.TargetItemRoot, "item", Place.Fill());
        item.Touchable(item.OnTouchAction);
        kit.Picture(item, "ui/item_plain", Place.Top(14), 1.2f);
        item.LoadingImage = kit.Sign(item, "reload", Place.Top(46), 44, Palette.Ink.Light);
        item.Thumbnail = kit.Make<RawImage>(item, "picture", Place.Top(28), 84, 84);
        // One chained assignment hides the picture, which leaves the reload sign in view, and
        // makes it ignore touches, so they reach the item's own button.
        item.Thumbnail.HitTest = item.Thumbnail.Object.Active = false;
        item.NonMaterialImage = kit.Lack(item, "所持数不足", Place.Top(96).Sized(124, 28));
        item.ItemName = kit.Text(item, "", Lettering.Body, Place.Strip(136, 30));
        var numbers = kit.Box(item, "numbers", Place.Strip(170, 40));
        kit.Text(numbers, "所持", Lettering.Note, Place.At(120, 9, 50, 24));
        // The number owned is aligned right and ends at 240, the number needed is aligned left and
        // starts at 244. They therefore meet at the same point however many digits each has.
        item.PosNumText = kit.Text(numbers, "", Lettering.Heading with { Size = 34 }, Place.At(170, 0, 70, 40), TextAlignment.MiddleRight);
        item.UseNumText = kit.Text(numbers, "", Lettering.Heading, Place.At(244, 0, 70, 40), TextAlignment.MiddleLeft);

        panel.ChallengeButtonRoot = kit.Box(card, "answers", Place.Bottom(30).Sized(456, 78));
        kit.Button(panel.ChallengeButtonRoot, "いいえ", Place.Left(0).Sized(218, 78), panel.OnClickNoButton, ButtonKind.Cancel);
        kit.Button(panel.ChallengeButtonRoot, "はい", Place.Right(0).Sized(218, 78), panel.OnClickYesButton, ButtonKind.Main);
        // Lies exactly where the two answers lie, and neither box is hidden here, so only one of
        // them may be active at a time. Its button shares the handler of "いいえ".
        panel.NotChallengeButtonRoot = kit.Box(card, "back", Place.Bottom(30).Sized(456, 78));
        kit.Button(panel.NotChallengeButtonRoot, "とじる", Place.Middle().Sized(240, 78), panel.OnClickNoButton, ButtonKind.Cancel);
        return panel;
    }

    /// <summary>
    /// Places the rows by their distance from the card's top: goal 380 to 426, weapons 436 to 490,
    /// rewards 506 to 604 and 614 to 712, advice 738 to 810. The caller's height moves only the
    /// lower edge, from which the buttons are measured, so a changed row must be checked against
    /// both heights. The card is handed out for the caller to add its buttons.
    /// </summary>
    static PanelDungeonDetail Poster(Kit kit, string name, string picture, float height, out RectTransform card)
    {
        var panel = kit.Screen<PanelDungeonDetail>(name);
        card = Sheet(kit, panel, height);
        panel.InfoBg = card;
        panel.DungeonImage = kit.Loaded(card, picture, Place.Top(12));
        panel.DungeonName = kit.ShowName(card, 34, Place.At(28, 20, 420, 48));
        panel.DifficultyStars = kit.Difficulty(card, Place.At(26, 330), 1.2f);
        panel.Limit = kit.Limit(card, Place.TopRight(24, 328));
        panel.GoalRoot = kit.Box(card, "goal", Place.Strip(380, 46, 20, 20));
        kit.Goals(panel, panel.GoalRoot);
        (panel.FirstRewardRoot, panel.FirstRewardItemsRoot) = kit.Tray(card, "はじめての\nクリア", "coral", Place.Strip(506, 98, 20, 20));
        (panel.RewardRoot, panel.RewardItemsRoot) = kit.Tray(card, "クリアの\nごほうび", "violet", Place.Strip(614, 98, 20, 20));
        AddWeapons(kit, panel, card);
        AddAdvice(kit, panel, card);
        // The negative distances let the button stand out over the card's corner. It has a box of
        // its own so that the panel can hide it.
        panel.CloseButtonRoot = kit.Box(card, "close", Place.TopRight(-14, -14), 56, 61);
        kit.RoundButton(panel.CloseButtonRoot, "close", Place.Fill(), panel.OnTouchClose);
        return panel;
    }

    /// <summary>
    /// The backdrop is made before the main panel, so the blur lies behind the card. It is also no
    /// child of the main panel, which can thus be hidden or moved without it.
    /// </summary>
    static RectTransform Sheet(Kit kit, PanelDungeonDetailBase panel, float height)
    {
        panel.Depth = Depth;
        panel.BringToFront();
        panel.Backdrop = kit.BlurredScreen(panel);
        panel.MainPanel = kit.Box(panel, "main", Place.Fill());
        return kit.Sheet(panel.MainPanel, "ui/dialog", Place.Top(Top).Sized(Width, height));
    }

    /// <summary>
    /// Two rows of 236 share the 488 between the margins, which leaves 16 between them.
    /// </summary>
    static void AddWeapons(Kit kit, PanelDungeonDetail panel, Component card)
    {
        var root = panel.CompatibilityRoot = kit.Box(card, "weapons", Place.Strip(436, 54, 20, 20));
        panel.WeaponIconSprites = kit.All("ui/type_", WeaponCutouts.Types);
        panel.WeakWeaponImages = Row("よく効く", Place.Left(0).Sized(236, 54));
        panel.GuardWeaponImages = Row("効きにくい", Place.Right(0).Sized(236, 54));

        Image[] Row(string text, Place place)
        {
            var row = kit.Picture(root, "ui/row", place);
            kit.Text(row, text, Lettering.Note with { Size = 20 }, Place.Left(10).Sized(104, 30), TextAlignment.MiddleLeft);
            return [.. Enumerable.Range(0, 3).Select(i =>
            {
                // The centres are at 134, 172 and 210, so icons of 36 stand 2 apart and the last
                // ends at 228, inside the row. They start hidden, so places without a weapon stay
                // empty.
                var weapon = kit.Blank(row, "weapon", Place.Left(134 + i * 38).Centred(), 36);
                weapon.Object.Active = false;
                return weapon;
            })];
        }
    }

    static void AddAdvice(Kit kit, PanelDungeonDetail panel, Component card)
    {
        var root = panel.BossNaviRoot = kit.Box(card, "advice", Place.Strip(738, 72, 20, 20));
        kit.Picture(root, "ui/row_chosen", Place.Fill());
        // The order matters to whoever picks a sprite by its index: 0 is the done mark, 1 the
        // alarm.
        panel.TeraSprites = [kit.Sprites["icon/mark_done"], kit.Sprites["icon/mark_alarm"]];
        panel.TeraIcon = kit.Blank(root, "face", Place.Left(38).Centred(), 52);
        panel.Message = kit.Paragraph(root, "", Lettering.Body with { Size = 20 }, Place.Fill(74, 4, 10, 4), TextAlignment.MiddleLeft);
    }

    /// <summary>
    /// Shared by cellar and tower. It returns the exact panel type, so that the caller can go on to
    /// fill the fields which only that type has.
    /// </summary>
    static T Floor<T>(Kit kit, string name, out RectTransform card) where T : PanelFloorDetailBase, new()
    {
        var panel = kit.Screen<T>(name);
        card = Sheet(kit, panel, 880);
        panel.InfoBg = card;
        panel.FloorLabel = kit.Tape(card, "", Place.Around(130, 6), "violet_short");
        kit.Goals(panel, kit.Box(card, "goal", Place.Strip(386, 46, 20, 20)));
        (_, panel.FirstRewardItemsRoot) = kit.Tray(card, "はじめての\nクリア", "coral", Place.Strip(452, 98, 20, 20));
        (_, panel.RewardItemsRoot) = kit.Tray(card, "クリアの\nごほうび", "violet", Place.Strip(560, 98, 20, 20));
        // Begins at 880 - 24 - 170 = 686, below the second tray, which ends at 658.
        var ways = kit.Box(card, "ways", Place.Bottom(24).Sized(Width - 40, 170));
        Button(kit, ways, "ルームを作る", Place.Strip(0, 80), panel.OnClickCreateRoom, ButtonKind.Main);
        Button(kit, ways, "番号でさがす", Place.BottomLeft(0, 0).Sized(236, 74), panel.OnClickSearchRoom);
        Button(kit, ways, "おまかせ参加", Place.BottomRight(0, 0).Sized(236, 74), panel.OnClickMatchingRoom);
        kit.RoundButton(card, "close", Place.TopRight(-14, -14), panel.OnTouchClose);
        return panel;
    }

    static void Button(Kit kit, Component parent, string text, Place place, System.Action onClick, ButtonKind kind = ButtonKind.Normal) =>
        kit.Button(parent, text, place, onClick, kind);
}
