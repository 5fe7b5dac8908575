/*
 * Shows the touch state, the length of the stroke and a numbered log of taps, flicks and slow
 * strokes. Flicks come in through the detectors and taps through OnTap, while OnFrame watches for
 * a move that ends without either. All of them pass through Report, which writes the log.
 */
using System.Numerics;
using Yarv;

namespace Viewer;

/// <summary>Writes down what the touch detection makes of the finger, the latest on top.</summary>
sealed class StrokePanel : FingerPanel
{
    [Stored] public Label State = null!;
    [Stored] public Label Stroke = null!;
    [Stored] public Label[] Reports = [];

    int count;

    protected override InputDetectorStretchAngle[] Detectors => [Flick("上", 45, 90), Flick("下", -90, -45), Flick("横", -45, 45)];

    public override void OnDown() => Stroke.Text = "0.0 cm";

    public override void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton) => Stroke.Text = $"{delta.Length():0.0} cm";

    protected override void OnTap() => Report("タップ");

    protected override void OnFrame()
    {
        // Read before the base call, which may change the state; otherwise the step from Move to
        // None couldn't be seen.
        var former = Touches.State;
        base.OnFrame();
        if (Touches.State == former)
            return;
        State.Text = $"{Touches.State}";
        if (Touches.State == InputState.None && former == InputState.Move)
            Report($"ゆっくり {Stroke.Text}");
    }

    InputDetectorStretchAngle Flick(string direction, float from, float to) => new(0, 0, from, to, InputState.Flick, false, stroke =>
    {
        // One detector serves both sides, so the sign of X decides: -2 gives 左, 2 gives 右.
        Report($"フリック {(direction != "横" ? direction : stroke.X < 0 ? "左" : "右")} {stroke.Length():0.0} cm");
        return true;
    });

    void Report(string what)
    {
        // Runs from the bottom up, so that each line is copied before it is overwritten. The
        // oldest one drops out.
        for (var i = Reports.Length - 1; i > 0; i--)
            Reports[i].Text = Reports[i - 1].Text;
        Reports[0].Text = $"{++count}.  {what}";
    }
}
