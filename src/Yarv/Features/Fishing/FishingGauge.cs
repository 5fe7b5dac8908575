using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>How much a line has to bear. The gauge trembles, cracks and at last breaks, as the value passes its marks.</summary>
public sealed class FishingGauge : BehaviourBase
{
    const int Calm = -1;
    const double CrackTime = 0.2;

    /// <summary>Shaken and dropped. It rests in the middle of the gauge.</summary>
    [Stored] public RectTransform Root;

    [Stored] public GradationImage GaugeBar;
    [Stored] public Image CrackImage;

    /// <summary>Shows how to tap.</summary>
    [Stored] public RectTransform FingerImage;

    /// <summary>Glows over the bar.</summary>
    [Stored] public Image GaugeEffect;

    [Stored] public SceneObject DescriptionRoot;
    [Stored] public SceneObject DistanceUIRoot;
    [Stored] public Label DistanceUI;

    Mark[] marks = [];
    int state;
    Tween? fingerAnimation;
    Tween? effectAnimation;
    Tween? reaction;

    /// <summary>What happens when the value has passed the line. The last mark ends all.</summary>
    readonly record struct Mark(float Line, Action React, bool IsFinish = false);

    public void Setup()
    {
        fingerAnimation = new TweenSequence().Interval(0.5).Append(FingerImage.ScaleTo(0.8f, 0.5)).Interval(0.5).Loops(-1).On(this);
        effectAnimation = new TweenSequence().Append(GaugeEffect.FadeTo(0, 0.2)).Join(GaugeEffect.Transform.ScaleTo(1.1f, 0.2)).Loops(-1).On(this);
        CrackImage.FillAmount = 0;
        DistanceUIRoot.Active = DescriptionRoot.Active = false;
        marks =
        [
            new(1.1f, Break, IsFinish: true),
            new(1, Overload),
            new(0.8f, () => Strain(5, 30)),
            new(0.5f, () => Strain(2, 20)),
        ];
    }

    /// <param name="value">1 is as much as the line can bear.</param>
    /// <returns>The line has broken.</returns>
    public bool OnUpdate(float value)
    {
        GaugeBar.FillAmount = GaugeEffect.FillAmount = value;
        var passed = Array.FindIndex(marks, mark => mark.Line < value);
        if (passed != state)
        {
            state = passed;
            if (passed == Calm)
                Relax();
            else
                marks[passed].React();
        }

        return passed != Calm && marks[passed].IsFinish;
    }

    /// <param name="distance">In centimetres.</param>
    public void UpdateDistance(float distance) => DistanceUI.Text = $"{(int)distance}cm";

    /// <summary>Shows the distance, or else what to do.</summary>
    public void SetVisibleDistance(bool visible) => (DistanceUIRoot.Active, DescriptionRoot.Active) = (visible, !visible);

    public void SetActiveEffect(bool active) => GaugeEffect.Object.Active = active;

    public void OnReturnBack() => GaugeEffect.Object.Active = DistanceUIRoot.Active = DescriptionRoot.Active = false;

    public void StopGaugeAnimation() => reaction?.Kill(complete: true);

    public void Cleanup()
    {
        fingerAnimation?.Kill();
        effectAnimation?.Kill();
        reaction?.Kill();
    }

    void Relax()
    {
        StopGaugeAnimation();
        GaugeBar.SetInitialColor();
        reaction = CrackImage.FillTo(0, CrackTime).On(this);
    }

    void Strain(float strength, double vibrations)
    {
        GaugeBar.SetInitialColor();
        Crack(0);
        Shake(strength, vibrations, 0.5);
    }

    void Overload()
    {
        GaugeBar.SetColorAll(new Color(1, 0, 0));
        Crack(1);
        Shake(10, 50, 1);
    }

    void Break()
    {
        StopGaugeAnimation();
        reaction = new TweenSequence().Append(Root.LocalTurnTo(new Vector3(0, 0, 10), 0.1)).Join(Tremble(10, 50, 0.1))
            .Append(Root.LocalMoveTo(Axis.Y, -700, 0.5).Ease(Ease.InQuad)).On(this);
    }

    void Crack(float share)
    {
        StopGaugeAnimation();
        CrackImage.FillTo(share, CrackTime).On(this);
    }

    void Shake(float strength, double vibrations, double seconds)
    {
        Root.LocalPosition = Vector3.Zero;
        reaction = Tremble(strength, vibrations, seconds).On(this);
    }

    Tween Tremble(float strength, double vibrations, double seconds) =>
        Root.Shake(Placement.Position, new Vector3(strength, strength, 0), seconds, vibrations, 10);
}
