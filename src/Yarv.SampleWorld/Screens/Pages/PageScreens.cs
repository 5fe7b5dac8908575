/*
 * Builds the window for web pages, the help dialog and the single pages of help. WebPage makes its
 * panel as large as the page alone and hangs the frame around it. Help leaves an empty column as
 * PageContentParent, and HelpPage makes a page with room for heading, picture, film and texts,
 * whose height follows from its contents.
 */
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Windows that explain: web pages and help.</summary>
public static class PageScreens
{
    const int PageDepth = 88;
    const int HelpDepth = 80;
    const float Margin = 24;

    public static PanelWebPage WebPage(Kit kit)
    {
        var panel = kit.Screen<PanelWebPage>("PanelWebPage");
        panel.Depth = PageDepth;
        panel.BringToFront();

        // The page fills the panel, and what frames it reaches beyond.
        const float above = 44;
        // The footer of 116 and 38 more, so 154 at the bottom. Of a canvas of 576 by 1024 this
        // leaves 480 by 826 for the page.
        const float below = PagePictures.FooterHeight + 38;
        var rect = (RectTransform)panel.Transform;
        (rect.AnchorMin, rect.AnchorMax) = (new(Margin * 2 / 576, below / 1024), new(1 - Margin * 2 / 576, 1 - above / 1024));
        // With no size of its own the panel spans exactly what its anchors enclose.
        rect.SizeDelta = default;
        // Negative margins carry the frame from the page back out to the edges of the canvas.
        var frame = kit.Box(panel, "frame", Place.Fill(-Margin * 2, -above, -Margin * 2, -below));

        kit.Ground(frame);
        kit.Card(frame, Place.Fill(Margin, 20, Margin, PagePictures.FooterHeight + 14));
        panel.FooterImage = kit.Picture(frame, "page/footer_help", Place.Bottom(0));
        // Index 0 is for news and 1 for help, and the footer above starts with the one for help.
        panel.FooterSprits = [kit.Sprites["page/footer_news"], kit.Sprites["page/footer_help"]];
        kit.Button(frame, "とじる", Place.Bottom(9).Sized(230, 70), panel.OnClickClose, ButtonKind.Cancel);
        panel.ErrorMessageText = kit.Paragraph(panel, "", Lettering.Body, Place.Fill(), TextAlignment.MiddleCentre);
        panel.ErrorMessageText.Object.Active = false;
        return panel;
    }

    public static HelpDialog Help(Kit kit)
    {
        var panel = kit.Screen<HelpDialog>("PanelHelpDialog");
        panel.Depth = HelpDepth;
        panel.BringToFront();
        panel.BgMask = kit.Shade(panel);
        panel.DialogRoot = kit.Box(panel, "dialog", Place.Middle().Sized(528, 700));
        kit.Guest(panel.DialogRoot, Place.Top(-1).Centred().Moved(160, 0));
        var window = kit.Sheet(panel.DialogRoot, "ui/dialog", Place.Fill());
        kit.Tape(window, "ヘルプ", Place.Around(150, 4));
        // The content of the column, and not the column itself, is what pages are to be hung into.
        panel.PageContentParent = kit.Column(window, Place.Fill(32, 56, 20, 136), 28).Content!;
        panel.CloseButton = kit.Button(window, "わかった！", Place.Bottom(30).Sized(240, 76), panel.OnClickCloseButton, ButtonKind.Main);
        return panel;
    }

    /// <summary>One page of the help dialog, as high as what it shows.</summary>
    public static HelpPageContent HelpPage(Kit kit)
    {
        var page = kit.Screen<HelpPageContent>("HelpInformation");
        var column = page.Add<ColumnLayout>();
        (column.Spacing, column.FillsWidth, column.SetsHeight) = (12, true, true);
        page.Add<SizeFitter>().Height = FitKind.Preferred;
        page.SubTitle = kit.Paragraph(page, "", Lettering.Heading with { Colour = Palette.Teal.Shade }, Place.Strip(0, 40));
        page.TextureObject = kit.Make<RawImage>(page, "picture", Place.Strip(0, 280));
        // The column sets heights by what its children prefer, so the height of the strip has to
        // be stated once more here. The film needs the same.
        page.TextureObject.Add<LayoutElement>().PreferredHeight = 280;
        page.MovieObject = Film(kit, page);
        page.TextObject = kit.Paragraph(page, "", Lettering.Body, Place.Strip(0, 40));
        page.SubHelpTextObject = kit.Paragraph(page, "", Lettering.Second, Place.Strip(0, 40), TextAlignment.UpperCentre);
        return page;
    }

    /// <summary>The middle of a film, again and again. It is silent, as the music goes on.</summary>
    static Movie Film(Kit kit, HelpPageContent page)
    {
        const float height = 280;
        var screen = kit.Make<RawImage>(page, "film", Place.Strip(0, height));
        screen.Add<LayoutElement>().PreferredHeight = height;
        // Takes the full width and 0.34 of the height around the centre, from 0.33 to 0.67, which
        // cuts off the top and bottom of the film.
        screen.Uv = Rect.Around(new Vector2(0.5f), new Vector2(1, 0.34f));
        var film = screen.Add<Movie>();
        (film.Loops, film.Volume) = (true, 0);
        return film;
    }
}
