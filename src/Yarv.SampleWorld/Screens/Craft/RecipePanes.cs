/*
 * Builds the panes that rise from the lower edge of the craft room: the details of a recipe, the
 * result of crafting with its plan slip, and the window for choosing who wears the thing. Detail
 * and Result each stack rows in a Column, whose height follows its contents, and both show the
 * item through Content and Body. Line makes a row of known height for such a column, and most
 * other helpers build on it. Detail, Result and Wearers leave their panes switched off, with
 * handlers bound and fields set. GrowthScreen uses Material, Money, Caption, Line and NarrowRow
 * too.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Sheets that come up from the lower edge of the craft room. They are as high as what they tell.</summary>
static class RecipePanes
{
    /// <summary>
    /// Less the margin on both sides this leaves 516 for the rows, a width that the fixed places
    /// below count on.
    /// </summary>
    const float Width = 556;
    const float Margin = 20;

    /// <summary>
    /// The pane fills the screen, but its RootTransform is the sheet inside it, so the sheet can be
    /// moved apart from the pane.
    /// </summary>
    public static RecipeDetail Detail(Kit kit, PanelCraftRecipeList panel)
    {
        var pane = kit.Make<RecipeDetail>(panel, "detail", Place.Fill());
        var column = Column(kit, pane);
        pane.RootTransform = column.RectTransform;
        pane.RecipeContent = Content(kit, column);
        Caption(kit, column, "材料");

        var materials = kit.Make<RowLayout>(column, "materials", Place.Strip(0, 150));
        (materials.Spacing, materials.Alignment) = (28, TextAlignment.MiddleCentre);
        // Without a preferred height the column, which sets the heights of its rows, would not
        // know the 150 this row needs.
        materials.Add<LayoutElement>().PreferredHeight = 150;
        (pane.MaterialRoot, pane.MaterialIconObject) = (materials.RectTransform, Material(kit, materials));
        (pane.NeedMoney, pane.PosMoney) = Money(kit, column);
        pane.CraftNumSetting = Number(kit, column);

        var buttons = Line(kit, column, 76);
        kit.Button(buttons, "もどる", Place.At(0, 0, 180, 70), panel.OnTouchCloseRecipeDetail, ButtonKind.Cancel);
        // The two buttons take 180 and 318 of the 516, which leaves 18 between them.
        pane.BottomButton = kit.Button(buttons, "つくる", Place.TopRight(0, 0).Sized(318, 70), panel.OnTouchMakeRecipe, ButtonKind.Main);
        pane.Object.Active = false;
        return pane;
    }

    /// <summary>
    /// The order of the children matters: light, thing, sheet, wearers, and last the skip area,
    /// which covers the whole pane and takes the taps while it is active.
    /// </summary>
    public static CraftResult Result(Kit kit, PanelCraftRecipeList panel)
    {
        var result = kit.Make<CraftResult>(panel, "result", Place.Fill());
        var light = result.CompleteEffect = kit.Box(result, "light", Place.Middle(), 500, 500);
        var rays = kit.Picture(light, "craft/rays", Place.Middle());
        // One full turn in 24 seconds. The slope at both ends is 360 / 24 = 15 degrees a second,
        // so the speed is even and the loop shows no jerk.
        rays.Add<ClipPlayer>().Clips = [new Clip("rays", 24, loops: true).Turn("", new Curve(new(0, 0, 15), new(24, 360, 15)))];
        kit.Picture(light, "craft/light", Place.Middle());
        result.ResultItemTransform = kit.Box(result, "thing", Place.Around(288, 300), 10, 10);
        result.ResultItemTransform.Add<MatchObjectsPosition>().Objects = [light];
        result.ResultImage = kit.Make<RawImage>(result.ResultItemTransform, "picture", Place.Middle(), 240, 240);
        // The picture lets touches through to what lies behind it.
        result.ResultImage.HitTest = false;

        var column = Column(kit, result);
        result.ResultContent = column.RectTransform;
        // The line is a mere 8 high and serves as a hook for the title. With the column's padding
        // of 18, a place 34 above the line puts the tape's centre 16 above the sheet's edge.
        kit.Tape(kit.Box(Line(kit, column, 8), "title", Place.Top(-34).Centred()), "できた！", Place.Middle(), "coral");
        result.RecipeContent = Content(kit, column);
        // The whole line is handed over, not just the button, so switching it off takes its row
        // out along with it.
        var give = result.EquipCharacterWindowButton = Line(kit, column, 74).Object;
        kit.Button(give.Transform, "だれかに持たせる", Place.Fill(0, 0, 0, 4), panel.OnTouchEquipChange, ButtonKind.Main);
        var ways = Line(kit, column, 70);
        // Here the button alone is handed over, because the other button in this line has to stay
        // when it is switched off.
        result.RemakeButton = kit.Button(ways, "もう一度つくる", Place.At(0, 0, 250, 66), panel.OnTouchRemake).Object;
        kit.Button(ways, "パーティ編成", Place.TopRight(0, 0).Sized(250, 66), panel.OnTouchPartyEdit);
        var back = Line(kit, column, 70);
        kit.Button(back, "レシピへ", Place.At(0, 0, 250, 66), panel.OnTouchBackList, ButtonKind.Cancel);
        kit.Button(back, "工作室へ", Place.TopRight(0, 0).Sized(250, 66), panel.OnTouchBackTop, ButtonKind.Cancel);

        result.EquipWindow = Wearers(kit, result);
        // The window gets the result sheet as its counterpart here, since Wearers is passed just
        // the pane as a parent.
        result.EquipWindow.OtherRoot = result.ResultContent;
        var skip = kit.Make<HitArea>(result, "skip", Place.Fill());
        result.SkipArea = skip.Add<TapArea>();
        result.SkipArea.OnTap.Bind(result.OnTap);
        // The plan hangs on the skip area, so it disappears together with it.
        result.Plan = Plan(kit, skip);
        result.Object.Active = false;
        return result;
    }

    /// <summary>A thing with its picture and name, and what it is worth in little room.</summary>
    public static RecipeContent Content(Kit kit, Component column)
    {
        var stack = kit.Stack(column, "thing", 10);
        var content = stack.Add<RecipeContent>();
        var head = Line(kit, stack, 98);
        content.Thumbnail = kit.ItemIcon(head, Place.At(0, 0));
        content.ItemName = kit.Text(head, "", Lettering.Heading, Place.Strip(4, 38, 112), TextAlignment.MiddleLeft);
        // In a line of 516 the stock ends at 302 and the upgrade button starts at 340, so the two
        // do not touch.
        var stock = kit.Box(head, "stock", Place.At(112, 50, 190, 36));
        content.ItemStockText = kit.Text(stock, "", Lettering.Second, Place.Fill(0, 0, 60), TextAlignment.MiddleLeft);
        content.ItemStockNum = kit.Text(stock, "", Lettering.Heading with { Size = 26 }, Place.Fill(126), TextAlignment.MiddleRight);
        content.UpgradeButton = kit.SmallButton(head, "育てかた", Place.TopRight(0, 48).Sized(176, 48), content.OnTouchUpgrade, sign: "leaf").Object;
        // Comes after the head in the stack, so what the item does is told below its name.
        content.Body = Body(kit, stack);
        return content;
    }

    /// <summary>A material that also tells when there is too little of it.</summary>
    /// <param name="nameOverhang">How far its name may go beyond it on either side.</param>
    public static MaterialIcon Material(Kit kit, Component row, float nameOverhang = 16)
    {
        var icon = kit.Material(row);
        // The note goes on the face of the icon's button. kit.Material must therefore return an
        // icon that carries a YarvButton with a target, or this fails on null.
        icon.NonMaterialImage = kit.Lack(icon.Get<YarvButton>()!.TargetTransform!, "不足", Place.Top(68).Sized(66, 26));
        // Negative insets make the name wider than the icon: 16 on either side adds 32, and the 5
        // that GrowthScreen passes adds 10 for its closer row.
        Place.Strip(126, 22, -nameOverhang, -nameOverhang).Apply(icon.ItemName.RectTransform, default);
        return icon;
    }

    /// <summary>What something costs, and what the player has.</summary>
    public static (Label Need, Label Owned) Money(Kit kit, Component column)
    {
        // Both sums start at "0"; the caller keeps the two returned labels and writes the real
        // amounts into them.
        var well = Line(kit, column, 54);
        kit.Picture(well, "ui/well", Place.Fill());
        return (Sum("必要", 14), Sum("所持", 262));

        // Places label, coin and number from one left edge. For x = 262 the label starts at 262,
        // the coin is centred on 326 and the number runs from 348 to 488, inside the 516 of the
        // line.
        Label Sum(string label, float x)
        {
            kit.Text(well, label, Lettering.Second, Place.At(x, 13, 44, 28), TextAlignment.MiddleLeft);
            kit.Icon(well, "coin", Place.Around(x + 64, 27), 30);
            return kit.Text(well, "0", Lettering.Price, Place.At(x + 86, 11, 140, 32), TextAlignment.MiddleLeft);
        }
    }

    public static void Caption(Kit kit, Component column, string text) => kit.Caption(Line(kit, column, 24), text, Place.Fill());

    /// <summary>
    /// The height is given twice: to the box itself and, as a preferred height, to the layout of
    /// the column above, which would otherwise not know it.
    /// </summary>
    public static RectTransform Line(Kit kit, Component column, float height)
    {
        var line = kit.Box(column, "line", Place.Strip(0, height));
        line.Add<LayoutElement>().PreferredHeight = height;
        return line;
    }

    /// <summary>A skill in a third of the width.</summary>
    public static ItemDetailParameter NarrowRow(Kit kit, Component parent)
    {
        // Takes the usual detail row and tightens it to fit three side by side: smaller letters, a
        // narrower icon and less space around them.
        var row = kit.DetailRow(parent, canBeLocked: true);
        (row.LabelText.Size, row.ValueText.Size) = (18, 18);
        row.Icon.Get<LayoutElement>()!.PreferredWidth = 24;
        foreach (var text in new[] { row.LabelText, row.ValueText })
        {
            // Label and value each sit in a row layout of their own. A text whose parent has none
            // would fail here on null.
            var line = text.Transform.Parent!.Get<RowLayout>()!;
            line.Spacing = 4;
            Place.Fill(7, 0, 7).Apply(line.RectTransform, default);
        }

        return row;
    }

    static ColumnLayout Column(Kit kit, Component pane)
    {
        // The 400 is a mere starting height; the fitter below replaces it with the height of the
        // rows and padding.
        var column = kit.Make<ColumnLayout>(pane, "sheet", Place.Bottom(0).Sized(Width, 400));
        (column.FillsWidth, column.SetsHeight, column.Spacing) = (true, true, 10);
        (column.PaddingLeft, column.PaddingRight, column.PaddingTop, column.PaddingBottom) = (Margin, Margin, 18, 22);
        column.Add<SizeFitter>().Height = FitKind.Preferred;
        // The paper is a child of the column but ignored by its layout, or it would be counted as
        // a row. It reaches 20 below the sheet, so its lower rim stays out of sight, and it takes
        // touches so that they do not fall through.
        var paper = kit.Picture(column, "ui/card", Place.Fill(0, 0, 0, -20));
        (paper.HitTest, paper.Add<LayoutElement>().Ignored) = (true, true);
        return column;
    }

    /// <summary>
    /// Makes a part for each kind of thing: equipment values and skills, slayer bonus, food effect
    /// and description. They stack in one column, so those that do not suit the item have to be
    /// switched off.
    /// </summary>
    static ItemDetailBody Body(Kit kit, Component column)
    {
        const float width = Width - 2 * Margin;
        var body = kit.Stack(column, "what it does").Add<ItemDetailBody>();
        var worth = body.EquipmentParameters = Line(kit, body, Details.RowHeight).Add<ItemDetailEquipmentParameters>();
        (worth.StrengthUI, worth.ElementUI) = (kit.DetailRow(worth, hasMaximum: true), kit.DetailRow(worth, hasMaximum: true));
        // The sprites follow the order of ItemIcons.Elements, so an index into one fits the other.
        worth.ElementIconSprites = kit.All("icon/", ItemIcons.Elements.Select(static element => element + "_small"));
        Put(worth.StrengthUI, 0, 2);
        Put(worth.ElementUI, 1, 2);
        var skills = body.EquipmentSkills = Line(kit, body, Details.RowHeight).Add<ItemDetailEquipmentSkills>();
        skills.LabelText = kit.Text(skills, "", Lettering.Note, Place.At(0, 0));
        // Switched off, as the rows fill the line without it.
        skills.LabelText.Object.Active = false;
        skills.Skills = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var row = NarrowRow(kit, skills);
            Put(row, i, 3);
            return row;
        })];
        body.EquipmentSlayerAttacks = kit.EventBonus(body);
        body.FoodEffect = kit.FoodEffect(body);
        body.MatItemDesc = kit.Description(body);
        return body;

        // Shares the 516 among the rows with 8 between them. For two the step is 524 / 2 = 262 and
        // the width 254; for three about 174.7 and 166.7. Either way the last row ends at 516,
        // because the extra 8 makes up for the gap it does not need.
        static void Put(Component row, int place, int of) => Place.At(place * (width + 8) / of, 0, (width + 8) / of - 8, Details.RowHeight).Apply((RectTransform)row.Transform, default);
    }

    static PanelCraftNumSetting Number(Kit kit, Component column)
    {
        var setting = Line(kit, column, 60).Add<PanelCraftNumSetting>();
        var content = kit.Box(setting, "number", Place.Fill());
        // The controls and the sentence made at the end fill the same line, so one can be shown in
        // place of the other.
        setting.ContentRoot = content.Object;
        setting.MinusButton = kit.RoundButton(content, "minus", Place.Left(0), setting.DecreaseNumAction, ButtonKind.Normal);
        setting.Slider = kit.Slider(content, Place.Left(86));
        setting.Slider.Transform.LocalScale = new Vector3(0.9f);        // or its bead would touch what stands beside it
        // The slider counts pieces to craft, so it stops at whole numbers.
        setting.Slider.WholeNumbers = true;
        // Slider and both round buttons report to the same component, which holds the label and
        // can keep them in step.
        setting.Slider.OnChanged.Bind(setting.ChangeNumAction);
        kit.Picture(content, "ui/field", Place.Right(72).Sized(82, 54));
        setting.AmountText = kit.Text(content, "1", Lettering.Heading, Place.Right(74).Sized(78, 50));
        setting.PlusButton = kit.RoundButton(content, "plus", Place.Right(0), setting.IncreaseNumAction, ButtonKind.Normal);
        setting.MinusButton.IsKey = setting.PlusButton.IsKey = true;
        setting.NonCraftedText = kit.Paragraph(
            setting, "条件が満たされていないため\n作成できません", Lettering.Second with { Colour = Palette.Coral.Shade, Weight = 0.045f }, Place.Fill(), TextAlignment.MiddleCentre).Object;
        return setting;
    }

    /// <summary>A slip at the lower edge.</summary>
    static CraftPlan Plan(Kit kit, Component parent)
    {
        // The slip is 476 wide, and the margins leave 436 for its rows.
        var plan = kit.Card(parent, Place.Bottom(24).Sized(Width - 80, 180)).Add<CraftPlan>();
        plan.ItemName = kit.Text(plan, "", Lettering.Heading, Place.Strip(14, 36, Margin, Margin));
        var takes = plan.Information = kit.Make<CraftInformation>(plan, "takes", Place.Strip(62, 40, Margin, Margin));
        kit.Icon(takes, "coin", Place.Around(18, 20), 30);
        takes.MoneyText = kit.Text(takes, "", Lettering.Price, Place.At(40, 4, 100, 32), TextAlignment.MiddleLeft);
        kit.Sign(takes, "clock", Place.Around(164, 20), 28, Palette.Ink);
        takes.TimeText = kit.Text(takes, "", Lettering.Body, Place.At(186, 4, 110, 32), TextAlignment.MiddleLeft);
        // Gold and empty stars lie in the same four places, so showing one or the other at an
        // index gives the rating.
        takes.GoodPredictionImages = [.. Stars("gold")];
        takes.BadPredictionImages = [.. Stars("none")];

        var states = kit.Box(plan, "worth", Place.Strip(114, 44, Margin, Margin));
        plan.States = states.Object;
        plan.Attack = Value<CraftStateParam>(0, "攻撃");
        plan.Defence = Value<CraftStateParam>(1, "防御");
        plan.Element = Value<AttributeCraftStateParam>(2, "");
        // The icons share one place, so one at a time can be seen. They hang on plan.Element,
        // which must be set before this line, and follow the order of ItemIcons.Elements.
        plan.Element.ElementNames = [.. ItemIcons.Elements.Select(element => kit.Icon(plan.Element, element, Place.Left(12), 28).Object)];
        return plan;

        // Stars are placed from the right edge, 30 apart, so the first made is the rightmost.
        // Reverse turns the list to run from left to right: index 0 is 90 from the edge and index
        // 3 at it.
        System.Collections.Generic.IEnumerable<SceneObject> Stars(string look) =>
            Enumerable.Range(0, 4).Select(i => kit.Picture(takes, $"ui/star_{look}", Place.Right(i * 30)).Object).Reverse();

        // Three values of 142 in steps of 147 fill the slip's 436 exactly, the last from 294 on.
        // The type parameter lets the element use its own component with the same look.
        T Value<T>(int place, string name) where T : CraftStateParam, new()
        {
            var value = kit.Make<T>(states, "value", Place.At(place * 147, 0, 142, 44));
            value.ActiveParamImage = Look("ui/slate", Palette.White, name);
            // The active look of the element has no word, as an icon stands there; the inactive
            // one has no icon and needs the word instead.
            value.NonActiveParamImage = Look("ui/well", Palette.Ink.Light, name == "" ? "属性" : name);
            value.ParamText = kit.Text(value, "", Lettering.Price, Place.Fill(60, 0, 12), TextAlignment.MiddleRight);
            return value;

            // The label hangs on its paper, so switching the returned object changes both at once.
            SceneObject Look(string paper, SkiaSharp.SKColor letters, string label)
            {
                var look = kit.Picture(value, paper, Place.Fill());
                kit.Text(look, label, Lettering.Second with { Colour = letters }, Place.Fill(12, 0, 60), TextAlignment.MiddleLeft);
                return look.Object;
            }
        }
    }

    static EquipCharacterWindow Wearers(Kit kit, Component result)
    {
        var window = kit.Make<EquipCharacterWindow>(result, "wearers", Place.Fill());
        // Raised above the sorting order of the characters, which would otherwise stand in front
        // of the window.
        window.Above(PanelSceneBase.CharacterSortingOrder + 10);
        // Covers the screen, so touches beside the card do not reach the result pane behind it.
        window.Add<HitArea>();
        var card = window.Window = kit.Card(window, Place.Bottom(-20).Sized(Width, 470));
        kit.Tape(card, "だれに持たせる？", Place.Top(0).Centred(), "teal");
        // Two rows of four give eight faces a page: 2 × 132 is the strip's 264, and 4 × 124 = 496
        // fits into its 516.
        window.CharacterGrid = kit.PagingGrid(card, Place.Strip(48, 264, 20, 20), new(124, 132), 2, 4);
        // The one face built here becomes the template for the grid. It is smaller than the cell
        // by 8 and 6, which leaves gaps between neighbours.
        var face = window.EquipCharacterContent = kit.Make<CharacterIconButton>(card, "face", Place.Middle(), 116, 126);
        var button = face.Add<YarvButton>();
        button.ResouceSoundName = Buttons.Click;
        // The button is added by hand, so it has no face of its own and gets this box as its
        // target.
        button.TargetTransform = kit.Box(face, "look", Place.Fill());
        button.OnClick.Bind(face.OnClick);
        kit.AddFace(face, Place.Middle(0, -12));
        face.NameText = kit.Text(face, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(102, 22));
        face.AsTemplate();
        var limit = window.GenderLimitIcon = kit.Make<GenderLimitIcon>(card, "limit", Place.TopRight(40, 24).Centred(), 40, 40);
        (limit.MaleImage, limit.FemaleImage) = (kit.Picture(limit, "ui/gender_male", Place.Middle()).Object, kit.Picture(limit, "ui/gender_female", Place.Middle()).Object);
        window.PagePrev = kit.RoundButton(card, "back", Place.BottomLeft(20, 112), window.OnClickPrevPage, ButtonKind.Normal).Object;
        window.PageNext = kit.RoundButton(card, "next", Place.BottomRight(20, 112), window.OnClickNextPage, ButtonKind.Normal).Object;
        window.PageNum = kit.Text(card, "", Lettering.Body, Place.Bottom(126).Sized(100, 30));
        // Lies across the middle of the grid's place, to be read when the grid has no faces.
        window.EquipNonCharacterText = kit.Text(card, "持てる人が いません", Lettering.Body, Place.Strip(160, 34)).Object;
        kit.Button(card, "とじる", Place.Bottom(40).Sized(240, 66), window.Close, ButtonKind.Cancel);

        // A second layer over the card, with its own shade. It stays one object, so the window can
        // go from choosing a person to comparing and back by switching it.
        var comparison = kit.Box(window, "comparison", Place.Fill());
        window.EquipContentRoot = comparison.Object;
        kit.Shade(comparison, 0.65f);
        // The two sides are 262 wide and mirror each other on a screen of 576: 16 to 278 and 298
        // to 560, with 20 between them.
        window.CurrentEquipContent = ComparisonScreen.Content(kit, comparison, "いま", "violet_short", Place.At(16, 112, 262, 492));
        window.NextEquipContent = ComparisonScreen.Content(kit, comparison, "つぎ", "yuzu_short", Place.At(298, 112, 262, 492));
        // Calls the same Close as the card's button, so that method has to serve both layers.
        kit.Button(comparison, "やめる", Place.At(16, 640, 200, 74), window.Close, ButtonKind.Cancel);
        kit.Button(comparison, "装備する", Place.At(232, 640, 328, 74), window.OnTouchEditCharacter, ButtonKind.Main);
        window.Object.Active = false;
        return window;
    }
}
