/*
 * Plays a staged reveal on its panel: backdrop, title, flashing capsule, then the balloon with the
 * text. Setup has to run before the panel opens, because the open tween names only end values and
 * starts from the scales and colours written there, and its sound callbacks use the loader stored
 * there. The close tween takes the parts back to their collapsed scales, balloon first and canvas
 * last.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Celebrates star capsules. It can be closed when all has been shown.</summary>
[Template("Developing/PanelDevelopingGetStarCapsule")]
public sealed class PanelDevelopingGetStarCapsule : PanelBase
{
    /// <summary>
    /// With a Y of 0 the title starts five times too wide and without height; opening takes it to
    /// 1, closing brings it back here.
    /// </summary>
    static readonly Vector3 Wide = new(5, 0, 1);
    static readonly Vector3 Flat = new(1, 0, 1);

    [Stored] public RectTransform RootTransform;
    [Stored] public Image TitleImage;
    [Stored] public Image CapsuleImage;

    /// <summary>For its flash.</summary>
    [Stored] public Image CapsuleAdditiveImage;

    [Stored] public RectTransform BalloonTransform;
    [Stored] public Label DescriptionText;

    /// <summary>The title's own colour.</summary>
    [Stored] public Color TitleColour = Color.Black;

    DevelopingResourceLoader resources = null!;

    public void Setup(DevelopingResourceLoader resourceLoader, int count)
    {
        resources = resourceLoader;
        MyCanvasGroup.Alpha = 0;
        RootTransform.LocalScale = Flat;
        (TitleImage.Transform.LocalScale, TitleImage.Colour) = (Wide, new Color(0.8f, 0.8f, 0.8f));
        // Zero keeps all three out of sight until the open tween reaches them.
        BalloonTransform.LocalScale = CapsuleImage.Transform.LocalScale = CapsuleAdditiveImage.Transform.LocalScale = Vector3.Zero;
        CapsuleAdditiveImage.Colour = Color.White.Faded(0.8f);
        DescriptionText.Text = MessageManager.I.Get(MessageKey.STAR_CAPSULE_GET_DESC, count);
    }

    public void OnClickScreen()
    {
        // A click during the open tween is ignored, so the reveal can't be cut short.
        if (IsOpened)
            Close();
    }

    /// <summary>
    /// The flash fades out in 0.4 s but grows for 0.5 s, so it is gone before its growth stops.
    /// </summary>
    protected override Tween CreateOpenTween() => new TweenSequence()
        .Append(MyCanvasGroup.FadeTo(1, 0.2))
        .Append(RootTransform.ScaleTo(1, 0.25))
        .Callback(() => resources.PlayOneShot(SoundType.SE, Cues.Friend))
        .Append(TitleImage.Transform.ScaleTo(1, 0.4))
        .Join(TitleImage.ColourTo(TitleColour, 0.4))
        .Interval(0.5)
        .Callback(() => resources.PlayOneShot(SoundType.SE, Cues.CapsuleLights))
        .Append(CapsuleImage.Transform.ScaleTo(1, 0.25).Ease(Ease.OutBack))
        .Join(CapsuleAdditiveImage.FadeTo(0, 0.4))
        .Join(CapsuleAdditiveImage.Transform.ScaleTo(1.8f, 0.5))
        .Interval(0.5)
        .Callback(() => resources.PlayOneShot(SoundType.Jingle, "JIN021"))
        .Append(BalloonTransform.ScaleTo(1, 0.5).Ease(Ease.OutBack));

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(BalloonTransform.ScaleTo(0, 0.2))
        .Append(CapsuleImage.Transform.ScaleTo(0, 0.2))
        .Join(TitleImage.Transform.ScaleTo(Wide, 0.2))
        .Append(RootTransform.ScaleTo(Flat, 0.2))
        .Append(MyCanvasGroup.FadeTo(0, 0.2));
}
