/*
 * Shows a boss's hit points as a bar with a second layer that trails behind it. SetOwner links bar
 * and owner both ways and marks the bar as fresh: the next UpdateGauge sets the trailing layer at
 * once, later ones let it glide. Enabling the object with an owner bound tells the HUD to make
 * room, and disabling it tells that same HUD to take the room back.
 */
using Engine;

namespace Yarv;

/// <summary>The wide bar of a boss at the upper edge, in place of the HUD's upper menus.</summary>
public sealed class AttachedBossHPGauge : AttachedGauge
{
    [Stored] public Label OwnerName;

    /// <summary>Behind the bar; shows what was just lost.</summary>
    [Stored] public Image DamagedHPGauge;

    DamagedGauge damaged = null!;
    bool setupGauge;
    PanelBattle? closedMenuOf;

    /// <param name="owner">A character.</param>
    public override void SetOwner(BaseObject? owner)
    {
        base.SetOwner(owner);
        setupGauge = false;
        if (owner == null)
            return;
        owner.HpGauge = this;
        OwnerName.Text = $"Lv{CharacterLevel.Shown((Character)owner)} {owner.GetName()}";
    }

    public override void UpdateGaugeDemo()
    {
        SetGaugeData(100, 100);
        base.UpdateGauge();
        setupGauge = true;
        // Starts from empty, so the layer grows to the full bar within a second.
        damaged.Jump(0);
        damaged.Follow(Gauge.FillAmount);
    }

    public override void Cleanup()
    {
        // Has to come before the base call, which clears Owner; a newer gauge of the same owner
        // stays linked.
        if (Owner != null && ReferenceEquals(Owner.HpGauge, this))
            Owner.HpGauge = null;
        base.Cleanup();
    }

    protected override void UpdateGauge()
    {
        base.UpdateGauge();
        var fill = Owner != null && Owner.Hp >= 1 ? Gauge.FillAmount : 0;
        if (setupGauge)
            damaged.Follow(fill);
        else
            damaged.Jump(fill);
        setupGauge = true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        damaged = new DamagedGauge(DamagedHPGauge);
    }

    protected override void OnEnabled()
    {
        if (closedMenuOf != null || Owner == null || LocalPlayer.Hud() is not { } hud)
            return;
        closedMenuOf = hud;
        hud.OnOpenBossHpGauge();
    }

    protected override void OnDisabled()
    {
        if (closedMenuOf != null)
            closedMenuOf.OnCloseBossHpGauge();
        closedMenuOf = null;
    }
}
