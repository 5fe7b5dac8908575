/*
 * Feeds touches from an InputDetectManager to a Dabpad and tells in a label what was understood.
 * OnCreated links pad, detectors and this controller, then OnFrame polls the touches, which come
 * back through the ITouchController methods.
 */
using System.Numerics;
using Dravik;
using Engine;
using Yarv;

namespace Viewer;

/// <summary>Leads the pad as the field does. Strokes up jump, long ones run.</summary>
sealed class PadPanel : Component, ITouchController
{
    [Stored] public Dabpad Pad = null!;
    [Stored] public Label Told = null!;

    readonly InputDetectManager touches = new(new Locker());

    public bool IsFlipXInput => false;

    public bool IsOpenableSkillButton => false;

    public void OnDown()
    {
    }

    public void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton)
    {
        // The order decides: (0.5, 1) is longer than 1 but counts as a jump, since height is asked
        // first. (1.1, 0.2) runs and (0.5, 0.5), about 0.71 long, walks.
        var icon = delta.Y > 0.8f ? Dabpad.IconType.Jump
            : delta.Y < -0.8f ? Dabpad.IconType.Crouch
            : delta.Length() > 1 ? Dabpad.IconType.Run
            : Dabpad.IconType.Walk;
        Pad.SetIcon(icon, delta.X < 0);
        Told.Text = $"{icon}";
    }

    public void OnUpdateNone()
    {
    }

    public void OnUpReset()
    {
    }

    public void OnEndLongTouch()
    {
    }

    public void ResetEndUpdate()
    {
    }

    protected override void OnCreated()
    {
        touches.Dabpad = Pad;
        touches.SetupDetectors([], this);
        touches.SetTrackLength(1, 1.5f);
        touches.OnTap += () => Told.Text = "Tap";
        Pad.Init();
    }

    protected override void OnFrame() => touches.OnUpdate();
}
