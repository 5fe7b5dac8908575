/*
 * Drives one enemy each frame according to who owns it: OnFrame follows another client's reports,
 * leads the enemy here, or claims an ownerless one that overlaps the operable rect. None of that
 * starts until SetupAI has produced a graph. TakeOwnership and RemoveOwnerControl switch the owner
 * and keep MmoManager informed. While leading, the target is checked first and only then searched
 * for, and hits and actions feed the same target state.
 */
using System.Collections;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;
using EnemySyncType = Yarv.SpawnPoint.EnemySyncType;

namespace Yarv;

/// <summary>
/// Steers an enemy. One client owns it and runs its graph; the others follow what that one reports. Whoever comes near an enemy without an
/// owner takes it over.
/// </summary>
public sealed partial class BattleAIController : AIController
{
    /// <summary>Seconds out of reach after which the enemy is taken away.</summary>
    const float DetectionValidateRectTime = 5;

    /// <summary>Graphs that are being set up now, for all enemies.</summary>
    static int processing;

    /// <summary>
    /// Counts seconds in a row outside the detection rect; a single frame back inside sets it to 0.
    /// </summary>
    float outOfDetectionCount;
    bool isSetUp;
    /// <summary>
    /// Tells whether the latest hit by a character came from this screen's player, which decides in
    /// OnDeath whether the kill counts for him.
    /// </summary>
    bool isAttackedByUser;

    static BattleAIController() => World.OnReload(static () => processing = 0);

    public override CharacterControlType CharacterType => CharacterControlType.Enemy;

    public override bool IsRemote => NowOwnerType == OwnerType.Others;

    public EnemySyncType SyncType { get; set; }

    /// <summary>What the enemy was made from; null before <see cref="SetupAI"/>.</summary>
    public Enemy? Model { get; private set; }

    /// <summary>Gives the enemy its mind. In play only one gets it at a time.</summary>
    public IEnumerator SetupAI(Enemy enemy)
    {
        // With a limit of 2, a third enemy waits frame by frame until one of the others reaches
        // its finally. No yield lies between this check and the increment, so two enemies cannot
        // take the same place.
        while (processing >= LoadingConfig.Current.CharacterLoad)
            yield return null;
        processing++;
        try
        {
            DeathCondition = DeathSetting.None;
            if (isSetUp && Model?.Ai == enemy.Ai)
                Renew();
            else
            {
                // Building the graph can take several frames, and OnFrame must stay idle
                // meanwhile.
                isSetUp = false;
                yield return SetupGraph(enemy.Ai);
                isSetUp = MyVistrel != null;
            }

            if (isSetUp)
                MyVistrel!.SetTriggerState(VistrelStateTrigger.Init);
            Owner.StateParam.SkillId = 0;
            searchRange.Setup(enemy, Owner.BaseScale);
            Model = enemy;
            // Makes FreeStuckBoss store a new position and refill its timer, instead of comparing
            // with a place from before this setup.
            oldX = null;
        }
        finally
        {
            processing--;
        }
    }

    /// <summary>Empty before there is a graph.</summary>
    public string GetActiveNodeName() => isSetUp ? MyVistrel.ActiveNode?.Name ?? "" : "";

    public override void Initialize()
    {
        base.Initialize();
        lostOwnerTime = LostAIChangeTime + Random.Float(0, LostAIChangeTime);
    }

    public override void OnDamageEntry(DamageData damage)
    {
        lastHitTime = Clock.Time;
        if (damage.Attacker is Character attacker)
        {
            // SetTarget may refuse the attacker, for instance one in a rest room, so Target can be
            // somebody else afterwards.
            SetTarget(attacker);
            isAttackedByUser = attacker.CharacterType == CharacterControlType.User;
        }

        if (!IsLockSendDamage)
            HpNpc.Send(damage, Owner);
    }

    public override void OnDeath()
    {
        base.OnDeath();
        if (isAttackedByUser)
            UserManager.I.MyUser.MainChara.EnchantController?.OnKillEnemy();
        isAttackedByUser = false;
        GlobalVariables.Forget(Object);
    }

    public override void OnAction()
    {
        base.OnAction();
        // Restarts the 10 seconds after which CheckTarget marks the target as one to give up.
        lastActionTime = Clock.Time;
    }

    public override string GetName() => Model?.Name is { Length: > 0 } name ? name : Owner.DataSet.MasterBaseCharacter?.Name ?? "";

    /// <summary>
    /// Outside a battle BattleDepth gives null and the school depth applies. The renderer is read
    /// for bosses only.
    /// </summary>
    public override float GetPositionZ() =>
        BattleDepth(Owner.EnemyCharaType.IsBoss() && Owner.MySkinnedMeshRenderer!.SortingLayerId == SortingLayerID.BackCharacter ? BattleDepthType.BackCharacter : BattleDepthType.EnemyCharacter)
        ?? SchoolDepthValue.Get(BattleDepthType.EnemyCharacter);

    public override void OnTargetedByUser()
    {
        base.OnTargetedByUser();
        TellPanel(Owner);
    }

