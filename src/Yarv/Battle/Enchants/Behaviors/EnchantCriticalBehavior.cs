namespace Yarv;

/// <summary>Makes criticals likelier, by parameter 0, or stronger, by parameter 1; both in ten-thousandths.</summary>
sealed class EnchantCriticalBehavior(EnchantEffectData data) : EnchantBehavior(data)
{
    public override void Overwrite(int strength)
    {
        if (ExternalIndex == 1)
            this[0] = strength;
        else if (ExternalIndex == 2)
            this[1] = (int)System.Math.Min(strength * 10000L, int.MaxValue);
    }
}
