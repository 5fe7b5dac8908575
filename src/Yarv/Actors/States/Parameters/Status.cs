using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The fighting values of one actor, or a sum to add to them.</summary>
/// <param name="withDefaultValue">True for a starting point, whose resistances are 100 percent; false for a sum.</param>
public sealed partial class Status(bool withDefaultValue)
{
    const float Neutral = 100;

    /// <summary>An enemy as the room describes it.</summary>
    public Status(Enemy enemy, InfoNpcApiResponse param) : this(true)
    {
        BaseParams.SetValue(BaseParamType.Hp, param.MaxHp);
        BaseParams.SetValue(BaseParamType.Sp, 0);
        BaseParams.SetValue(BaseParamType.Atk, param.Atk);
        BaseParams.SetValue(BaseParamType.Def, param.Def);
        for (var element = ElementType.Fire; element <= ElementType.Dark; element++)
            AtkElements.SetValue(element, Neutral);
        ResDebuffs.SetParameters(enemy.ResistDebuffs);
        ResWeapons.SetParameters(enemy.ResistAttacks);
        ResReactions.SetParameters(enemy.ResistReactions);
    }

    public Parameters<BaseParamType> BaseParams { get; } = new(0);

    public Parameters<ElementType> AtkElements { get; } = new(0);

    public Parameters<ElementType> ResElements { get; } = new(0);

    /// <summary>In percent: 100 is neutral, 0 keeps the ailment off.</summary>
    public Parameters<ResistType> ResDebuffs { get; } = new(withDefaultValue ? Neutral : 0);

    /// <summary>In percent, 100 is neutral.</summary>
    public Parameters<ReactionType> ResReactions { get; } = new(withDefaultValue ? Neutral : 0);

    /// <summary>Share of the damage by each kind of weapon, in percent.</summary>
    public Parameters<WeaponType> ResWeapons { get; } = new(withDefaultValue ? Neutral : 0);

    public float GetTotalAtkElement()
    {
        var total = 0f;
        for (var element = ElementType.None; element <= ElementType.Dark; element++)
            total += AtkElements.GetRawValue(element);
        return total;
    }

    public void Clear()
    {
        BaseParams.Clear();
        AtkElements.Clear();
        ResElements.Clear();
        ResDebuffs.Clear();
        ResReactions.Clear();
        ResWeapons.Clear();
    }

    public void Add(Status? other)
    {
        if (other is null)
            return;
        BaseParams.Add(other.BaseParams);
        AtkElements.Add(other.AtkElements);
        ResElements.Add(other.ResElements);
        ResDebuffs.Add(other.ResDebuffs);
        ResReactions.Add(other.ResReactions);
        ResWeapons.Add(other.ResWeapons);
    }

    public void Sub(Status? other)
    {
        if (other is null)
            return;
        BaseParams.Sub(other.BaseParams);
        AtkElements.Sub(other.AtkElements);
        ResElements.Sub(other.ResElements);
        ResDebuffs.Sub(other.ResDebuffs);
        ResReactions.Sub(other.ResReactions);
        ResWeapons.Sub(other.ResWeapons);
    }

    /// <summary>Whether a hit makes the player's own character react.</summary>
    /// <param name="perResistParam">Chance from 0 to 1 that the reaction stays out all the same.</param>
    public bool LotteryReactionForUser(ReactionType type, float perResistParam)
    {
        var resist = ResReactions.GetValue(type);
        return (resist <= Neutral || Random.Int(0, resist) < Neutral)
            && (perResistParam <= 0 || Random.Float() > perResistParam);
    }

    void AddBaseParams(float hp, float sp, float atk, float def)
    {
        BaseParams.AddValue(BaseParamType.Hp, hp);
        BaseParams.AddValue(BaseParamType.Sp, sp);
        BaseParams.AddValue(BaseParamType.Atk, atk);
        BaseParams.AddValue(BaseParamType.Def, def);
    }
}
