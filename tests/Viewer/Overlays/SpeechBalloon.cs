/*
 * Moves a speech balloon up from its resting place by an offset that others ask for, a part of the
 * way each frame.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Viewer;

/// <summary>A balloon that glides to where it hides nobody.</summary>
sealed class SpeechBalloon : Component, IEventMessageBalloon
{
    [Stored] public Label Words = null!;

    Vector2 place;

    public float OffsetHeight { get; private set; }

    public float UpdateOffsetHeightValue { get; set; }

    public bool IsClosedAnimation => false;

    public RectTransform MyRectTransform => (RectTransform)Transform;

    public RectTransform BgTransform => MyRectTransform;

    protected override void OnFirstFrame() => place = MyRectTransform.AnchoredPosition;

    protected override void OnFrame()
    {
        // A tenth of the way per frame: asked for 90, it goes to 9, then 17.1. The wish is then
        // cleared, so without a new one each frame the balloon glides back.
        OffsetHeight = float.Lerp(OffsetHeight, UpdateOffsetHeightValue, 0.1f);
        UpdateOffsetHeightValue = 0;
        MyRectTransform.AnchoredPosition = place + new Vector2(0, OffsetHeight);
    }
}
