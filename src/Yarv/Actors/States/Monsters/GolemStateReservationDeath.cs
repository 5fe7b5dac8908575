using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A golem waits without a motion, and its arms with it. It falls by itself when the room doesn't say anything.</summary>
public sealed class GolemStateReservationDeath : BossMonsterStateReservationDeath
{
    Golem Golem => (Golem)Owner;

    protected override void Begin() => Golem.DeathPartsStateChange();

    protected override void GiveUp() => Owner.SetState(CharacterStateType.Dying);

    protected override void Recover()
    {
        base.Recover();
        Golem.FinishChargeState();
    }
}
