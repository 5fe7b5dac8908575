using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Makes criticals likelier with every blow of a chain. Parameters: 0 the step, 1 the most, both in ten-thousandths; 2 the attacks that count.
/// </summary>
sealed class EnchantComboCriticalBehavior : EnchantBehavior
{
    const int Normal = 0;
    const int Special = 1;
    const int All = 2;

    int chance;

    public EnchantComboCriticalBehavior(EnchantEffectData data) : base(data) => chance = this[0];

    /// <summary>The chance for the blow that the owner deals now.</summary>
    public int Rise(CharacterStateType state)
    {
        if (state == CharacterStateType.Idle)
            return chance;
        var counts = state.IsComboNormalAttackState() && this[2] is Normal or All || state == CharacterStateType.SkillAttack && this[2] is Special or All;
        chance = counts ? System.Math.Min(chance + this[0], this[1]) : this[0];
        return counts ? chance : 0;
    }

    public override void Restore()
    {
        base.Restore();
        chance = this[0];
    }

    public override void OnUpdate(Character owner, double time)
    {
        var state = owner.CurrentStateType;
        if (state is not (CharacterStateType.Idle or CharacterStateType.SkillAttack) && !state.IsNormalAttackState())
            chance = this[0];
    }

    public override void OnChangeMainChara() => chance = this[0];
}
