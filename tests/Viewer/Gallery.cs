/*
 * Builds sample screens out of the kit with fixed texts and values. Each public method asks the
 * kit for a GalleryPanel, lays the ground first, puts the parts over it and returns the panel.
 * Dialog starts from the finished Shop and covers it. Many buttons are given panel.Count, which
 * writes to the panel's Counter; Parts is the screen that sets one. LongList sets Rows instead,
 * and the panel fills that list by itself.
 */
using Yarv.SampleWorld;
using static Yarv.SampleWorld.Palette;

namespace Viewer;

/// <summary>All parts of the kit on one screen, so that everybody sees what there is.</summary>
static class Gallery
{
    /// <summary>
    /// AddShelf compares these icon names to choose which cell is sold out, too dear or new, so a
    /// renamed icon loses its mark.
    /// </summary>
    public static readonly (string Icon, string Name, string Price, string Ground)[] Goods =
    [
        ("glue", "でんぷんのり", "120", "plain"), ("ink", "すみれインク", "350", "dark"), ("paint", "わかばペンキ", "480", "wood"),
        ("milk", "げんきミルク", "90", "water"), ("stamp", "記念スタンプ", "20,000", "plain"), ("ticket", "ふくびき券", "1,500", "fire"),
        ("bulb", "ひらめき電球", "800", "light"), ("star", "星のかけら", "260", "plain"), ("heart", "応援シール", "600", "fire"),
    ];

    static readonly (string Icon, string Name)[] Shelves = [("star", "限定"), ("glue", "アイテム"), ("onigiri", "フード"), ("recipe", "レシピ")];

    /// <summary>
    /// Shop passes 3 to the bottom menu, which is the index of the shop in this list, so the order
    /// here and the numbers in the calls belong together.
    /// </summary>
    static readonly (string Icon, string Name)[] Places =
    [
        ("school", "校庭"), ("quest", "クエスト"), ("party", "パーティ"), ("shop", "ショップ"), ("craft", "クラフト"), ("coop", "協力"), ("gacha", "ガチャ"),
    ];

    public static GalleryPanel Parts(Kit kit)
    {
        var panel = kit.Screen<GalleryPanel>("Gallery");
        kit.Ground(panel);
        AddColours(kit, panel);
        AddTexts(kit, panel);
        // These buttons take panel.Count before AddValues has made the Counter. That works because
        // Count reads the field only when a button is tapped.
        AddButtons(kit, panel);
        AddList(kit, panel);
        AddValues(kit, panel);
        AddItems(kit, panel);

        kit.Tape(panel, "お知らせ", Place.Around(148, 973));
        kit.RoundButton(panel, "back", Place.At(298, 943), panel.Count);
        kit.Badge(kit.IconButton(panel, "phone", Place.At(372, 943)), "12", Place.TopRight(3, 6).Centred());
        // This one gets no action, so a tap on it leaves the counter as it is.
        kit.RoundButton(panel, "close", Place.At(446, 943), kind: ButtonKind.Delete);
        kit.Badge(panel, "!", Place.Around(534, 971));
        return panel;
    }

