using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>Asks something of a character. Without one the answer is no.</summary>
public abstract class CharacterCondition : Condition
{
    /// <summary>Null for the one whose mind it is.</summary>
    [Stored] public FsmCharacter? Owner;

    public sealed override bool Validate() => Find().Alive() is { } chara && Validate(chara);

    public sealed override bool Validate(CharacterStateType nowState, DamageData data) =>
        Find().Alive() is { } chara && Validate(chara, nowState, data);

    protected sealed override void OnEnter()
    {
        if (Find().Alive() is { } chara)
            OnEnter(chara);
    }

    protected abstract bool Validate(Character chara);

    /// <inheritdoc cref="Condition.Validate(CharacterStateType, DamageData)"/>
    protected virtual bool Validate(Character chara, CharacterStateType nowState, DamageData data) => Validate(chara);

    protected virtual void OnEnter(Character chara)
    {
    }

    protected static float HpPercent(Character chara, int hp) => 100f * hp / chara.MaxHp;

    Character? Find() => Owner is null ? Runner.OwnerCharacter : Owner.Value;
}
