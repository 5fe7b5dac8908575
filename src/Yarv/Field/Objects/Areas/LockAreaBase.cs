using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Closes a stretch of a field round the player until the fight in it is won. Its graph decides: it learns who has come in, and by which
/// numbers it finds the doors and those who let enemies come. The area itself shows what has been decided.
/// </summary>
public abstract class LockAreaBase : PlacementObjectVistrel, IGimmickEventListeners
{
    const string TargetVariable = "TargetObject";
    const string DoorVariable = "DoorEventId";
    const string GeneratorVariable = "GeneratorEventId";
    const string BossMusic = "BGM_area_boss02";

    // Set in the open field to 0: in each visit of a dungeon one opening and one closing event are played.
    const string OpeningSeenKey = "StartEventID";
    const string ClosingSeenKey = "CompEventID";

    const double PauseBeforeJoy = 0.5;
    const double JoyTime = 1;

    [Stored] public BoxCollider2D TargetArea;

    int doorEventId = -1;
    int generatorEventId = -1;
    int openEventId;
    int completeEventId;
    bool isTargetNew;

    /// <summary>What has been shown already.</summary>
    PlacementObjectState shownState;

    Routine? completion;

    public PlacementObject[] Doors { get; private set; } = [];

    public PlacementObject[] Generators { get; private set; } = [];

    public List<int> TargetEventIds => [doorEventId, generatorEventId];

    public override bool IsToldAgain => HasChanged;

    public override int IntParamNum => base.IntParamNum + 4;

    protected override IReadOnlyList<string> KeyList { get; } = [TargetVariable, DoorVariable, GeneratorVariable];

