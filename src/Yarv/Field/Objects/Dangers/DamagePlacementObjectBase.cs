using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Hurts or afflicts the player's own character while that stands inside. Each client sees to its own player.</summary>
public abstract class DamagePlacementObjectBase : PlacementObject
{
    readonly MasterHit hitData = new() { DamageType = DamageType.Value, Target = AttackTarget.All };

    /// <summary>Sets what each hit does, whatever the target's strength.</summary>
    /// <param name="enchantId">0 for none.</param>
    protected void CreateHitData(int damageValue, int enchantId, int enchantValue, List<int>? gimmicks)
    {
        (hitData.AtkFactor, hitData.Enchant, hitData.EnchantValue) = (damageValue, enchantId, enchantValue);
        hitData.Gimmicks = gimmicks ?? [];
        hitData.Effect = damageValue > 0 ? EffectType.Stagger : EffectType.None;
    }

    /// <summary>False when the target refuses the hit.</summary>
    protected bool DamageToTarget(BaseObject target) => target.Damage(new DamageData(this, target, hitData, Transform.Position));
}
