using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A gauge over something of the field. It hides by itself after a while, unless its owner is in danger.</summary>
public abstract class AttachedGauge : AttachedUI
{
    /// <summary>Seconds that a gauge stays after a change.</summary>
    const float VisibleTime = 1.5f;

    /// <summary>From this share down the owner is in danger.</summary>
    const float PinchRate = 0.2f;

    static readonly Color PinchColor = new(0.75f, 0, 0);

    Tween? pinchFlashSequence;
    Vector2? fixedPosition;
    float timer;
    bool isPinchFlash;

    /// <summary>What makes the gauge come and go.</summary>
    public enum VisibleMode
    {
        /// <summary>Nothing but its owner; values alone never show it.</summary>
        None = 0,

        /// <summary>A value shows it, for a while.</summary>
        Normal = 1,

        /// <summary>It stays until it is hidden.</summary>
        Never = 2,
    }

    /// <summary>The bar on the same object.</summary>
    public Gauge Gauge => field == null ? field = Get<Gauge>()! : field;

    public VisibleMode Visible { get; protected set; } = VisibleMode.Normal;

    protected int GaugeNum { get; set; }

    protected int GaugeNumMax { get; private set; }

    public override void SetOwner(BaseObject? owner)
    {
        base.SetOwner(owner);
        fixedPosition = null;
    }

    /// <summary>Binds a gauge that only its owner shows and hides.</summary>
    public void SetVisibleGauge(BaseObject owner)
    {
        SetOwner(owner);
        Visible = VisibleMode.None;
    }

    public void SetGaugeBarColor(Color color) => Gauge.SetBarColor(color);

    public void ResetVisibleTimer() => timer = VisibleTime;

    /// <summary>Keeps the value without showing the gauge.</summary>
    public void SetGaugeData(int num, int numMax) => (GaugeNum, GaugeNumMax) = (num, numMax);

    public void SetUpGaugeData(int num, int numMax)
    {
        if (Visible == VisibleMode.None || Owner != null && !Owner.Object.Active)
            return;
        Object.Active = true;
        SetGaugeData(num, numMax);
        SetUpGaugePosition();
    }

    /// <summary>Holds the gauge at a place of its parent; it doesn't follow its owner until it gets another one.</summary>
    public void SetGaugePosition(Vector2 position)
    {
        fixedPosition = position;
        ((RectTransform)Transform).AnchoredPosition = position;
    }

    public virtual void SetVisible(bool isVisible)
    {
        Object.Active = isVisible;
        if (!isVisible)
            timer = 0;
    }

    /// <summary>Shows or hides the gauge for good.</summary>
    public void SetNeverVisible(bool isVisible)
    {
        ResetVisibleTimer();
        Object.Active = isVisible;
        Visible = VisibleMode.Never;
    }

    /// <summary>Lets the gauge of the player's own character flash in danger, and shows it only then. Others hide.</summary>
    public void SetPinchCheck(bool isPinch)
    {
        if (Owner == null)
            return;
        SetGaugeData(Owner.Hp, Owner.MaxHp);
        if (LocalPlayer.IsMain(Owner))
        {
            isPinchFlash = true;
            SetUpGaugePosition();
            Object.Active = isPinch;
        }
        else
            SetVisible(false);
    }

    /// <summary>Answers a hit.</summary>
    public virtual void FlashBg(HitEfficacy hitEfficacy)
    {
    }

    /// <summary>Shows the full gauge, as a boss is presented.</summary>
    public virtual void UpdateGaugeDemo()
    {
    }

    public override void Cleanup()
    {
        isPinchFlash = false;
        StopPinchFlash();
        base.Cleanup();
        SetGaugeData(0, 0);
        Visible = VisibleMode.Normal;
        if (this != null)
            SetVisible(false);
    }

    protected virtual void UpdateGauge() => Gauge.SetValue(GaugeNum, GaugeNumMax);

    protected void SetUpGaugePosition()
    {
        if (Owner == null)
            return;
        UpdateGauge();
        if (fixedPosition is { } place)
            ((RectTransform)Transform).AnchoredPosition = place;
        else
            Transform.Position = Owner.BalloonPositionUI;
    }

    protected override void OnLateFrame()
    {
        if (Owner == null)
            return;
        Gauge.SetValue(GaugeNum, GaugeNumMax);
        var isPinch = Gauge.Rate <= PinchRate && Owner.TeamId != TeamID.None;
        if (!isPinch && Visible != VisibleMode.Never)
        {
            timer -= (float)Clock.Delta;
            if (timer <= 0)
            {
                Object.Active = false;
                return;
            }
        }

        if (isPinchFlash)
            CheckPinchFlash(isPinch);
        if (fixedPosition is null)
            Follow();
    }

    void CheckPinchFlash(bool isPinch)
    {
        if (!isPinch)
            StopPinchFlash();
        else if (pinchFlashSequence is null && Gauge.BG != null)
            pinchFlashSequence = new TweenSequence()
                .Append(Gauge.BG.ColourTo(PinchColor, 0.5).From(Color.Black))
                .Join(Transform.ScaleTo(1.25f, 0.5).Ease(Ease.InQuint))
                .Loops(-1, Loop.BackAndForth)
                .On(this);
    }

    void StopPinchFlash()
    {
        if (pinchFlashSequence is null)
            return;
        pinchFlashSequence.Kill();
        pinchFlashSequence = null;
        if (this == null)
            return;
        Gauge.BG!.Colour = Color.Black;
        Transform.LocalScale = Vector3.One;
    }
}
