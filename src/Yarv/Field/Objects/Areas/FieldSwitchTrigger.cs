/*
 * Runs a gate as one coroutine that puts a question to the room and acts on the answer. A touch,
 * or a change from Wait to Active with the player inside, calls Ask, which starts StartProcess and
 * keeps it in process, so that no second run begins beside it. The answer comes in by
 * ParseParameters and ChangeState, which set isPassed, while StartProcess looks at that field in
 * each frame. It then plays the pass event, plays the refusal, leads the player out, or offers the
 * waves that may end in Fight.
 */
using System.Collections;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A gate in the field. Whoever walks in asks the room whether he may pass. If waves stand in his way, he can take them on; otherwise he is
/// led out again.
/// </summary>
public sealed class FieldSwitchTrigger : PlacementObject
{
    /// <summary>Seconds that the room has to answer.</summary>
    const double AnswerTime = 10;

    [Stored] public BoxCollider2D Area;

    /// <summary>0 where waves aren't in the way.</summary>
    int waveDungeonId;

    int waveEventId;
    FieldEvent passEvent;
    FieldEvent refuseEvent;
    FieldEvent fightEvent;
    float enterPositionX;
    float exitPositionX;
    Routine? process;

    /// <summary>What the room says; null while it is being asked.</summary>
    bool? isPassed;

    /// <param name="Id">Below 1 for none.</param>
    readonly record struct FieldEvent(int Id, bool IsEveryPlay);

