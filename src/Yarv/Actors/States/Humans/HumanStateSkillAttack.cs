/*
 * Plays a special skill and, for the player's own character, dims music and background, blurs the
 * view and wards off damage until exit. The base calls OnEnterCommon for all and OnEnterUser for
 * the player alone. The player's timeline starts with the cast, slowed down, and regains its speed
 * when the cast ends; others leave the end of the cast to the base.
 */
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A special skill, for which the player's own world holds its breath.</summary>
public sealed class HumanStateSkillAttack : HumanStateSendSpecialActionBase
{
    const float MusicVolume = 0.3f;

    // In seconds.
    const float MusicFade = 0.5f;
    const float Protection = 10;

    /// <summary>Of the timeline, that passes during a cast.</summary>
    const float CastShare = 0.3f;

    static readonly Color BackgroundColour = new(0.5f, 0.5f, 0.5f);

    public override CharacterStateType Type => CharacterStateType.SkillAttack;

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        Owner.IsSafetyMove = false;
    }

    protected override void OnEnterCommon()
    {
        Owner.OnEnterSkillAttack(Skill);
        if (Owner.CharacterType == CharacterControlType.OtherUser && Skill is not null)
        {
            if (Skill.Type == (int)SkillType.SpecialSkill)
                Owner.PopMessageSystemBalloon(Skill.Name);
            else if (Skill.Type == (int)SkillType.FinalAttack)
                Owner.IsSafetyMove = true;
        }

        // An enemy is reported only where its AI is owned by this player. It turns to its target
        // before the message goes out.
        if (Owner.TeamId != TeamID.Enemy || Skill?.Type == (int)SkillType.EnemySpecialAttack
            || Owner.Controller.Alive() is not AIController { NowOwnerType: OwnerType.Myself })
            return;
        LookAtTarget();
        AttackNpc.Send(Owner);
    }

    protected override void OnEnterUser()
    {
        base.OnEnterUser();
        SoundManager.I.BGMFade(MusicVolume, MusicFade);
        Owner.SESoundSource?.Play(Preload.ChargeSkillSeName);
        CharacterVoiceUtils.PlayVoiceSpecialSkill(Owner, Skill);
        if (CameraManager.IsValid)
        {
            SkillBlur.Keep();
            CameraManager.I.Run(CameraManager.I.PlaySkillTween());
        }

        if (StageManager.IsValid)
            StageManager.I.SetBGColor(BackgroundColour);
        // The time is an upper limit, as OnExitUser stops the protection earlier.
        Owner.DefenseStateController.SetStateTimer(DefenseState.AvoidDamage, Protection);
        if (Skill is not null && LocalPlayer.Hud() is { } hud)
            hud.PlaySkillCutIn();
    }

    /// <summary>The player's own character begins at once, so slowly that the cast is over in time.</summary>
    protected override void OnStartCast(ActionObjectInfo info)
    {
        if (!IsUser)
            return;
        // A cast of 1.5 seconds gives a speed of 0.3 / 1.5 = 0.2. Without a cast time there is
        // nothing to divide by, and the timeline runs at its usual speed.
        if (Owner.SkillCastTime > 0 && info.Table != null)
        {
            Owner.ActionObjectPlayer.ApplyAnimation(Owner, info.Table);
            Owner.ChangeMotionSpeed(CastShare / Owner.SkillCastTime);
            Owner.LockMotionSpeed(true);
        }

        Begin(info);
    }

    protected override void OnEndCast(ActionObjectInfo info)
    {
        // The player's timeline has been running since OnStartCast, so only its speed is released
        // here.
        if (IsUser)
            UnlockMotionSpeed();
        else
            base.OnEndCast(info);
    }

    protected override void OnExitUser()
    {
        SkillBlur.FadeOut();
        if (StageManager.IsValid)
            StageManager.I.TweenBGColor();
        Owner.DefenseStateController.StopState(DefenseState.AvoidDamage);
        // Needed here too, since the state may be left in the middle of a cast.
        UnlockMotionSpeed();
        SoundManager.I.BGMFade(1, MusicFade);
    }

    void UnlockMotionSpeed()
    {
        // The lock goes first, then the speed is worked out anew.
        Owner.LockMotionSpeed(false);
        Owner.EnchantController.CalcSpeed();
    }
}
