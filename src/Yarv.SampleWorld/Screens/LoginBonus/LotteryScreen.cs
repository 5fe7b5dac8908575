/*
 * Builds the panel of the login lottery: a drum that drops a ball, and a dialog that tells the
 * prize. Panel makes the screen and loads one ball and one emblem per rank, then calls Draw and
 * Result. Each of these returns the root of its half and puts its other parts into the panel's
 * fields on the way, so both need the panel to exist first. Texts start empty and the campaign
 * pictures start without a texture.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The drum of the fair, out of which the player's ball falls, and the paper that tells what it has won.</summary>
public static class LotteryScreen
{
    /// <summary>
    /// Centre of the drum in the 576 by 1024 box of Draw. Legs, crank and hole are reckoned from it
    /// and move along, but the tray at 770 and the ball at 742 have heights of their own.
    /// </summary>
    const float DrumY = 400;
    const float DrumScale = 0.8f;

    public static PanelLoginLottery Panel(Kit kit)
    {
        var panel = kit.Screen<PanelLoginLottery>("PanelLoginLottery");
        panel.Depth = PanelDepths.Greeting;
        panel.RenderBackGround = kit.BlurredScreen(panel);
        kit.Shade(panel, 0.35f);
        // Ranks count from 1 and arrays from 0, so the pictures of rank 1 lie at index 0 in both
        // arrays.
        var ranks = Enumerable.Range(1, LotteryPictures.Ranks).ToArray();
        panel.LotteryBalls = [.. ranks.Select(rank => kit.Sprites[$"lottery/ball_{rank}"])];
        panel.ResultImages = [.. ranks.Select(rank => kit.Sprites[$"lottery/rank_{rank}"])];
        panel.LotteryRoot = Draw(kit, panel);
        panel.DialogRoot = Result(kit, panel);
        return panel;
    }

    static LotteryDrum Draw(Kit kit, PanelLoginLottery panel)
    {
        var draw = kit.Make<LotteryDrum>(panel, "draw", Place.Middle().Sized(576, 1024));
        (draw.LotterySeDelay, draw.BallSeDelay) = (0.1f, 2.1f);
        panel.LotteryHeaderImage = Campaign(kit, draw, "header", 120);
        kit.Picture(draw, "fair/legs", Place.Around(288, DrumY + 145 * DrumScale), DrumScale);
        draw.Drum = kit.Picture(draw, "fair/drum", Place.Around(288, DrumY), DrumScale).RectTransform;
        draw.Crank = kit.Figure(draw, "fair/crank", Place.Around(288, DrumY)).RectTransform;
        kit.Picture(draw, "fair/tray", Place.Around(288, 770), 0.8f);
        // The offset is measured on the drum at full size and shrunk with it: 92 and 102 become
        // 73.6 and 81.6, which puts the hole at 361.6, 481.6.
        draw.Hole = kit.Box(draw, "hole", Place.Around(288 + 92 * DrumScale, DrumY + 102 * DrumScale));
        draw.LotteryBall = kit.Picture(draw, "lottery/ball_1", Place.Around(288, 742));
        var term = kit.Sheet(draw, "ui/money", Place.Top(880).Sized(500, 44));
        panel.LotteryTermText = kit.Text(term, "", Lettering.Note with { Colour = Palette.White }, Place.Fill(14, 0, 14));
        panel.LotteryFooterImage = Campaign(kit, draw, "footer", 970);
        return draw;
    }

    static RawImage Campaign(Kit kit, Component parent, string name, float y)
    {
        var picture = kit.Make<RawImage>(parent, name, Place.Around(288, y).Sized(420, 92));
        picture.HitTest = false;
        return picture;
    }

    static RectTransform Result(Kit kit, PanelLoginLottery panel)
    {
        var body = kit.Box(panel, "result", Place.Fill());
        // The height of 100 is provisional, as the SizeFitter below takes it from the column. The
        // figure and the paper are marked as ignored, or the column would line them up with the
        // texts instead of leaving them as a frame.
        var window = kit.Box(body, "window", Place.Middle().Sized(496, 100));
        kit.Figure(window, "fair/chiyo", Place.TopRight(120, 130)).Add<LayoutElement>().Ignored = true;
        var paper = kit.Sheet(window, "ui/dialog", Place.Fill());
        paper.Add<LayoutElement>().Ignored = true;
        panel.DialogTitle = kit.Text(window, "", Lettering.Heading, Place.Strip(0, 40));
        var column = window.Add<ColumnLayout>();
        (column.PaddingLeft, column.PaddingRight, column.PaddingTop, column.PaddingBottom) = (30, 30, 34, 34);
        (column.Spacing, column.FillsWidth) = (16, true);
        window.Add<SizeFitter>().Height = FitKind.Preferred;

        var won = kit.Box(window, "won", Place.Strip(0, 268));
        // Reward, rule and chance are handed over as separate objects, so that each can be
        // switched without the others.
        panel.ResultRewardRoot = won.Object;
        panel.ResultRankImage = kit.Picture(won, "lottery/rank_1", Place.Top(0));
        panel.ResultRewardText = kit.Paragraph(won, "", Lettering.Body, Place.Fill(0, 156), TextAlignment.UpperCentre);
        panel.SeparateLine = kit.Picture(window, "ui/rule", Place.Strip(0, 2)).Object;

        var chance = kit.Box(window, "chance", Place.Strip(0, 124));
        panel.GetChanceRoot = chance.Object;
        panel.DrawChanceMessage = kit.Paragraph(chance, "", Lettering.Body, Place.Strip(0, 84), TextAlignment.MiddleCentre);
        panel.DrawChanceTerm = kit.Text(chance, "", Lettering.Note, Place.Strip(92, 26));

        var foot = kit.Box(window, "foot", Place.Strip(0, 76));
        kit.Button(foot, "とじる", Place.Middle().Sized(230, 76), panel.OnClickClose, ButtonKind.Cancel);
        return body;
    }
}
