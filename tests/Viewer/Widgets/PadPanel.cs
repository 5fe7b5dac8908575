using System.Numerics;
using Yarv;

namespace Viewer;

/// <summary>Names what a stroke asks for. Strokes up jump, long ones run. Each tap lets the strip pulse, or leaves it at rest.</summary>
sealed class PadPanel : FingerPanel
{
    [Stored] public Label Told = null!;

    bool beats;

    public override void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton)
    {
        var icon = delta.Y > 0.8f ? Dabpad.IconType.Jump
            : delta.Y < -0.8f ? Dabpad.IconType.Crouch
            : delta.Length() > 1 ? Dabpad.IconType.Run
            : Dabpad.IconType.Walk;
        Pad.SetIcon(icon, delta.X < 0);
        Told.Text = $"{icon}";
    }

    protected override void OnTap()
    {
        beats = !beats;
        Pad.LineDabpad.SetupBeat(beats);
        Told.Text = beats ? "Tap ♪" : "Tap";
    }
}
