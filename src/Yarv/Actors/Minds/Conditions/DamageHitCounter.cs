using System.Collections.Generic;
using Engine;
using Vistrel.Conditions.YarvCharacter;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions;

/// <summary>
/// For the reaction to a blow: whether it is one of those that count. The character may turn to where it came from, and protect itself.
/// </summary>
public sealed class DamageHitCounter : CharacterCondition
{
    /// <summary>Weapons that do less than this, in percent, leave the character cold.</summary>
    const int NeutralResistance = 100;

    /// <summary>What the character is doing: one of these, or anything.</summary>
    [Stored] public List<CharacterStateType> States = [];

    /// <summary>None of these.</summary>
    [Stored] public bool IsNotEqual;

    /// <summary>One of these, or any.</summary>
    [Stored] public List<WeaponType> Weapons = [];

    /// <inheritdoc cref="Weapons"/>
    [Stored] public List<ElementType> Elements = [];

    [Stored] public CriticalTransition TransitionCritical;
    [Stored] public Direction MyDirection = Direction.Both;

    /// <summary>Turns the character to who has struck it.</summary>
    [Stored] public bool TurnDirection;

    /// <summary>Protects the character from then on.</summary>
    [Stored] public DefenseState Defense;

    [Stored] public bool IgnoreResist;

    /// <summary>Which blows count. No blow is taken for a critical one here, so those alone never do.</summary>
    public enum CriticalTransition
    {
        Both,
        NormalOnly,
        CriticalOnly,
    }

    /// <summary>Where the blow comes from.</summary>
    public enum Direction
    {
        Front,
        Back,
        Both,
    }

    protected override bool Validate(Character chara) => true;

    protected override bool Validate(Character chara, CharacterStateType nowState, DamageData data)
    {
        if (TransitionCritical == CriticalTransition.CriticalOnly || !ComesFrom(chara, data.Attacker) || !Counts(chara, nowState, data))
            return false;
        if (TurnDirection && data.Attacker != null)
            TurnTo(chara, data.Attacker!);
        if (Defense != DefenseState.None)
            chara.DefenseStateController.SetStateForce(Defense);
        return true;
    }

    static void TurnTo(Character chara, BaseObject attacker)
    {
        chara.IsLeft = chara.GetCenterPosition().X > attacker.GetCenterPosition().X;
        chara.TurnBody();
        chara.StopMoveToPoint();
    }

    bool ComesFrom(Character chara, BaseObject? attacker)
    {
        if (MyDirection == Direction.Both)
            return true;
        return attacker != null
            && chara.IsLeft == chara.GetPosition2D().X > attacker.GetPosition2D().X == (MyDirection == Direction.Front);
    }

    bool Counts(Character chara, CharacterStateType nowState, DamageData data) =>
        (States.Count == 0 || States.Contains(nowState) != IsNotEqual)
        && (IgnoreResist || data.WeaponType == WeaponType.None
            || chara.CurrentStatus.ResWeapons.GetValue(data.WeaponType) >= NeutralResistance)
        && (Weapons.Count == 0 || Weapons.Contains(data.WeaponType))
        && (Elements.Count == 0 || Elements.Contains(data.Element));
}
