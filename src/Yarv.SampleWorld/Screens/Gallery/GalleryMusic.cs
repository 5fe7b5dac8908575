/*
 * Builds the record player on the board at the gallery's foot, with the list of records that
 * belongs to it. Player makes the panel, the board and the card with its controls, then FillList
 * puts one row into the panel's list. Both draw their dancing bars with Bars. FillList reads the
 * panel's root and indicator, so Player has to set these first.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The gallery's record player, and the list of records behind it.</summary>
static class GalleryMusic
{
    /// <summary>
    /// Gives the list both its height and its offset from the board, so the two change together.
    /// </summary>
    const float ListHeight = 500;

    static readonly Tone[] BarTones = [Palette.Coral, Palette.Yuzu, Palette.Leaf, Palette.Sky];

    public static GallerySoundSelectPanel Player(Kit kit, Component app)
    {
        var player = kit.Make<GallerySoundSelectPanel>(app, "music", Place.Fill());
        player.BgImage = kit.Make<Image>(player, "shade", Place.Fill());
        player.BgImage.HitTest = false;
        player.BgButton = kit.Make<YarvButton>(player, "beside", Place.Fill());
        // A tap beside the board closes the player.
        player.BgButton.OnClick.Bind(player.OnClickClose);

        // GalleryScreen leaves this same height free below its wall; both are derived from
        // BoardTop.
        var board = kit.Box(player, "board", Place.Foot(1024 - GalleryPictures.BoardTop));
        player.PanelRoot = kit.Sheet(board, "ui/card", Place.Top(ListHeight + 12).On(new(0.5f, 0)).Sized(512, ListHeight));
        // The board takes hits itself, so a tap between its controls does not reach the closing
        // button behind it.
        kit.Picture(board, "gallery/board", Place.Fill()).HitTest = true;
        var card = kit.Card(board, Place.At(18, 20, 540, 174));
        kit.Tape(card, "おんがく", Place.Around(96, 2), "teal_short");
        kit.Picture(card, "gallery/record", Place.Around(88, 92));
        player.Number = kit.Text(card, "", Lettering.Second, Place.At(182, 26, 200, 26), TextAlignment.MiddleLeft);
        player.CurrentPlayingBgmTitle = kit.Text(card, "", Lettering.Heading with { Size = 28 }, Place.At(182, 54, 268, 40), TextAlignment.MiddleLeft);
        player.Indicator = kit.Make<GallerySoundIndicator>(card, "bars", Place.At(182, 102, 204, 46));
        // Twelve bars at a step of 17 end at 11 * 17 + 13 = 200, inside the indicator's 204.
        player.Indicator.Bars = Bars(kit, player.Indicator, 12, 17, 46);

        // Only the icon's transform is kept, so the arrow can turn without its button.
        player.Arrow = kit.RoundButton(card, "up", Place.TopRight(48, 40).Centred().Sized(48, 48), player.OnClickPopup, ButtonKind.Extra).ButtonIcon!.RectTransform;
        var play = kit.RoundButton(card, "play", Place.TopRight(48, 112).Centred().Sized(70, 70), player.OnClickBgmPlay, ButtonKind.Main);
        player.PlayIcon = play.ButtonIcon!;
        // Lies on the same button as the play sign, and both are left active here.
        player.StopIcon = kit.Sign(play.TargetTransform!, "pause", Place.Middle(0, -2.5f), 33, Palette.Ink);
        FillList(kit, player);
        return player;
    }

    static void FillList(Kit kit, GallerySoundSelectPanel player)
    {
        var list = kit.Column(player.PanelRoot, Place.Fill(16, 18, 6, 20), 6).Content!;
        var row = player.SoundSelectButton = kit.Make<GallerySoundSelectButton>(list, "record", Place.Strip(0, 68));
        // The column asks for a preferred height, so this repeats the strip's 68.
        row.Add<LayoutElement>().PreferredHeight = 68;
        var face = kit.Button(row, "paper", Place.Fill(3, 2, 3, 6), "ui/row", row.OnClick).TargetTransform!;
        row.Number = kit.Text(face, "", Lettering.Second, Place.Fill(18, 0, 380), TextAlignment.MiddleLeft);
        row.Caption = kit.Text(face, "", Lettering.Body, Place.Fill(92, 0, 80), TextAlignment.MiddleLeft);
        row.SoundIndicator = kit.Make<GalleryChildSoundIndicator>(face, "bars", Place.Right(20).Sized(44, 30));
        (row.SoundIndicator.Parent, row.SoundIndicator.Bars) = (player.Indicator, Bars(kit, row.SoundIndicator, 4, 11, 30));
    }

    /// <summary>They grow from their lower edge.</summary>
    static RectTransform[] Bars(Kit kit, Component parent, int count, float step, float height) => [.. Enumerable.Range(0, count).Select(i =>
    {
        var bar = kit.Picture(parent, "gallery/bar", Place.BottomLeft(i * step, 0).Sized(step - 4, height));
        // Integer division shares the tones out evenly: of 12 bars, 0 to 2 are coral and 3 to 5
        // yuzu; of 4 bars, each has its own tone.
        bar.Colour = BarTones[i * BarTones.Length / count].ToColor();
        return bar.RectTransform;
    })];
}
