using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// What the player's characters really carry: after one tap they strike on by themselves, until the player does something else or nobody
/// is left to strike.
/// </summary>
public sealed class UserAutoController : UserController
{
    /// <summary>Seconds between two wishes to strike.</summary>
    const double AttackInterval = 0.1;

    /// <summary>So long without a target ends it.</summary>
    const double ReleaseAutoAttackDelay = 0.2;

    /// <summary>More taps than this, and the player is told that one is enough.</summary>
    const int UselessTapThreshold = 10;

    const float HintSeconds = 3;

    /// <summary>Seconds of striking after which a beginner has seen his blows, and may hear of more.</summary>
    const double LessonDelay = 3;

    /// <summary>Seconds without a blow that still belong to the fight, as when the enemy was pushed out of reach.</summary>
    const double LongestBreak = 2;

    /// <summary>Seconds after a tap to strike in which the next one is meant for another blow.</summary>
    const double LongestPause = 1;

    /// <summary>Step of the tutorial from which on everybody knows.</summary>
    const int EndOfHint = 126;

    double nextAttackTime;
    double firstAttackTime;
    double lastAttackTime = double.NegativeInfinity;
    double lastHasTargetTime = double.NegativeInfinity;
    double struckAt = double.NegativeInfinity;
    bool hasTarget;
    int uselessTapCount;

    static BattleMusic Music => UserManager.I.MyUser.BattleMusic;

    /// <summary>One tap was enough: the character goes on striking.</summary>
    public bool IsFighting { get; private set; }

    /// <summary>The player is tapping to strike. Blows that go on by themselves don't count.</summary>
    public bool HasJustStruck => Clock.RealTime - struckAt < LongestPause;

    public void FinishAutoAttack()
    {
        IsFighting = false;
        uselessTapCount = 0;
    }

    public override void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton)
    {
        base.OnUpdateMoveAlways(delta, hasSkillButton);
        FinishAutoAttack();
    }

    protected override bool SetNormalAttackTrigger(bool value)
    {
        CheckUselessTap();
        if (!base.SetNormalAttackTrigger(value))
            return false;
        if (hasTarget)
            Music.Play();
        IsFighting = true;
        struckAt = Clock.RealTime;
        return true;
    }

    protected override void Jump()
    {
        base.Jump();
        FinishAutoAttack();
    }

    protected override void OnFlickEnd(Flick flick, Vector2 delta)
    {
        base.OnFlickEnd(flick, delta);
        FinishAutoAttack();
    }

    protected override void OnLateFrame()
    {
        if (Owner == null || !Owner.IsMainCharacter)
            return;
        if (!BattleSceneManager.IsValid)
        {
            Music.Stop();
            return;
        }

        hasTarget = !InputManager.I.IsLocked && Owner.TargetController.TryGetTargetCharacter(out var target) && !target.IsDead();
        if (hasTarget)
        {
            lastHasTargetTime = Clock.RealTime;
            Music.Follow(Owner.TargetController);
        }

        if (Clock.RealTime - lastHasTargetTime > ReleaseAutoAttackDelay)
            FinishAutoAttack();
        else if (IsFighting)
            AutoAttack();
        Music.StopWhenOver();
    }

    void AutoAttack()
    {
        if (Clock.RealTime < nextAttackTime || !Owner.IsGround)
            return;
        var hasJumped = State.JumpedCurrentInput;
        if (!hasJumped && State.Locks.ForbiddenAttack)
            return;
        if (GlobalDataManager.I.SettingManager.EnabledAutoAttack)
            State.Trigger.AutoAttack = !hasJumped && hasTarget;
        nextAttackTime = Clock.RealTime + AttackInterval;
        if (hasTarget)
            CheckLesson();
    }

    void CheckLesson()
    {
        if (Clock.RealTime - lastAttackTime > LongestBreak)
            firstAttackTime = Clock.RealTime;
        lastAttackTime = Clock.RealTime;
        if (lastAttackTime - firstAttackTime > LessonDelay && (Owner as Human).Alive() is { SpPercent: >= 100 })
            EventManager.I.TeachFight();
    }

    /// <summary>Beginners who go on tapping are told that they needn't.</summary>
    void CheckUselessTap()
    {
        if (!IsFighting || !GlobalDataManager.I.SettingManager.EnabledAutoAttack
            || UserManager.I.MyUserModel is not { TutorialStatus: < EndOfHint } || uselessTapCount++ <= UselessTapThreshold)
            return;
        uselessTapCount = 0;
        if (BattleSceneManager.IsValid)
            PanelBattle.InformationManager.Play(
                "タップ１回で、オート攻撃を開始します。", InformationType.Info, HintSeconds, JingleType.Negative);
    }
}
