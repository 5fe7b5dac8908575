/*
 * Shows a texture in one of the panel's free view pictures: it comes in, stays for displayTime and
 * leaves again. Setup reads the line and starts the load, Play takes a free picture, and Show
 * builds the sequence of tweens. Hide gives the picture back, called by the finished sequence or
 * by Release, whichever comes first. The ground that dims the stage is shared by all view
 * pictures, so it goes out only when none of them is active.
 */
using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Holds a picture up for a while.</summary>
public sealed class TalkEventVIEWTEXTURE : TalkEventBase
{
    const double LeaveTime = 0.3;

    readonly AssetHolder<Texture> texture = new();
    string appearance = "";
    string sound = Cues.RowSlides;
    bool isDimmed;
    bool isAwaited;
    float displayTime = 1.5f;
    float appearTime = 0.3f;
    float scale = 1;
    Vector2 place = new(0, 240);
    Ease ease = Ease.InOutQuad;
    /// <summary>
    /// The picture this step holds. Hide sets it back to null, so that a second call can't switch
    /// off a picture that another step has taken since.
    /// </summary>
    RawImage? shown;

    public override bool IsSetupEnd => !texture.IsLoading;

    public override IEnumerator? Play()
    {
        // Skipped, without its texture or with no picture free, the step shows nothing and doesn't
        // hold the talk up.
        if (IsSkip || !texture.HasAsset || Panel.FindNoUseViewTexture() is not { } free)
            return null;
        shown = free;
        var show = Show(free);
        // The sequence is already running and hides the picture by itself, even if nobody waits
        // for it.
        return isAwaited ? WithoutTaps(WaitFor(show)) : null;
    }

    public override void Release()
    {
        Hide();
        texture.Release();
    }

    protected override void Setup(TalkLine line)
    {
        (isDimmed, appearance, isAwaited) = (line.Flag(TalkLine.Param1), line[TalkLine.Param2], line.Flag(TalkLine.Param3, true));
        if (line.Holds(7))
            displayTime = line.Float(7);
        if (line.Holds(8))
            place = new Vector2(line.Float(8), line.Float(9, place.Y));
        if (line.Holds(10))
            appearTime = line.Float(10, appearTime);
        if (line.Holds(11) && line[11].Length > 0)
            ease = line.Name<Ease>(11);
        if (line.Holds(12))
            scale = line.Float(12, 1);
        if (line.Holds(13))
            sound = line[13];
        texture.Load(new("event/texture/" + line[6].ToLowerInvariant(), line[6] + ".png"));
    }

    static IEnumerator WaitFor(Tween show)
    {
        yield return show;
    }

    Tween Show(RawImage picture)
    {
        // Only ever switches the ground on here: a picture without dimming mustn't undo what
        // another one still needs.
        Panel.ViewTextureBG.Object.Active |= isDimmed;
        if (sound is not ("" or "NONE"))
            SoundManager.I.PlayOnce(SoundType.SE, sound);
        (picture.Texture, picture.Object.Active, picture.Colour) = (texture.Asset, true, Color.White);
        var size = new Vector2(texture.Asset!.Width, texture.Asset.Height);
        var rect = picture.RectTransform;
        (rect.SizeDelta, rect.LocalPosition, rect.LocalScale) = (size, new Vector3(place, 0), new Vector3(scale));
        // The last of its siblings is drawn over the others.
        rect.SiblingIndex = rect.Parent!.ChildCount - 1;
        var show = new TweenSequence();
        if (Appear(rect, size) is { } entrance)
            show.Append(entrance.Ease(ease));
        show.Interval(displayTime);
        // A dash shrinks the picture and NONE lets it vanish at once; other values, the slides
        // among them, fade it out.
        if (appearance == "-")
            show.Append(rect.ScaleTo(0, LeaveTime));
        else if (appearance != "NONE")
            show.Append(picture.FadeTo(0, LeaveTime));
        return show.On(picture).OnComplete(Hide);
    }

    /// <summary>From outside the screen, from twice the size, or from nothing.</summary>
    Tween<Vector3>? Appear(RectTransform rect, Vector2 size)
    {
        // Half the canvas plus half the picture puts it just outside, if both are centred: a
        // canvas 1920 wide and a picture 400 wide give 1160, with the near edge at 960.
        var away = (UIManager.I.MainCanvasTransform.Size + size) / 2;
        switch (appearance)
        {
            case "NONE":
                return null;
            case "ZOOM_OUT":
                return rect.ScaleTo(new Vector3(scale), appearTime).From(new Vector3(2 * scale));
            case "SLIDE_BY_RIGHT":
                return SlideFrom(new Vector2(away.X, place.Y));
            case "SLIDE_BY_LEFT":
                return SlideFrom(new Vector2(-away.X, place.Y));
            case "SLIDE_BY_UP":
                return SlideFrom(new Vector2(place.X, away.Y));
            case "SLIDE_BY_DOWN":
                return SlideFrom(new Vector2(place.X, -away.Y));
            // A dash, an empty value or an unknown name grows the picture from nothing.
            default:
                return rect.ScaleTo(new Vector3(scale), appearTime).From(Vector3.Zero);
        }

        Tween<Vector3> SlideFrom(Vector2 start) => rect.LocalMoveTo(new Vector3(place, 0), appearTime).From(new Vector3(start, 0));
    }

    void Hide()
    {
        if (shown != null)
            shown.Object.Active = false;
        shown = null;
        if (Panel != null && Array.TrueForAll(Panel.ViewTextures, static picture => !picture.Object.Active))
            Panel.ViewTextureBG.Object.Active = false;
    }
}
