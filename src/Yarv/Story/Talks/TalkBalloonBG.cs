/*
 * Draws a talk balloon's paper in one of two heights, with up to three tips. SetBalloon and
 * SetSpike switch the images on and off; SetColor and EraseSpike then fade only those that are on,
 * so the choice has to come first. Narrow shifts both papers, shown or not, and moves the outer
 * tips along with them.
 */
using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The paper of a balloon, low or tall, with a tip towards each speaker.</summary>
public sealed class TalkBalloonBG : Component
{
    const double FadeTime = 0.25;
    const float Narrowest = 280;
    const float Margin = 35;

    /// <summary>The tips never pass the middle.</summary>
    const float Innermost = 40;

    /// <summary>For texts of three lines and more.</summary>
    [Stored] public Image Bg;

    [Stored] public Image BgShort;
    [Stored] public Image? SpikeLeft;
    [Stored] public Image? SpikeCenter;
    [Stored] public Image? SpikeRight;

    /// <summary>
    /// Tips that aren't asked for are switched off, so a call replaces the earlier choice.
    /// </summary>
    public void SetSpike(TargetPositionFlag speakers)
    {
        Show(SpikeLeft, (speakers & TargetPositionFlag.LeftAll) != 0);
        Show(SpikeCenter, (speakers & TargetPositionFlag.Center) != 0);
        Show(SpikeRight, (speakers & TargetPositionFlag.RightAll) != 0);
    }

    public void SetBalloon(bool isShort) => (BgShort.Object.Active, Bg.Object.Active) = (isShort, !isShort);

    /// <summary>Fits the paper to a text.</summary>
    /// <returns>How far each side has moved inwards.</returns>
    public float Narrow(float textWidth, float widest)
    {
        // The margin counts on both sides, and Narrowest wins even over widest. A text of 300 with
        // widest 600 gives a width of 370, and each side moves 115.
        var width = MathF.Max(Narrowest, MathF.Min(textWidth + 2 * Margin, widest));
        var inwards = MathF.Max((widest - width) / 2, 0);
        foreach (var paper in (Image[])[Bg, BgShort])
        {
            // The shift is added to the present offsets, so a second call narrows the paper
            // further instead of starting anew.
            paper.RectTransform.OffsetMin += new Vector2(inwards, 0);
            paper.RectTransform.OffsetMax -= new Vector2(inwards, 0);
        }

        MoveSpike(SpikeLeft, inwards, -Innermost);
        MoveSpike(SpikeRight, -inwards, Innermost);
        return inwards;
    }

    public void EraseSpike()
    {
        foreach (var spike in (Image?[])[SpikeLeft, SpikeCenter, SpikeRight])
            if (spike is { Object.Active: true })
                spike.FadeTo(0, FadeTime);
    }

    public void SetColor(Color colour, bool withSpike)
    {
        foreach (var paper in (Image?[])[Bg, BgShort, .. withSpike ? [SpikeLeft, SpikeCenter, SpikeRight] : Array.Empty<Image?>()])
            if (paper is { Object.Active: true } && paper.Colour != colour)
                paper.ColourTo(colour, FadeTime);
    }

    static void Show(Image? spike, bool isShown)
    {
        if (spike != null)
            spike.Object.Active = isShown;
    }

    static void MoveSpike(Image? spike, float by, float limit)
    {
        if (spike == null)
            return;
        var place = spike.RectTransform.AnchoredPosition;
        var x = place.X + by;
        // The sign of limit tells the side. A left tip at -150 that moves by 115 would come to
        // -35, and is held at -40.
        spike.RectTransform.AnchoredPosition = place with { X = limit < 0 ? MathF.Min(x, limit) : MathF.Max(x, limit) };
    }
}
