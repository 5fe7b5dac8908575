using System;
using Engine;

namespace Yarv;

/// <summary>What is left of the guard of a boss that charges a skill, and how long the charge takes. The information line gives way.</summary>
public sealed class AttachedOtherGauge : AttachedGauge
{
    [Stored] public Label AttackSkillName;
    [Stored] public Label SkillCastSec;

    /// <summary>In hundredths, so that the text changes no more often than it is read.</summary>
    int shownCast = -1;

    bool hasClosedInformation;

    public override void SetOwner(BaseObject? owner)
    {
        base.SetOwner(owner);
        if (owner is Character character)
            character.BreakGauge = this;
    }

    public void SetSkillNameData(string skillName, float castTime)
    {
        AttackSkillName.Text = skillName;
        UpdateCastTimeSec(castTime);
    }

    /// <param name="castTime">In seconds.</param>
    public void UpdateCastTimeSec(float castTime)
    {
        var hundredths = (int)MathF.Round(castTime * 100);
        if (hundredths == shownCast)
            return;
        shownCast = hundredths;
        SkillCastSec.Text = hundredths == 0 ? "" : (hundredths / 100f).ToString("0.00");
    }

    public override void UpdateGaugeDemo()
    {
        SetGaugeData(100, 100);
        UpdateGauge();
    }

    public override void Cleanup()
    {
        if (Owner is Character character && ReferenceEquals(character.BreakGauge, this))
            character.BreakGauge = null;
        base.Cleanup();
    }

    protected override void OnEnabled()
    {
        if (hasClosedInformation || Owner == null || LocalPlayer.Hud() is not { } hud)
            return;
        hasClosedInformation = true;
        hud.OnCloseInformation();
    }

    protected override void OnDisabled()
    {
        if (hasClosedInformation && LocalPlayer.Hud() is { } hud)
            hud.OnOpenInformation();
        hasClosedInformation = false;
    }
}