    /// <summary>
    /// False both before the first run and after one has ended, so the gate can be asked again.
    /// </summary>
    bool IsPlayingEvent => process is { Ended: false };

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<FieldSwitchTriggerParams>();
        // Only the first condition of type WaveEvent counts; others are passed over.
        waveDungeonId = told.Conditions.Find(static one => one.Type == FieldSwitchTriggerParams.ConditionType.WaveEvent).Value;
        passEvent = new FieldEvent(told.PassEvent, told.IsPassEventRepeated);
        refuseEvent = new FieldEvent(told.RefuseEvent, told.IsRefuseEventRepeated);
        fightEvent = new FieldEvent(told.FightEvent, told.IsFightEventRepeated);
        waveEventId = told.Waves;
        (enterPositionX, exitPositionX) = (told.EnterX, told.ExitX);
        (Area.Offset, Area.Size) = (told.Offset, told.Size);
    }

    /// <summary>The room's answer counts also when it changes nothing.</summary>
    public override void ParseParameters(StatusGimmickApiParam param) => ChangeState((PlacementObjectState)param.State, false);

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        // Read before the base call, which may change MyState.
        var wasWaiting = MyState == PlacementObjectState.Wait;
        base.ChangeState(state, sendParams);
        // Other states leave isPassed alone, so a Wait that arrives during the question doesn't
        // end the waiting.
        isPassed = state switch
        {
            PlacementObjectState.Completed => true,
            PlacementObjectState.Active => false,
            _ => isPassed,
        };
        // A player who stood inside during Wait was turned down by IsTouchEvent and may cause no
        // new touch, so the question is put for him here.
        if (wasWaiting && state == PlacementObjectState.Active && !IsPlayingEvent && LocalPlayer.MainChara() is { Hp: > 0 } player
            && Area.Bounds.Contains(player.GetPosition2D()))
            Ask();
    }

    public override void FinalForCache()
    {
        // Keeps a run from going on after the object is put away, and lets IsPlayingEvent start
        // out false at its next use.
        process?.Stop();
        process = null;
        base.FinalForCache();
    }

    protected override bool IsTouchEvent(Collider2D coll) =>
        MyState == PlacementObjectState.Active && !IsPlayingEvent && coll.OwnCharacter() is { Hp: > 0 };

    protected override void OnTouchEvent(Collider2D coll) => Ask();

    void Ask() => process = Run(StartProcess());

    IEnumerator StartProcess()
    {
        // Has to be read before the loop below, after which play has always begun. It marks a
        // player who was already in the gate while the scene loaded.
        var isChangeScene = !BattleSceneManager.IsInPlay;
        while (!BattleSceneManager.IsInPlay || InputManager.I.IsLocked || CommonEventAction.IsPlayingEventOrTalk())
            yield return null;
        using var input = FieldInput.Lock(this);
        var user = UserManager.I.MyUser;
        user.StartEvent(true);
        try
        {
            // Cleared before sending, so that neither an old answer counts nor a quick new one is
            // wiped out.
            isPassed = null;
            if (!SendParamater())
                yield break;
            // If the time runs out, isPassed stays null, neither branch below is taken and the
            // player stays where he is.
            for (var left = AnswerTime; isPassed is null && left > 0; left -= Clock.Delta)
                yield return null;
            // After a refusal, a gate without waves plays only its event. With waves, a player who
            // was inside at loading is led out unasked, and one who walked in gets the offer.
            if (isPassed is true)
                yield return Play(passEvent);
            else if (isPassed is false)
                yield return waveDungeonId == 0 ? Play(refuseEvent) : isChangeScene ? MoveExit() : OfferWaves();
        }
        finally
        {
            user.EndEvent();
        }
    }

    IEnumerator OfferWaves()
    {
        // Returns only when the event is over, so the panel doesn't open on top of it.
        yield return Play(refuseEvent);
        var isWanted = false;
        // Without master data for the waves no panel opens, isWanted stays false and the player is
        // led out.
        if (MasterDataManager.I.MasterWaveEvents.Get(waveEventId) is { } waves)
            yield return UIManager.I.PreparePanel<PanelWaveBattleUI>(panel =>
            {
                panel.Setup(waves, answer => isWanted = answer);
                return panel.SetupRenderTexture();
            }, this).Attend();

        // Checked after the answer, as the season can end while the panel is open.
        if (isWanted && IsSeasonOver())
        {
            yield return new Dravik.WaitForCallback(done =>
                UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.END_EVENTDUNGEON), DialogType.Yes, onCompleteClose: _ => done()));
            isWanted = false;
        }

        yield return isWanted ? Fight() : MoveExit();
    }

    IEnumerator Fight()
    {
        yield return Play(fightEvent);
        MasterDungeon? dungeon = null;
        yield return NetworkManager.Request(
            new MasterDataDungeonsApi { Param = { DungeonIds = [waveDungeonId] } }, answer => dungeon = answer.Dungeons.FirstOrDefault());
        // Null when the answer holds no dungeon; the run ends before any dungeon data is touched.
        if (dungeon is null)
        {
            UIManager.I.OpenDialog("データが取得できませんでした", DialogType.Close);
            yield break;
        }

        GlobalDataManager.I.DungeonResumeData.SetDungeon(DungeonType.Normal, 0);       // nothing opens when the player is back
        // Set up before the matching, and so undone below if no room is found.
        GlobalDataManager.I.DungeonManager.Setup(dungeon);
        yield return new Dravik.WaitForCallback(done => MmoManager.I.CreateMatchingJoin(dungeon.Id, hasRoom =>
        {
            if (!hasRoom)
                GlobalDataManager.I.DungeonManager.Refresh();       // its rules don't hold in the field
            // Called with or without a room, since the coroutine waits for it.
            done();
        }));
    }

    /// <summary>
    /// True only in an event field, when no season on the list belongs to the current province.
    /// </summary>
    static bool IsSeasonOver() => ProvinceScheduler.IsEventField
        && !ProvinceScheduler.I.GetEventProvinecDataList().Any(season => season.MasterProvince?.Id == GlobalDataManager.I.CurrentProvinceID);

    /// <summary>Once in the life of an account, or each time.</summary>
    IEnumerator Play(FieldEvent wanted)
    {
        if (wanted.Id < 1)
            yield break;
        // A repeated event skips the question about the history; one already seen is passed over
        // and the caller goes on at once.
        var isNew = wanted.IsEveryPlay;
        if (!isNew)
            yield return new Dravik.WaitForCallback(done => EventManager.I.CheckNotPlayVistrel(wanted.Id, answer =>
            {
                isNew = answer;
                done();
            }));
        if (isNew)
            yield return new Dravik.WaitForCallback(done =>
                EventManager.I.PlayEvent(wanted.Id, GetPosition2D() + new Vector2(enterPositionX, 0), onFinish: done));
    }

    /// <summary>Out on the left.</summary>
    IEnumerator MoveExit()
    {
        if (LocalPlayer.MainChara() is not { } player)
            yield break;
        // With the gate at x 20, a width of 4 and an exitPositionX of 1, he walks to 20 - (2 + 1)
        // = 17.
        var target = Transform.Position - new Vector3(Area.Size.X / 2 + exitPositionX, 0, 0);
        yield return player.MoveController.PlayAutoMove(target);
    }
}