    /// <summary>
    /// No Counter is set on this screen, so Count finds null and taps change no text. The buttons
    /// still take it as an action, unlike the one that is switched off.
    /// </summary>
    public static GalleryPanel MoreParts(Kit kit)
    {
        var panel = kit.Screen<GalleryPanel>("More");
        kit.Ground(panel);
        kit.Header(panel, "小さな部品", "craft");
        // Three titles of different length, each on a ribbon picture chosen by name to suit its
        // width.
        kit.Tape(panel, "とても長いお知らせの題", Place.Around(288, 130), "yuzu_long");
        kit.Tape(panel, "新着", Place.Around(110, 180), "violet_short");
        kit.Tape(panel, "一番長い帯は画面の端から端まで", Place.Around(288, 236), "coral_wide");

        // The four buttons are 120 wide and start 136 apart, which leaves gaps of 16 and ends the
        // row at 552. The third has a name too long for its width, to show how the lettering
        // copes.
        kit.SmallButton(panel, "決定", Place.At(24, 290, 120, 48), panel.Count, ButtonKind.Main);
        kit.SmallButton(panel, "詳細", Place.At(160, 290, 120, 48), panel.Count);
        kit.SmallButton(panel, "長い長い名前のボタン", Place.At(296, 290, 120, 48), panel.Count, ButtonKind.Cancel);
        kit.SmallButton(panel, "済み", Place.At(432, 290, 120, 48)).SetEnable(false);

        kit.TickBox(panel, Place.At(24, 362), true);
        kit.TickBox(panel, Place.At(76, 362));
        kit.Text(panel, "利用規約に同意する", Lettering.Body, Place.At(130, 362, 300, 36), TextAlignment.MiddleLeft);
        // Fill is what is left and Lost reaches further, so the stretch from 0.4 to 0.7 shows as
        // the part that was just taken.
        var enemy = kit.ThinGauge(panel, "coral", Place.At(450, 374));
        (enemy.Fill.FillAmount, enemy.Lost.FillAmount) = (0.4f, 0.7f);

        string[] stickers = ["machine", "map", "phone", "taxi", "chat", "bulb"];
        // The centres lie 90 apart, from 64 for the first to 514 for the sixth. A seventh would be
        // centred at 604, beyond the cards that end at 556.
        for (var i = 0; i < stickers.Length; i++)
            kit.Sticker(panel, stickers[i], Place.Around(64 + i * 90, 456), panel.Count);

        var card = kit.Card(panel, Place.At(20, 520, 536, 160));
        // One long text without line breaks, so that the wrapping inside the card can be judged.
        const string story = "机の引き出しのおくには、だれも知らない紙の町がありました。町の人たちは、なくした文房具をさがしています。";
        kit.Paragraph(card, story, Lettering.Body, Place.Fill(20, 18, 20, 24));

        kit.TextField(panel, "自己紹介を入力", Place.At(24, 710, 300, 150), 100, LineMode.Multiple);
        kit.Dropdown(panel, Place.At(344, 710), "新しい順", "古い順", "名前順");
        kit.BottomMenu(panel, Places, 0, 4, 5);
        return panel;
    }

    /// <summary>
    /// The order of the calls is the order from back to front. The figure comes before the shop
    /// front, so that the counter covers her lower part, and the sheet comes later still to cover
    /// what hangs down below 410.
    /// </summary>
    public static GalleryPanel Shop(Kit kit)
    {
        var panel = kit.Screen<GalleryPanel>("Shop");
        kit.Ground(panel, "ui/sheet");
        SchoolScreens.ShopBack(kit, panel);
        kit.Figure(panel, "hub/chiyo_counter", Place.At(330, 330));
        kit.Picture(panel, "hub/shop_front", Place.Top(72));
        kit.Balloon(panel, "いらっしゃい！", Place.At(50, 160, 178, 60), 118);
        kit.Header(panel, "売店", "shop");
        kit.Money(panel, "coin", "12,480", Place.TopRight(16, 15).Sized(182, 44));
        kit.RoundButton(panel, "news", Place.At(504, 154), panel.Count, ButtonKind.Main);

        var sheet = kit.Picture(panel, "ui/sheet", Place.Fill(top: 410));
        // Lets the sheet take touches itself, so that they do not fall through to what lies behind
        // it.
        sheet.HitTest = true;
        // The line starts at 407 and is 3 high, so it ends just where the sheet begins at 410.
        // Move both together.
        kit.Picture(panel, "ui/ink_line", Place.Strip(407, 3));
        kit.TabStrip(panel, Place.At(14, 354), 548, Shelves, 1);
        AddShelf(kit, panel);
        kit.BottomMenu(panel, Places, 3, 5);
        return panel;
    }

    /// <summary>
    /// The whole shop is built first and stays visible behind the window. The two answers have no
    /// action here, so they do not close anything.
    /// </summary>
    public static GalleryPanel Dialog(Kit kit)
    {
        var panel = Shop(kit);
        // It is added after the shop and before the dialog, so it darkens the one and not the
        // other. Half opacity keeps the shop readable.
        var shade = kit.Make<Image>(panel, "shade", Place.Fill());
        shade.Colour = new Color(0.17f, 0.145f, 0.27f, 0.5f);

        var dialog = kit.Dialog(panel, "確認", "フィールドに戻りますか？", guest: "title/snail");
        kit.Button(dialog.Window, "いいえ", Place.BottomLeft(26, 30).Sized(214, 76), kind: ButtonKind.Cancel);
        kit.Button(dialog.Window, "はい", Place.BottomRight(26, 30).Sized(214, 76), kind: ButtonKind.Main);
        return panel;
    }

