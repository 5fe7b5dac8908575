using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>An app on the phone's home screen, with its badge.</summary>
public sealed class SmartPhoneHomeButton : Component
{
    const int BadgeMax = 99;

    [Stored] public SmartPhoneButtonFlag Type = SmartPhoneButtonFlag.Max;
    [Stored] public SceneObject Badge;
    [Stored] public Label BadgeText;

    /// <summary>Bounces for as long as something new waits.</summary>
    [Stored] public Transform ImageRoot;

    Tween? bounce;

    public void EnabledButton(bool isEnabled) => Object.Active = isEnabled;

    /// <summary>Bounces, too, while there is something.</summary>
    public void UpdateBadge(int num)
    {
        UpdateBadgeTextNumOnly(num);
        if (num > 0)
            BadgeTween();
        else
            BadgeStopTween();
    }

    public void UpdateBadgeTextNumOnly(int num) =>
        ShowBadge(num, num > BadgeMax ? $"{BadgeMax}+" : num.ToString());

    /// <summary>Tells that there is something, but not how much.</summary>
    public void UpdateBadgeMarkFlagOnly(int num) => ShowBadge(num, "！");

    public void BadgeTween() => bounce ??= CreateBounceTween(ImageRoot, 0.5, 0.25, 0.125);

    public void BadgeStopTween()
    {
        bounce?.Kill();
        bounce = null;
        (ImageRoot.LocalPosition, ImageRoot.LocalScale) = (Vector3.Zero, Vector3.One);
    }

    /// <summary>Three hops, each lower than the one before, again and again.</summary>
    /// <param name="t1">Seconds up, and as many down, of the first hop.</param>
    public static TweenSequence CreateBounceTween(Transform target, double t1, double t2, double t3)
    {
        var hops = new TweenSequence();
        Hop(30, 0.08f, t1, Ease.OutQuad, Ease.InQuad);
        Hop(10, 0.04f, t2, Ease.InOutQuad, Ease.InOutQuad);
        Hop(5, 0.02f, t3, Ease.InOutQuad, Ease.InOutQuad);
        return hops.Interval(0.8).Loops(-1).On(target);

        void Hop(float height, float stretch, double seconds, Ease up, Ease down)
        {
            Move(height, stretch, seconds, up);
            Move(0, 0, seconds, down);
        }

        void Move(float y, float stretch, double seconds, Ease ease) => hops
            .Append(target.LocalMoveTo(Axis.Y, y, seconds).Ease(ease))
            .Join(target.ScaleTo(new Vector3(1 - stretch, 1 + stretch, 1), seconds).Ease(ease));
    }

    void ShowBadge(int num, string text)
    {
        Badge.Active = num > 0;
        BadgeText.Text = text;
    }
}
