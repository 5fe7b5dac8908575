using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// The player taps, and his character walks to the object and works while a gauge fills. Then the room is told. Its reward is held back until the
// last blow, and whatever ends the work before gives out what has come by then.
public partial class CollectionObjectBase
{
    /// <summary>Seconds in which the room has to answer.</summary>
    const float TimeOut = 2;

    /// <summary>Seconds in which a character that meets no obstacle has come nearer.</summary>
    const double StuckTime = 0.06;

    const double WalkStartTime = 0.3;
    const float LeastStep = 0.01f;

    /// <summary>Squared distance within which a character stands where it stood before.</summary>
    const float SamePlace = 0.3f;

    const float GaugeSpeed = 5;
    const double PunchTime = 0.1;

    static readonly Vector3 Punch = new(0.1f, 0, 0);

    /// <summary>The balloon's sign, the character's action, and how far from the object it stands.</summary>
    static readonly Dictionary<CollectionType, (ActionBalloonType Symbol, int Action, float Distance)> Works = new()
    {
        [CollectionType.All] = (ActionBalloonType.Harvesting, 0, 0.6f),
        [CollectionType.PlantFelling] = (ActionBalloonType.Harvesting, 1, 1.2f),
        [CollectionType.MetalMining] = (ActionBalloonType.Mining, 2, 2.2f),
        [CollectionType.HightPlace] = (ActionBalloonType.Harvesting, 3, 0.6f),
        [CollectionType.Telepathy] = (ActionBalloonType.Mining, 4, 1),
        [CollectionType.TreasureBox] = (ActionBalloonType.Harvesting, 0, 0.6f),
    };

    /// <summary>Where the gauge is full.</summary>
    [Stored] public float MaxNum = 10;

    [Stored] public float TapValue = 1;

    /// <summary>Shown at each blow; 0 for none.</summary>
    [Stored] public int ReactionEffectId;

    /// <summary>Heard at each blow.</summary>
    [Stored] public string ReactionSeName = "";

    /// <summary>Heard when something was found.</summary>
    [Stored] public string CompleteReactionSeName = Cues.Collected;

    readonly List<Catch> finds = new(1);
    ISoundSource? reactionSound;
    ISoundSource? completeSound;
    Human? collector;
    Routine? report;
    Tween? shake;
    Vector3? prevCollectPosition;
    float gauge;
    float gaugeRate;
    bool hasReward;

    /// <summary>Since the object last was whole.</summary>
    bool hasCollected;

    /// <summary>When the walk counts as blocked, and how far it has come by then; null while the character doesn't walk.</summary>
    (double Deadline, float Way)? walk;

    /// <summary>The collecting character has just struck.</summary>
    public static bool ReactionFlag { get; set; }

    bool IsWaitingForReward => report is not null;

    /// <summary>
    /// The room has given something from this object. It may be things that fly by themselves. What comes too late belongs to no work.
    /// </summary>
    public void OnReward() => hasReward = IsWaitingForReward;

    /// <summary>Holds a find back until the character is done. Without one at work it flies at once.</summary>
    public virtual void ReserveReward(MasterItem itemModel, int itemNum, int index, BaseObject droper, Character catcher)
    {
        var find = new Catch(itemModel, itemNum, catcher);
        if (IsWaitingForReward)
            finds.Add(find);
        else
            Give(find);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (collector != null)
            Work(collector!);
        else if (walk is not null || IsWaitingForReward)
            EndCollecting();        // the character has left the game
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (ReactionEffectId > 0)
            EffectManager.I.PreInstantiateAsync(ReactionEffectId, 1);
        reactionSound = LoadSound(ReactionSeName);
        completeSound = LoadSound(CompleteReactionSeName);
    }

    /// <summary>The character has come to its place and begins.</summary>
    protected virtual void OnCompleteForceMove(Human human)
    {
        human.Collect(Works[CollectionType].Action);
        if (human.EquipController?.CurrentWeapon is { } weapon)
            weapon.SetActive(false);
        human.AttachToolController.Activate(CollectionType, human);
        prevCollectPosition = human.Transform.Position;
    }

    protected void PlayReactionSound() => reactionSound?.Play();

    void ReleaseSounds()
    {
        reactionSound?.Release();
        completeSound?.Release();
    }

    void StartCollecting(Human human)
    {
        collector = human;
        (human.StateParam.Trigger.Collecting, human.StateParam.IsCompletedCollect) = (false, false);
        (gauge, gaugeRate) = (0, human.EnchantController.GetCollectValueRate((int)CollectionType));
        (hasReward, ReactionFlag) = (false, false);
        Show(ActivateInCollectingObjects, true);
        balloon!.Bounce();
        Stir();

        var place = human.Transform.Position;
        if (prevCollectPosition is { } before && Vector3.DistanceSquared(before, place) <= SamePlace || !WalkToPlace(human, place))
            Begin(human);
    }

    /// <summary>The character stays on its side of the object.</summary>
    bool WalkToPlace(Human human, Vector3 from)
    {
        var place = Transform.Position;
        var distance = Works[CollectionType].Distance;
        place.X += place.X < from.X ? distance : -distance;
        walk = (Clock.Time + WalkStartTime, float.NegativeInfinity);
        return human.MoveToPoint(place, CharacterMoveType.Walk);
    }

