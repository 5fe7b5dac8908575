/*
 * Builds the state table of a monster from its kind and hands it to the base class when the owner
 * is known. Each entry pairs a state object with the types that may follow it. The lists name
 * types, not classes, so a variant such as RaccoonMonsterStateWalk or MonsterStateMove stands in
 * for Walk without a change to the other entries. The follow-up lists use just Idle, Walk,
 * SkillAttack, Climb and Keep. Guard, Charge, Damaged, HitBack, Down, Dying and ReservationDeath
 * are in none of them, so those states have to be entered by a direct order such as SetState.
 */
using System;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.CharacterStateType;
using States = (Yarv.ICharacterState State, Yarv.WebAPI.Model.CharacterStateType[] Next)[];

namespace Yarv;

/// <summary>Everything that a kind of monster can do, and what may interrupt it.</summary>
public sealed class MonsterStateContext(MonsterKind kind) : CharacterStateContextBase
{
    /// <summary>
    /// The table is built anew for each call, and it has to be: states keep fields of one monster,
    /// such as the elapsed time of a guard or the AttackId of an attack, which two monsters must
    /// not share. The kind is looked up here and not in the constructor, so a kind without an arm
    /// throws only once an owner is initialized.
    /// </summary>
    public override void Initialize(Character owner) => SetStates(owner, StatesOf(kind));