    static bool IsBossField => GameCameraBase.CheckBossField();

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LockAreaBaseParams>();
        (doorEventId, generatorEventId, openEventId, completeEventId) = (told.Doors, told.Enemies, told.OpenEvent, told.EndEvent);
        (isTargetNew, shownState) = (false, PlacementObjectState.Wait);
    }

    /// <summary>An area that was won before the player came has nothing left to show.</summary>
    public override void LatedSetupData()
    {
        Doors = PlacementObjectManager.I.FindPlacementObjects(doorEventId);
        foreach (var door in Doors)
        {
            door.IsSync = false;        // each client moves them by itself
            door.ChangeState(PlacementObjectState.Wait, false);
        }

        Generators = PlacementObjectManager.I.FindPlacementObjects(generatorEventId);
        if (MyState == PlacementObjectState.Completed)
        {
            shownState = MyState;
            completion = PlacementObjectManager.I.Run(TellEndInPlay());
        }

        base.LatedSetupData();
    }

    public override void OnUpdate()
    {
        if (!IsSetupVistrel)
            return;
        base.OnUpdate();
        if (isTargetNew && TargetController.TryGetTargetObject(out var target))
            MyVistrel!.StateMachine.SetVariable(TargetVariable, target.Object);
        isTargetNew = false;
        if (MyState == shownState || MyState == PlacementObjectState.Completed && IsBossField && !IsBossDestroyed())
            return;
        if (MyState == PlacementObjectState.Completed)
            completion = PlacementObjectManager.I.Run(Complete());
        else if (MyState == PlacementObjectState.Active)
            ShowOpening();
        shownState = MyState;
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        if (state == MyState)
            return;
        MyState = state;
        OnChangeState(state);
        if (sendParams && !SendParamater() && BattleSceneManager.IsInPlay && !MmoManager.I.IsConnectionRoom(true))
            GiveUp();
    }

    public override void FinalForCache()
    {
        StopCompletion();
        base.FinalForCache();
    }

    protected virtual void OnChangeState(PlacementObjectState state)
    {
    }

    protected override void InitializeVariable()
    {
        MyVistrel!.StateMachine.SetVariable(DoorVariable, doorEventId);
        MyVistrel.StateMachine.SetVariable(GeneratorVariable, generatorEventId);
        base.InitializeVariable();
    }

    protected override void OnTouchEvent(Collider2D coll)
    {
        OnTouchEventEnabled(coll);
        base.OnTouchEvent(coll);
    }

    /// <summary>Before play begins, the room wouldn't hear who was caught.</summary>
    protected override bool IsTouchEvent(Collider2D coll) => BattleSceneManager.IsInPlay && base.IsTouchEvent(coll);

    /// <summary>Who stands inside when play begins counts, too.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        if (MyState != PlacementObjectState.Wait || TargetController.HasTargetObject)
            return;
        foreach (var body in target.MyColliders ?? [])
            if (body.Trigger && IsTouchEvent(body))
            {
                OnTouchEvent(body);
                return;
            }
    }

    protected virtual void OnTouchEventEnabled(Collider2D coll)
    {
        isTargetNew = true;
        TargetController.SetTarget(coll.OwnCharacter());
    }

    protected override void OnDestroyed()
    {
        StopCompletion();
        base.OnDestroyed();
    }

    /// <summary>Those whom the boss has called may still be on their way out, unseen.</summary>
    static bool IsBossDestroyed()
    {
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
            if (!enemy.IsSummon() || enemy.IsVisible)
                return false;
        return CharacterManager.I.GetDeadCharacterList(TeamID.Enemy).Count == 0;
    }

    /// <summary>The player's character is glad, as soon as it stands. Whoever plays by then is.</summary>
    static IEnumerator Celebrate()
    {
        using var input = InputManager.I.Lock(typeof(LockAreaBase));
        yield return LocalPlayer.MainChara().WaitUntilStanding();
        yield return Yielders.Get((float)PauseBeforeJoy);
        if (LocalPlayer.MainChara() is not { Hp: > 0 } winner)
            yield break;
        winner.Emotion(0, true);
        yield return Yielders.Get((float)JoyTime);
    }

    void ShowOpening()
    {
        if (openEventId >= 1 && Settings.Int(OpeningSeenKey) == 0)
        {
            if (IsBossField)
                BulletManager.I.DeleteBullet();
            Settings.Set(OpeningSeenKey, 1);
            EventManager.I.PlayEvent(openEventId);
            return;
        }

        if (IsBossField)
            SoundManager.I.RequestBGM(BossMusic, 1, 0.5f, SoundManager.BOSS_BGM_PRIORITY);
        EventManager.I.CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger.EnteredLockArea, EventId);
    }

    IEnumerator Complete()
    {
        var isBossField = IsBossField;
        if (isBossField && BattleSceneManager.IsInPlay && LocalPlayer.MainChara() is { Hp: > 0 })
            yield return Celebrate();
        if (Doors.Length > 0 && BattleSceneManager.IsInPlay && LocalPlayer.Hud() != null)
            PanelBattle.InformationManager.Play("先に進めるようになった！", InformationType.Info, 1, JingleType.Positive);
        if (completeEventId > 0 && Settings.Int(ClosingSeenKey) == 0)
        {
            Settings.Set(ClosingSeenKey, 1);
            EventManager.I.PlayEvent(completeEventId, canControlPlayer: true, onFinish: () => TellEnd(isBossField));
        }
        else
            TellEnd(isBossField);
    }

    /// <summary>Before play nobody knows whether this is the field of a boss.</summary>
    IEnumerator TellEndInPlay()
    {
        while (!BattleSceneManager.IsInPlay)
            yield return null;
        TellEnd(IsBossField);
    }

    void TellEnd(bool isBossField)
    {
        if (isBossField)
            EventManager.I.CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger.KnockDownBoss, 0);
        else
            EventManager.I.CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger.ExitedLockArea, EventId);
    }

    /// <summary>Without the room nobody else learns of the fight: the player begins again at the title.</summary>
    void GiveUp()
    {
        UIManager.I.OpenTqxErrorDialog("", true);
        MmoManager.I.DisconnectFromMainRoom();
        MmoManager.I.LockedSendStatus(true);
        if (!TargetController.TryGetTargetCharacter(out var player))
            return;
        player.StateParam.Reset();
        player.MoveController.ForceVelocityX = 0;
        player.SetState(CharacterStateType.Idle);
    }

    void StopCompletion()
    {
        completion?.Stop();
        completion = null;
    }
}