    public static GalleryPanel LongList(Kit kit)
    {
        var panel = kit.Screen<GalleryPanel>("List");
        kit.Ground(panel);
        kit.Header(panel, "一覧");
        var card = kit.Card(panel, Place.Fill(20, 110, 20, 30));
        // The function builds a single row for the list to make its rows from. The name is left
        // empty, because GalleryPanel sets how many rows there are and writes a label for each
        // index.
        panel.Rows = kit.Rows(card, Place.Fill(12, 12, 12, 18), list => kit.Row(list, "ink", "", "SPを 40 回復", "350", Place.Strip(0, 78)).Root);
        return panel;
    }

    static void AddShelf(Kit kit, GalleryPanel panel)
    {
        // The view starts just below the ink line and ends 116 above the lower edge, which keeps
        // the goods clear of the bottom menu.
        var shelf = kit.ScrollView(panel, Place.Fill(17, 414, 0, 116));
        var grid = shelf.Content!.Grid(new(170, 210), 3, 13);
        (grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (4, 14, 20);
        // The content takes its height from the grid. Without this it would not grow with the
        // number of goods, and the last rows could not be scrolled to.
        shelf.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        foreach (var (icon, name, price, ground) in Goods)
        {
            // The grid places its cells itself, so the place given here is only a beginning.
            var cell = kit.Cell(shelf.Content!, icon, name, price, Place.Middle(), panel.Count, ground);
            // One cell for each special look: the ticket is sold out, the stamp is beyond the
            // player's money, and the ink has the sign for new goods.
            cell.SoldOut.Active = icon == "ticket";
            kit.ShowAffordable(cell, icon != "stamp");
            if (icon == "ink")
                kit.New(cell.Button, Place.Around(24, 12), 0.88f);
        }
    }

    static void AddColours(Kit kit, Component panel)
    {
        (string Name, Tone Tone)[] tones =
        [
            ("ink", Ink), ("paper", Paper), ("yuzu", Yuzu), ("teal", Teal), ("coral", Coral), ("sky", Sky), ("leaf", Leaf), ("violet", Violet),
        ];
        for (var i = 0; i < tones.Length; i++)
        {
            // The pills are 59 wide and start 67.8 apart: the first at 21, the eighth at 495.6,
            // ending at 554.6. The name below is centred by adding half the width, 29.5.
            var x = 21 + i * 67.8f;
            var shade = kit.Picture(panel, "ui/pill_white", Place.At(x, 15, 59, 40));
            shade.Colour = tones[i].Tone.Shade.ToColor();
            var outline = shade.Add<Outline>();
            (outline.Width, outline.Colour) = (3, Ink.ToColor());
            // The chip has the same shape as the pill beneath and is filled to 0.62, so the tone
            // covers that much and its shade shows in the rest.
            var chip = kit.Picture(shade, "ui/pill_white", Place.Fill());
            (chip.Colour, chip.Fill, chip.FillAmount) = (tones[i].Tone.ToColor(), FillKind.Horizontal, 0.62f);
            kit.Text(panel, tones[i].Name, Lettering.Note with { Colour = Ink }, Place.Around(x + 29.5f, 72));
        }
    }

    static void AddTexts(Kit kit, Component panel)
    {
        // The numbers in these samples are plain text and are not read from Lettering, so they do
        // not follow a change made there.
        kit.Text(panel, "見出し 38", Lettering.ScreenTitle, Place.At(22, 97, 190, 40), TextAlignment.MiddleLeft);
        kit.Text(panel, "題 30", Lettering.Heading, Place.At(222, 97, 90, 40), TextAlignment.MiddleLeft);
        kit.Text(panel, "本文 24", Lettering.Body, Place.At(314, 98, 90, 40), TextAlignment.MiddleLeft);
        kit.Text(panel, "補足 20", Lettering.Second, Place.At(408, 99, 80, 40), TextAlignment.MiddleLeft);
        kit.Text(panel, "注記 18", Lettering.Note, Place.At(490, 99, 70, 40), TextAlignment.MiddleLeft);
    }

    static void AddButtons(Kit kit, GalleryPanel panel)
    {
        kit.Button(panel, "決定", Place.At(21, 156, 168, 70), panel.Count, ButtonKind.Main);
        kit.Button(panel, "通常", Place.At(204, 156, 168, 70), panel.Count);
        kit.Button(panel, "キャンセル", Place.At(387, 156, 168, 70), panel.Count, ButtonKind.Cancel);
        var pressed = kit.Button(panel, "押した", Place.At(21, 242, 168, 70), panel.Count, ButtonKind.Main);
        // The picture of the pressed state is set by hand, so that it can be seen without a finger
        // on the button.
        pressed.ButtonBg!.Sprite = kit.Sprites["ui/button_yuzu_pressed"];
        kit.Button(panel, "使えない", Place.At(204, 242, 168, 70)).SetEnable(false);
        kit.Button(panel, "削除", Place.At(387, 242, 168, 70), panel.Count, ButtonKind.Delete, "trash");
    }

    static void AddList(Kit kit, Component panel)
    {
        var card = kit.Card(panel, Place.At(21, 387, 534, 198));
        kit.TabStrip(panel, Place.At(30, 331), 516, Shelves, 1);
        kit.Row(card, "ink", "すみれインク", "SPを 40 回復", "350", Place.Strip(14, 78, 12, 12));
        // The rows are 78 high and start at 14 and 100, which leaves 8 between them. The second
        // has its frame for the chosen row switched on, so both looks stand side by side.
        var chosen = kit.Row(card, "noodle_bread", "焼きそばパン", "HPを 120 回復", "1,200", Place.Strip(100, 78, 12, 12));
        chosen.Chosen.Object.Active = true;
    }

    static void AddValues(Kit kit, GalleryPanel panel)
    {
        kit.Toggle(panel, Place.At(24, 612), true);
        kit.Toggle(panel, Place.At(128, 612));
        kit.Slider(panel, Place.At(256, 606)).Value = 0.62f;

        // The number is written by hand and has to fit the bar: 696 is 0.58 of 1200. The skill
        // gauge below goes the same way, 40 being 0.4 of 100, with nothing lost.
        var health = kit.Gauge(panel, "HP", "leaf", Place.At(24, 681, 256, 28));
        (health.Fill.FillAmount, health.Lost.FillAmount, health.Number!.Text) = (0.58f, 0.72f, "696");
        var skill = kit.Gauge(panel, "SP", "sky", Place.At(304, 681, 248, 28));
        (skill.Fill.FillAmount, skill.Lost.FillAmount, skill.Number!.Text) = (0.4f, 0, "40");

        // The limit of 10 letters appears again in the text of the counter and in CountLetters;
        // change all three together.
        var field = kit.TextField(panel, "名前を入力", Place.At(24, 733, 350, 58), 10);
        panel.Counter = kit.Text(field, "3/10", Lettering.Second, Place.Right(16).Sized(60, 30), TextAlignment.MiddleRight);
        // The text is set before OnChanged is bound, so the counter has to start at 3/10 by
        // itself, which is the length of this name. From then on each change writes it anew, and
        // taps on the buttons overwrite it with their own count.
        field.Text = "ひなた";
        field.OnChanged.Bind(panel.CountLetters);
        kit.Money(panel, "coin", "12,480", Place.At(396, 740));
    }

    static void AddItems(Kit kit, Component panel)
    {
        // Each item carries another mix of marks: stars with the sign for new, stars alone, an
        // amount with a badge, the frame of the chosen one, and a smaller item on the ground that
        // is off. Marks hang on Root, so they move with their item.
        var sword = kit.Item(panel, "sword", Place.Around(69, 867), "fire");
        kit.Stars(sword.Root, 4);
        kit.New(sword.Root, Place.TopRight(9, 3).Centred());
        kit.Stars(kit.Item(panel, "paper_helmet", Place.Around(181, 867), "wood").Root, 2);
        var paint = kit.Item(panel, "paint", Place.Around(293, 867));
        kit.Count(paint, "×12");
        kit.Badge(paint.Root, "3", Place.TopRight(2, 3).Centred());
        var recipe = kit.Item(panel, "recipe", Place.Around(405, 867), "water");
        recipe.Chosen.Object.Active = true;
        kit.Stars(recipe.Root, 5);
        kit.Count(kit.Item(panel, "milk", Place.Around(511, 867), "off", 84), "×3");
    }
}
