using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A boss has no hit points left and waits for the room to say so. Without an answer it goes, and the room is asked once more.</summary>
public class BossMonsterStateReservationDeath : CharacterStateBase<Character>
{
    const int Patience = 300;

    /// <summary>In seconds.</summary>
    const float FadeTime = 0.5f;

    int timeoutCheck;
    bool isIK;

    public override CharacterStateType Type => CharacterStateType.ReservationDeath;

    public override void OnEnter()
    {
        base.OnEnter();
        Animation.SetCullingAlways(true);
        Owner.MoveSpeed = 0;
        isIK = Owner.IsIKActive();
        Owner.SetIKActive(false);
        Owner.SetEnabledColliders(false);
        if (Owner.HpGauge != null)
            Owner.HpGauge!.SetVisible(false);
        timeoutCheck = Patience;
        Begin();
    }

    public override void OnUpdate()
    {
        if (!Owner.IsDead())
            Recover();
        else if (--timeoutCheck == 0)
            GiveUp();
    }

    public override bool CheckTransition() => false;

    protected virtual void Begin()
    {
        Animation.PlayAnime(AnimationID.Dead, false);
        Owner.PlayVoice(CharacterVoiceUtils.voiceIdPinch);
    }

    /// <summary>The room has been silent for too long.</summary>
    protected virtual void GiveUp() => Owner.FadeOut(FadeTime, Leave);

    /// <summary>The room knows of more hit points.</summary>
    protected virtual void Recover()
    {
        Owner.SetIKActive(isIK);
        Owner.SetEnabledColliders(true);
        Owner.FadeIn(0);
        Owner.SetUpHpGaugeData();
        Animation.PlayAnime(AnimationID.Idle, true);
        Owner.SetState(CharacterStateType.Idle);
    }

    void Leave()
    {
        if (Owner.CurrentState != this)
            return;
        Owner.FadeIn(0);
        InfoNpc.Send(Owner.SyncId);
        CharacterManager.I.InvalidateCharacter(Owner);
    }
}
