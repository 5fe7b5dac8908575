/*
 * Passes touches from an InputDetectManager to a derived panel, which decides what moves and taps
 * do. OnCreated ties pad, detectors and tap together once; OnFrame then drives the manager.
 */
using System.Numerics;
using Dravik;
using Yarv;

namespace Viewer;

/// <summary>Leads the pad by the finger, as the field does, but steers nobody.</summary>
abstract class FingerPanel : Component, ITouchController
{
    [Stored] public Dabpad Pad = null!;

    public bool IsFlipXInput => false;

    public bool IsOpenableSkillButton => false;

    protected InputDetectManager Touches { get; } = new(new Locker());

    /// <summary>
    /// Read once, in OnCreated, so an override must have its detectors ready by then.
    /// </summary>
    protected virtual InputDetectorStretchAngle[] Detectors => [];

    public virtual void OnDown()
    {
    }

    public abstract void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton);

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

    protected abstract void OnTap();

    protected override void OnCreated()
    {
        // Pad must have been set before this runs.
        Touches.Dabpad = Pad;
        Touches.SetupDetectors([Detectors], this);
        Touches.SetTrackLength(1, 1.5f);
        Touches.OnTap += OnTap;
        Pad.Init();
    }

    protected override void OnFrame() => Touches.OnUpdate();
}