    public override void OnRemoveTargetByUser()
    {
        base.OnRemoveTargetByUser();
        TellPanel(null);
    }

    public override void Cleanup()
    {
        GlobalVariables.Forget(Object);
        RemoveOwnerControl();
        Target = null;
        chaseGiveUpTarget = null;
        outOfDetectionCount = 0;
        isAttackedByUser = IsLockSendDamage = NoSyncPointFlg = RandomTargetSystem = IsReturnTerritoryFlg = false;
        AttackHoldDir = StatusHoldDir = IsNoComplementsX = IsNoComplementsY = false;
        base.Cleanup();
    }

    protected override void OnFrame()
    {
        // IsOutOfReach also sets visibility and counts time, so it runs even while StateParam is
        // disabled. Once it returns true the character has been invalidated and the frame must
        // end.
        if (!isSetUp || Owner == null || IsOutOfReach())
            return;
        if (!Owner.StateParam.Enabled)
            return;
        MyVistrel.SwitchValidate(NowOwnerType == OwnerType.Others);
        switch (NowOwnerType)
        {
            case OwnerType.Others:
                Follow();
                break;
            case OwnerType.Myself:
                Owner.StateParam.Reset();
                Lead();
                break;
            case OwnerType.None when Owner.IsOverlapOperableRect:
                TakeOwnership();
                break;
        }
    }

    protected override void OnDestroyed()
    {
        if (MmoManager.IsValid && Owner != null)
            MmoManager.I.RemoveOwnerEnemyData(Owner.SyncId);
        base.OnDestroyed();
    }

    static void TellPanel(Character? target)
    {
        if (UIManager.I.PanelCharacterInformation != null)
            UIManager.I.PanelCharacterInformation!.OnChangeTarget(target);
    }

    /// <summary>Another enemy of the same kind from the pool: its mind begins anew.</summary>
    void Renew()
    {
        MyVistrel.StateMachine.InitVariable();
        Owner.SetState(CharacterStateType.Idle);
        Owner.StateParam.Reset();
    }

    /// <summary>Shows the enemy only in view, and takes it away when it has been far off for long.</summary>
    bool IsOutOfReach()
    {
        if (Owner.MySkinnedMeshRenderer != null)
            Owner.MySkinnedMeshRenderer.Enabled = Owner.IsIgnoreCulling || Owner.IsOverlapValidateRect;
        // Bosses and enemies walking home are never taken away for distance.
        if (Owner.EnemyCharaType.IsBoss() || Owner.IsOverlapDetectionRect || IsReturnTerritoryFlg)
        {
            outOfDetectionCount = 0;
            return false;
        }

        outOfDetectionCount += (float)Clock.Delta;
        if (outOfDetectionCount < DetectionValidateRectTime)
            return false;
        outOfDetectionCount = 0;
        CharacterManager.I.InvalidateCharacter(Owner);
        return true;
    }

    void TakeOwnership()
    {
        LockMovement(false);
        // Leading begins with the next frame, because OnFrame has already chosen its case for this
        // one.
        NowOwnerType = OwnerType.Myself;
        MmoManager.I.SetOwnerEnemyData(Owner);
        StatusNpc.Send(Owner);
        Forget();
    }

    /// <summary>Nobody steers the enemy until somebody is near.</summary>
    void RemoveOwnerControl()
    {
        // Must come before the owner is set to None, or this check could no longer tell that the
        // enemy was following.
        if (NowOwnerType == OwnerType.Others)
            EndFollowing();
        LockMovement(false);
        NowOwnerType = OwnerType.None;
        if (MmoManager.IsValid)
            MmoManager.I.RemoveOwnerEnemyData(Owner.SyncId);
        Forget();
    }

    void LockMovement(bool isLocked) => Owner.StateParam.IsLockMovement = isLocked;

    void Lead()
    {
        // Ownership ends in the first frame outside the detection rect, while removal waits for
        // the 5 seconds in IsOutOfReach.
        if (!Owner.IsOverlapDetectionRect && !IsReturnTerritoryFlg)
        {
            RemoveOwnerControl();
            return;
        }

        var locks = Owner.StateParam.Locks;
        // The graph stops only when attack and movement are both forbidden; with just one of them
        // it runs on.
        if (locks.ForbiddenAttack && locks.ForbiddenMove != 0)
            MyVistrel.Disable();
        else
            MyVistrel.Enable();
        // Comes before the search, so a target dropped here can be replaced in the same frame, and
        // one marked for giving up is let go there if it is out of range.
        CheckTarget();
        if (MyVistrel.StateMachine.NonActiveFlg)
            return;
        // A moving boss with a target is only checked for being stuck. Others search every frame,
        // but a randomly chosen target is kept until it is null.
        if (Owner.EnemyCharaType.IsBoss() && Target != null && Owner.CurrentStateType.IsMoving())
            FreeStuckBoss();
        else if (!RandomTargetSystem || Target == null)
            SearchPlayer();
    }
}
