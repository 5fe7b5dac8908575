using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What ends an enchant: its time, hits, empty skill points or another job.</summary>
public sealed class EnchantRemover(MasterEnchant model)
{
    const EnchantRemoveType Damages = EnchantRemoveType.Damage1 | EnchantRemoveType.Damage2 | EnchantRemoveType.Damage3
        | EnchantRemoveType.Damage4 | EnchantRemoveType.Damage5;

    readonly EnchantRemoveType type = (EnchantRemoveType)model.RemoveType;
    int hitsLeft = BitOperations.PopCount((uint)((EnchantRemoveType)model.RemoveType & Damages));
    float elapsed;

    /// <summary>In seconds, from the last start on. Infinite for what the field gives.</summary>
    public float Duration { get; set; } = model.EffectiveTime;

    public float RemainingTime => Duration - elapsed;

    /// <summary>Time alone never ends it.</summary>
    public bool IsEndless => !Has(EnchantRemoveType.Duration) || float.IsPositiveInfinity(Duration);

    public bool IsBattleOnly => Has(EnchantRemoveType.Battle);

    /// <summary>Its time also runs while the character waits in the party.</summary>
    public bool IsDeckElapse => Has(EnchantRemoveType.DeckElapse);

    /// <summary>It lasts as long as the skill points that it takes.</summary>
    public bool IsSpLack => Has(EnchantRemoveType.SpLack);

    public void Start() => elapsed = 0;

    /// <summary>False when the time is over.</summary>
    public bool Advance()
    {
        elapsed += (float)Clock.Delta;
        return IsEndless || elapsed < Duration;
    }

    /// <summary>Ends the enchant in its next step if it doesn't bear more hits.</summary>
    public void OnHit()
    {
        if (Has(Damages) && Has(EnchantRemoveType.Duration) && --hitsLeft <= 0)
            Duration = elapsed;
    }

    bool Has(EnchantRemoveType flag) => (type & flag) != 0;
}