    /// <summary>
    /// Kinds that can be thrown add four entries through Reactions. Orc lists five states of its
    /// own and ends with nine; Shoot passes Idle and Walk, so its Damaged may lead to both, while
    /// HitBack still leads to Idle alone. Mushroom, WallBird, the bosses and the parts write their
    /// reactions out and have no HitBack. An empty list means that nothing follows by choice: a
    /// boss in ReservationDeath gets back to Idle through SetState in Recover. Mushroom has the one
    /// dying state with a follow-up, SkillAttack, because its graph may still attack. List Climb
    /// only for a kind that has a climbing state.
    /// </summary>
    static States StatesOf(MonsterKind kind) => kind switch
    {
        MonsterKind.Orc =>
        [
            (new MonsterStateIdle(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new MonsterStateWalk(), [SkillAttack, Keep, Idle]),
            (new MonsterStateGuard(), []),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.Soldier =>
        [
            (new MonsterStateIdle(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new MonsterStateWalk(), [SkillAttack, Climb, Keep, Idle]),
            (new MonsterStateClimb(duration: 0.6f, velocityY: 13), [Walk, Idle]),
            (new MonsterStateGuard(), [Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.Land =>
        [
            (new MonsterStateIdle(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new MonsterStateWalk(), [SkillAttack, Climb, Keep, Idle]),
            (new MonsterStateClimb(duration: 0.6f, velocityY: 13), [Walk, Idle]),
            (new MonsterStateGuard(), [Walk, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.Small =>
        [
            (new MonsterStateIdle(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Walk, Idle]),
            (new MonsterStateWalk(), [SkillAttack, Climb, Keep, Idle]),
            (new MonsterStateClimb(duration: 0.7f, velocityY: 13), [Walk, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new MonsterStateDyingCrush(), Idle),
        ],
        MonsterKind.Raccoon =>
        [
            (new MonsterStateIdle(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new RaccoonMonsterStateWalk(), [SkillAttack, Climb, Keep, Idle]),
            (new MonsterStateClimb(duration: 1, velocityY: 11), [Idle, Walk]),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.Shoot =>
        [
            (new MonsterStateIdle(), [Walk, SkillAttack]),
            (new FrogMonsterStateSkillAttack(), [Idle, Walk]),
            (new MonsterStateWalk(), [SkillAttack, Keep, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new ShootMonsterStateDying(), Idle, Walk),
        ],
        MonsterKind.Heavytle =>
        [
            (new MonsterStateIdle(), [Walk, SkillAttack]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new HeavytleStateWalk(), [SkillAttack, Keep, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle, Walk),
        ],
        MonsterKind.Mushroom =>
        [
            (new MonsterStateIdle(), [SkillAttack, Walk]),
            (new FrogMonsterStateSkillAttack(), [Idle, SkillAttack]),
            (new MonsterStateWalk(), [SkillAttack, Climb, Keep, Idle]),
            (new MushroomMonsterStateClimb(), [Walk, Idle]),
            (new MushroomMonsterStateDamaged(), [Idle, Walk]),
            (new MushroomMonsterStateDying(), [SkillAttack]),
            (new CharacterStateCharge(), []),
            (new CharacterStateReservationDeath(), []),
        ],
        MonsterKind.Hyades =>
        [
            (new MonsterStateIdle(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new MonsterStateWalk(), [SkillAttack, Keep, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.Magician =>
        [
            (new MonsterStateIdleFly(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Walk, Idle]),
            (new MonsterStateMove(), [SkillAttack, Keep, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.Float =>
        [
            (new MonsterStateIdleFly(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new MonsterStateMove(), [SkillAttack, Keep, Idle]),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.FlyInsect =>
        [
            (new MonsterStateIdleFly(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle, Walk]),
            (new MonsterStateMove(), [SkillAttack, Walk, Keep, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new MonsterStateDyingCrush(), Idle, Walk),
        ],
        MonsterKind.Rabbit =>
        [
            (new MonsterStateIdleFly(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [SkillAttack, Idle]),
            (new MonsterStateMove(), [SkillAttack, Keep, Idle]),
            (new MonsterStateGuard(), []),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle, Walk),
        ],
        MonsterKind.Element =>
        [
            (new MonsterStateIdleFly(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new MonsterStateMove(), [SkillAttack, Keep, Idle]),
            (new CharacterStateCharge(), []),
            .. Reactions(new CharacterStateDying(), Idle),
        ],
        MonsterKind.WallBird =>
        [
            (new MonsterStateIdleFly(), [SkillAttack, Walk]),
            (new MonsterStateSkillAttack(), [Idle, Walk]),
            (new MonsterStateMove(), [SkillAttack, Keep, Idle]),
            (new CharacterStateDamaged(), [Idle]),
            (new CharacterStateDying(), []),
            (new CharacterStateReservationDeath(), []),
        ],
        MonsterKind.Boss =>
        [
            (new MonsterStateSkillAttack(), [Idle]),
            (new MonsterStateIdle(), [SkillAttack]),
            (new BossMonsterStateDamaged(), [Idle]),
            (new BossMonsterStateDying(), []),
            (new BossMonsterStateReservationDeath(), []),
            (new BossMonsterStateStan(), [Idle]),
            (new CharacterStateCharge(), []),
        ],
        MonsterKind.BigFace =>
        [
            (new BigFaceStateIdle(), [SkillAttack]),
            (new MonsterStateSkillAttack(), [Idle, SkillAttack]),
            (new CharacterStateDamaged(), [Idle]),
            (new BigFaceStateDying(), []),
            (new BossMonsterStateReservationDeath(), []),
            (new CharacterStateCharge(), []),
        ],
        MonsterKind.Golem =>
        [
            (new MonsterStateSkillAttack(), [SkillAttack, Idle]),
            (new GolemStateIdle(), [SkillAttack]),
            (new BossMonsterStateDamaged(), [Idle]),
            (new GolemStateDying(), []),
            (new GolemStateReservationDeath(), []),
            (new BossMonsterBaseStateCharge(), []),
        ],
        MonsterKind.BossElement =>
        [
            (new MonsterStateIdleFly(), [SkillAttack]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new CharacterStateDamaged(), [Idle]),
            (new BossMonsterStateDying(), []),
            (new BossMonsterStateReservationDeath(), []),
            (new BossMonsterBaseStateCharge(), []),
        ],
        MonsterKind.Parts =>
        [
            (new MonsterStateIdle(), []),
            (new MonsterPartsStateDying(), []),
            (new CharacterStateReservationDeath(), []),
        ],
        MonsterKind.AttackingParts =>
        [
            (new MonsterStateIdleFly(), [SkillAttack]),
            (new MonsterStateSkillAttack(), [Idle]),
            (new CharacterStateDamaged(), [Idle]),
            (new MonsterPartsStateDying(), []),
            (new CharacterStateReservationDeath(), []),
        ],
        _ => throw new ArgumentOutOfRangeException(nameof(kind), $"Monsters of the kind {kind} can't do anything yet. Add their states here."),
    };

    /// <summary>What blows make of a monster that they can throw.</summary>
    static States Reactions(CharacterStateDying dying, params CharacterStateType[] afterDamage) =>
    [
        (new CharacterStateDamaged(), afterDamage),
        (new CharacterStateHitBack(), [Idle]),
        (dying, []),
        (new CharacterStateReservationDeath(), []),
    ];
}
