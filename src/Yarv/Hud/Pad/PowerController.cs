using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The pad's disc, from which strokes are measured. When the finger is far away, it follows. Places are stage pixels.
/// </summary>
[Needs(typeof(RectTransform))]
public sealed class PowerController : BehaviourBase
{
    /// <summary>Height of the screen, in pixels, for which the speeds are given.</summary>
    const float ReferenceHeight = 1920;

    const float TrackXSpeed = 200;

    /// <summary>Share of the space that a resting character keeps free below the disc.</summary>
    const float DownTrackRangeRatio = 0.5f;

    /// <summary>Share of the space by which the finger has to be off to the side before the disc follows it down.</summary>
    const float DirectlyDownRangeXRatio = 0.1f;

    const float TapEffectStart = 1.25f;

    /// <summary>Pixels a second, on a screen of 1920 in height.</summary>
    [Stored] public float TrackYSpeed = 300;

    [Stored] public LineDabpad LineDabpad;

    /// <summary>Turned to the finger, with the line below it.</summary>
    [Stored] public Transform RotateObj;

    /// <summary>All that is seen on the disc, together with it.</summary>
    [Stored] public AlphaGroup Marks;

    [Stored] public Label Text;
    [Stored] public Image IconImage;

    /// <summary>The disc, with the icon on it.</summary>
    [Stored] public RectTransform IconTransform;

    /// <summary>Answers a tap.</summary>
    [Stored] public Image TapAnimeObj;

    Vector2 toPos;
    Vector2 uiBasePos;
    Tween? iconTween;
    Tween? tapTween;

    public Vector2 BasePos { get; private set; }

    /// <summary>How far the disc stays behind the finger.</summary>
    public float TrackingSpaceLength { get; set; } = 50;

    public bool EnabledTracking { get; set; } = true;

    /// <summary>For its next move the disc follows to the sides only.</summary>
    public bool LockedTrackY { get; set; }

    /// <summary>A touch is being shown.</summary>
    public bool IsValid { get; private set; }

    /// <summary>Without one, the disc follows as if somebody ran over the ground.</summary>
    public IDabpadCharacter? Character { get; set; }

    public void StartController(Vector2 position, bool isVisible)
    {
        tapTween?.Complete();
        SetPositionDirectly(position);
        if (!isVisible)
            return;
        HideMarks();
        LineDabpad.FadeInAnim();
        IsValid = true;
    }

    public void MoveController(Vector2 position)
    {
        toPos = position;
        if (toPos == BasePos)
        {
            LineDabpad.TargetLength = 0;
            return;
        }

        if (TakeTracking())
            Track();
        LockedTrackY = false;
        var way = ToCanvas(toPos) - uiBasePos;
        if (way == default)
            return;
        LineDabpad.TargetLength = way.Length();
        RotateObj.LocalAngles = new Vector3(0, 0, Rotations.AngleOf(way));
    }

    public void EndController(bool isTap, bool isVisible)
    {
        if (!isVisible)
            return;
        IsValid = false;
        if (isTap)
            PlayTapAnime();
        else
            FadeOut();
    }

    public void SetPositionDirectly(Vector2 position)
    {
        MoveBasePosition(position);
        toPos = position;
    }

    public void SetText(string text) => Text.Text = text;

    /// <summary>Null hides the disc.</summary>
    public void SetIconSprite(Sprite? sprite, bool isFlipX, bool withFlash)
    {
        var hadIcon = IconImage.Sprite != null;
        IconImage.Sprite = sprite;
        IconTransform.Object.Active = sprite != null;
        if (sprite == null)
            return;
        IconImage.Transform.LocalScale = new Vector3(isFlipX ? -1 : 1, 1, 1);
        if (!hadIcon)
            ScaleIcon(1, 0.5, Ease.OutBack).From(Vector3.UnitZ);
        else if (withFlash)
            LineDabpad.Flash();
    }

    /// <summary>Shows disc and text as clearly as the line.</summary>
    public void UpdateColor() => Marks.Alpha = LineDabpad.Solidity;

    protected override void OnCreated()
    {
        HideMarks();
        TapAnimeObj.Enabled = false;
    }

    /// <summary>The next place on one axis: towards the finger, but never nearer than the space.</summary>
    internal static float CalcTrackingPos(float current, float to, float space, float step)
    {
        var way = to - current;
        return MathF.Abs(way) <= space ? current : current + MathF.Sign(way) * MathF.Min(step, MathF.Abs(way) - space);
    }

    /// <summary>Whether the disc may follow now. Somebody may have asked to leave it alone once.</summary>
    static bool TakeTracking()
    {
        var isInvalid = false;
        if (InputManager.IsValid && InputManager.I.Detector is { } detector)
            (isInvalid, detector.InvalidTrackTrigger) = (detector.InvalidTrackTrigger, false);
        return !isInvalid && (!GlobalDataManager.IsValid || GlobalDataManager.I.SettingManager.TrackJumpDabpad);
    }

    void Track()
    {
        if (!EnabledTracking)
            return;
        var isGround = Character?.IsGround ?? true;
        var seconds = (float)Clock.Delta * Screen.Height / ReferenceHeight;
        var (place, way) = (BasePos, toPos - BasePos);
        if (isGround)
            place.X = CalcTrackingPos(place.X, toPos.X, TrackingSpaceLength, TrackXSpeed * seconds);
        if (!LockedTrackY && (way.Y < 0 ? MathF.Abs(way.X) > TrackingSpaceLength * DirectlyDownRangeXRatio : !isGround))
        {
            var space = way.Y < 0 && Character is { IsResting: true } ? TrackingSpaceLength * DownTrackRangeRatio : 0;
            place.Y = CalcTrackingPos(place.Y, toPos.Y, space, TrackYSpeed * seconds);
        }

        if (place != BasePos)
            MoveBasePosition(place);
    }

    void MoveBasePosition(Vector2 position)
    {
        BasePos = position;
        uiBasePos = ToCanvas(position);
        Transform.LocalPosition = new Vector3(uiBasePos, 0);
    }

    /// <summary>In units of the canvas, from its middle.</summary>
    Vector2 ToCanvas(Vector2 position) => Get<Canvas>(Scope.Parents) is { } canvas ? canvas.Root.ToLocal(position) : position;

    void PlayTapAnime()
    {
        LineDabpad.Complete();
        LineDabpad.Object.Active = false;
        TapAnimeObj.Enabled = true;
        TapAnimeObj.Transform.LocalAngles = new Vector3(0, 0, Engine.Random.Float(-180, 180));
        ScaleIcon(0, 0.1, Ease.InBack);
        tapTween = TapAnimeObj.Transform.ScaleTo(1, 0.1).From(new Vector3(TapEffectStart)).OnComplete(() =>
        {
            TapAnimeObj.Enabled = false;
            LineDabpad.Object.Active = true;
            FadeOut();
        });
    }

    void FadeOut()
    {
        ScaleIcon(0, 0.1, Ease.InBack);
        LineDabpad.FadeOutAnim(HideMarks);
    }

    void HideMarks()
    {
        Text.Text = "";
        SetIconSprite(null, false, false);
    }

    Tween<Vector3> ScaleIcon(float scale, double seconds, Ease ease)
    {
        iconTween?.Kill();
        var tween = IconTransform.ScaleTo(new Vector3(scale, scale, 1), seconds).Ease(ease);
        iconTween = tween;
        return tween;
    }
}
