/*
 * Builds the dialog panel: a backdrop, and over it a window whose parts are handed to a
 * DialogControl. Dialog makes the control and the window first; then the Add methods fill the
 * window and store in the control the texts, areas, buttons, colours and measures it works with.
 * The window stacks its rows in a column and takes its height from them, so the order of the Add
 * calls is the order from top to bottom. The paper alone stays out of that column.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The window of all questions. It grows with its message.</summary>
public static class DialogScreen
{
    const float Width = 496;
    /// <summary>
    /// The step of the printed rules. The paddings around the message derive from it, so a new
    /// value must also suit the line height of Lettering.Dialog, or the text leaves its rules.
    /// </summary>
    const float Line = 42;
    const float ButtonHeight = 76;
    const float Padding = 26;

    /// <summary>Of the ruled paper above and below a message.</summary>
    const float Above = Line + 8;
    const float Below = Line - 4;

    /// <summary>That much of a message is seen at once.</summary>
    const int Lines = 14;

    public static PanelDialog Dialog(Kit kit)
    {
        var panel = kit.Screen<PanelDialog>("PanelDialog");
        panel.Depth = PanelDepths.Dialog;
        var dialog = panel.OriginalDialog = kit.Make<DialogControl>(panel, "dialog", Place.Fill());
        dialog.BackGround = kit.Make<RawImage>(dialog, "backdrop", Place.Fill());
        dialog.Body = kit.Box(dialog, "body", Place.Fill());

        var window = kit.Box(dialog.Body, "window", Place.Middle().Sized(Width, 300));
        // Above cancels out here: the column's 49 and the message's own 50 put the first line of
        // text 99 below the window's top, which is 57 plus one empty line, whatever Above is.
        var column = window.Add<ColumnLayout>();
        (column.PaddingLeft, column.PaddingTop, column.PaddingRight, column.PaddingBottom) = (Padding, 57 + Line - Above, Padding, 30);
        (column.Spacing, column.FillsWidth) = (14, true);
        // Replaces the height of 300 given above by what the rows need.
        window.Add<SizeFitter>().Height = FitKind.Preferred;
        AddPaper(kit, window, dialog);

        AddMessage(kit, window, dialog);
        AddGold(kit, window, dialog);
        AddInfo(kit, window, dialog);
        AddButtons(kit, kit.Box(window, "buttons", Place.Strip(0, ButtonHeight)), dialog);
        return panel;
    }

    static void AddPaper(Kit kit, Component window, DialogControl dialog)
    {
        var paper = kit.Box(window, "paper", Place.Fill());
        // Keeps the column from treating the paper as a row, so that it can fill the window behind
        // the others.
        paper.Add<LayoutElement>().Ignored = true;
        kit.Guest(paper, Place.TopRight(100, 1));
        kit.Picture(paper, "ui/dialog", Place.Fill()).HitTest = true;

        var title = kit.Box(paper, "title", Place.Around(150, 4).Sized(0, 0));
        (dialog.Title, dialog.TitleText) = (title.Object, kit.Tape(title, "", Place.Middle()));
    }

    /// <summary>It stands between the rules, with an empty line above and below. The bar of a long one lies in the window's margin.</summary>
    static void AddMessage(Kit kit, Component window, DialogControl dialog)
    {
        var view = dialog.MessageView = kit.Column(window, Place.Strip(0, 3 * Line));
        // 50 + 14 * 42 + 38 = 676.
        dialog.MessageViewHeight = Above + Lines * Line + Below;
        Place.Fill().Apply(view.Viewport!, default);
        view.VerticalBar!.RectTransform.AnchoredPosition += new Vector2(Padding - 8, 0);

        var column = view.Content!.Get<ColumnLayout>()!;
        (column.PaddingTop, column.PaddingBottom) = (Above, Below);
        // Above and Below add up to two lines and 4, so n lines of text make the content (n + 2) *
        // 42 + 4 high and the rules come out even at its foot. The clip cuts off the rules that a
        // short message doesn't reach; the 42 of them serve up to about 40 lines of text.
        var rules = kit.Box(view.Content!, "rules", Place.Fill(2, 0, 2, 2)).Add<ClipRect>();
        rules.Add<LayoutElement>().Ignored = true;
        for (var line = 0; line < 3 * Lines; line++)
            kit.Picture(rules, "ui/rule", Place.Strip(2 + line * Line, 2));

        dialog.Message = kit.Paragraph(view.Content!, "", Lettering.Dialog, Place.Strip(0, Line), TextAlignment.UpperCentre);
        dialog.Message.Add<SizeFitter>().Height = FitKind.Preferred;
        dialog.MessageWidth = Width - 2 * Padding;
    }

    static void AddGold(Kit kit, Component window, DialogControl dialog)
    {
        var row = kit.Box(window, "gold", Place.Strip(0, 60));
        dialog.HaveGoldArea = row.Object;
        kit.Text(row, "所持ジェム", Lettering.Body, Place.Left(30).Sized(170, 40), TextAlignment.MiddleLeft);
        dialog.HaveGoldText = kit.Money(row, "gem", "0", Place.Right(30).Sized(190, 44));
        (dialog.GoldColour, dialog.ShortageColour) = (Palette.White.ToColor(), Palette.Coral.Light.ToColor());
    }

    static void AddInfo(Kit kit, Component window, DialogControl dialog)
    {
        var row = kit.Box(window, "info", Place.Strip(0, 64));
        dialog.InfoButton = row.Object;
        dialog.InfoButtonName = kit.SmallButton(row, "お知らせを見る", Place.Middle().Sized(300, 52), dialog.OnClickInfoButton).ButtonText!;
    }

    static void AddButtons(Kit kit, Component row, DialogControl dialog)
    {
        // The left and right buttons take 428 of the 444 between the paddings. Those in the middle
        // are 230 wide and overlap both, so a dialog has room either for the pair or for one in
        // the middle. Whichever is shown, the answer ends in ClickNO or ClickYES.
        dialog.LeftButton = kit.Button(row, "いいえ", Place.Left(0).Sized(214, ButtonHeight), dialog.ClickNO, ButtonKind.Cancel).Object;
        dialog.RightButton = kit.Button(row, "はい", Place.Right(0).Sized(214, ButtonHeight), dialog.ClickYES, ButtonKind.Main).Object;
        dialog.CenterGreenButton = kit.Button(row, "OK", Place.Middle().Sized(230, ButtonHeight), dialog.ClickYES, ButtonKind.Main).Object;
        dialog.CenterRedButton = kit.Button(row, "とじる", Place.Middle().Sized(230, ButtonHeight), dialog.ClickNO, ButtonKind.Cancel).Object;
    }
}
