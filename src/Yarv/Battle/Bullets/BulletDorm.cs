using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>An area that gives its enchant to whom it is meant for, as long as he is inside. It hurts nobody.</summary>
public sealed class BulletDorm : BulletBase
{
    /// <summary>Once for each part of the body that is inside.</summary>
    readonly List<Character> inside = new(5);

    public override void Setup(in BulletShot fired)
    {
        base.Setup(fired);
        IsEnterDamage = false;
        if (!IsHit(fired.Hit.Target, Shooter, Shooter))
            return;
        foreach (var part in Colliders)
            foreach (var own in Shooter.MyColliders ?? [])
                Physics2D.Ignore(part, own, false);
    }

    public override void FinalForCache()
    {
        while (inside.Count > 0)
            Leave(inside[^1]);
        base.FinalForCache();
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        if (!Initialized || FindMet(other) is not Character character || character.EnchantController is not { } enchants)
            return;
        if (!inside.Contains(character))
            enchants.Add(Hit!.Enchant, null, GetStrength());
        inside.Add(character);
    }

    protected override void OnTriggerEnd(Collider2D other)
    {
        if (other.Body != null && other.Body!.Get<BaseObject>() is Character character && inside.Contains(character))
            Leave(character);
    }

    void Leave(Character character)
    {
        inside.Remove(character);
        if (character != null && !inside.Contains(character))
            character.EnchantController?.Remove(Hit!.Enchant);
    }

    /// <summary>What the shooter's abilities make of the enchant. Other players' clients have told it.</summary>
    float GetStrength()
    {
        var (effect, strength) = (0f, 0f);
        if (Shooter != null && Shooter is Character shooter && shooter.CharacterType == CharacterControlType.User
            && shooter.EnchantController is { } abilities)
            abilities.GetExSkillParameterEffectValue(Hit!.SkillId, Hit, ref effect, ref strength);
        else if (Shooter != null && Shooter.GetSkillEffectValues(Hit!.SkillId, ref effect, ref strength))
            strength *= Hit.AtkFactor / 100f;
        return System.Math.Max(0, strength);
    }
}
