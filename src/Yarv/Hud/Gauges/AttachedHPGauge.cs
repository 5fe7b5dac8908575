/*
 * Links a gauge to its owner through HpGauge and lights up its back on hits. A single flash tween
 * is kept and restarted for further hits while it is alive. Cleanup only pauses it, so that the
 * gauge can be used again with it, and OnDestroyed kills it.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The hit points over a character or something that can break.</summary>
public sealed class AttachedHPGauge : AttachedGauge
{
    const double FlashTime = 0.3;

    Tween? flash;

    public override void SetOwner(BaseObject? owner)
    {
        base.SetOwner(owner);
        if (owner != null)
            owner.HpGauge = this;
    }

    public override void SetVisible(bool isVisible)
    {
        base.SetVisible(isVisible);
        // A position of exactly zero counts as not placed yet; without this the gauge would show
        // at the origin until it next follows its owner.
        if (isVisible && Transform.Position == Vector3.Zero)
            SetUpGaugePosition();
    }

    /// <summary>The back lights up, unless the hit had little effect.</summary>
    public override void FlashBg(HitEfficacy hitEfficacy)
    {
        if (hitEfficacy.HasFlag(HitEfficacy.ResistWeapon) || Gauge.BG == null)
            return;
        if (flash is { Alive: true })
            flash.Restart();
        else
            flash = Gauge.BG.ColourTo(Color.Black, FlashTime).From(Color.White).Ease(Ease.InQuad).Keep();
    }

    public override void Cleanup()
    {
        if (Owner != null && ReferenceEquals(Owner.HpGauge, this))
            Owner.HpGauge = null;
        flash?.Pause();
        if (this != null && Gauge.BG != null)
            Gauge.BG.Colour = Color.Black;
        base.Cleanup();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        flash?.Kill();
    }
}
