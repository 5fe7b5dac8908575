namespace Yarv;

/// <summary>One use of a pooled effect. It names nothing any more when the effect serves somebody else.</summary>
public readonly struct EffectTicket(EffectController effect)
{
    readonly int use = effect.Use;

    public EffectController? Effect => effect != null && effect.Use == use && effect.Initialized ? effect : null;
}