    void Begin(Human human)
    {
        walk = null;
        human.StopMoveToPoint();
        human.IsLeft = Transform.Position.X < human.Transform.Position.X;
        OnCompleteForceMove(human);
    }

    void Work(Human human)
    {
        if (ReactionFlag)
            React();
        if (IsInterrupted(human) || WantsToLeave(human))
        {
            EndCollecting();
            return;
        }

        if (IsWaitingForReward)
            return;
        gauge = float.Min(gauge + TapValue * GaugeSpeed * gaugeRate * (float)Clock.Delta, MaxNum);
        if (balloon != null)
            balloon.SetGaugeParam(gauge / MaxNum);
        if (walk is { } way)
        {
            if (HasArrived(human, way.Deadline, way.Way))
                Begin(human);
        }
        else if (gauge >= MaxNum)
            report = CharacterManager.I.Run(Report(human));
    }

    /// <summary>Also by another of the party who takes over.</summary>
    static bool IsInterrupted(Human human) => !human.IsMainCharacter || human.CurrentStateType switch
    {
        CharacterStateType.Idle or CharacterStateType.Collecting => false,
        CharacterStateType.SkillAttack => true,
        _ => !human.StateParam.Locks.EventMove,
    };

    /// <summary>Once the room was told, only a jump or a drop breaks off.</summary>
    bool WantsToLeave(Human human)
    {
        var state = human.StateParam;
        return !IsWaitingForReward && state.TriedMoveType == CharacterMoveType.Run || state.JumpedCurrentInput || state.Trigger.Jump
            || state.Input.IsDownFlick;
    }

    /// <summary>Also where an obstacle or the end of a floor lets the character come no nearer.</summary>
    bool HasArrived(Human human, double deadline, float way)
    {
        var x = human.Transform.Position.X * (human.IsLeft ? -1 : 1);
        if (x >= way + LeastStep)
            walk = (double.Max(deadline, Clock.Time + StuckTime), x);
        else if (Clock.Time > deadline)
            return true;
        return human.CheckMoveToPosition() || human.StageHitCheck.IsStandingOnEnd();
    }

    /// <summary>Tells the room and waits for what it gives.</summary>
    IEnumerator Report(Human human)
    {
        var defence = human.DefenseStateController;
        if (human.CurrentStateType == CharacterStateType.Collecting)
        {
            defence.SetStateTimer(DefenseState.AvoidDamage, TimeOut);
            SetCollectAction();
            defence.SetStateTimer(DefenseState.NoReaction, TimeOut);
            for (var end = Clock.Time + TimeOut; !hasReward && Clock.Time < end;)
                yield return null;
            if (!hasReward)
                UIManager.I.MessageBalloons.PopMessageSystem(human, "取れなかった…");
        }

        while (hasReward && human.CurrentStateType == CharacterStateType.Collecting && !human.StateParam.IsCompletedCollect)
        {
            human.FinishFlg = true;     // the blow under way is the last
            yield return null;
        }

        EndCollecting();
    }

    /// <summary>Tells the room that the player's character has done its work.</summary>
    protected bool SetCollectAction() => IsActiveState && SendParamater();

    /// <summary>The character is free again, and has what has come for it.</summary>
    void EndCollecting()
    {
        var (human, waited) = (collector, report);
        (collector, report, walk, gauge) = (null, null, null, 0);
        waited?.Stop();
        Show(ActivateInCollectingObjects, false);
        if (balloon != null)
        {
            balloon.SetGaugeParam(0);
            balloon.ApplyGaugeParam();
        }

        if (hasReward)
            Succeed();
        if (human != null)
            Free(human, isDone: hasReward);
        hasReward = false;
        if (waited is not null && !IsActiveState)
            ShowUsedUp();
    }

    void Succeed()
    {
        hasCollected = true;
        completeSound?.Play();
        if (LocalPlayer.Hud() is { } hud)
            hud.IsPlayCatchItemVoice = true;
        foreach (var find in finds)
            Give(find);
        finds.Clear();
    }

    /// <param name="isDone">The character ends its movement.</param>
    void Free(Human human, bool isDone)
    {
        human.FinishFlg = false;
        human.StopMoveToPoint();
        human.DefenseStateController.SetStateForce(DefenseState.None);
        if (!isDone && human.CurrentStateType == CharacterStateType.Collecting)
            human.SetState(CharacterStateType.Idle);
        if (TaskCharas != null && !TaskCharas!.TaskCharacters.Contains(human))
            LeaveBalloon();
    }

    void Give(Catch find) => BattleSceneManager.I.ShowCatchItem(find.Item, find.Count, 0, this, find.Catcher);

    /// <summary>The object answers a blow.</summary>
    void React()
    {
        ReactionFlag = false;
        if (ReactionEffectId > 0)
            EffectManager.I.Create(ReactionEffectId, Transform.Position);
        PlayReactionSound();
        shake?.Complete();
        shake = new TweenSequence()
            .Append(Transform.Punch(Placement.Position, Punch, PunchTime, 1))
            .Append(Transform.Punch(Placement.Position, -Punch, PunchTime, 1))
            .On(this);
    }

    readonly record struct Catch(MasterItem Item, int Count, Character Catcher);
}
