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
    Routine? work;
    Tween? shake;
    Vector3? prevCollectPosition;
    float gauge;
    float gaugeRate;

    /// <summary>The room knows of the work, which goes on until the last blow.</summary>
    bool isReported;

    bool hasReward;

    /// <summary>Since the object last was whole.</summary>
    bool hasCollected;

    /// <summary>The collecting character has just struck.</summary>
    public static bool ReactionFlag { get; set; }

    /// <summary>
    /// The room has given something from this object. It may be things that fly by themselves. What comes too late belongs to no work.
    /// </summary>
    public void OnReward() => hasReward = isReported;

    /// <summary>Holds a find back until the character is done. Without one at work it flies at once.</summary>
    public virtual void ReserveReward(MasterItem itemModel, int itemNum, int index, BaseObject droper, Character catcher)
    {
        var find = new Catch(itemModel, itemNum, catcher);
        if (isReported)
            finds.Add(find);
        else
            Give(find);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (work is { Waiting: true })
            Attend();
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
        (collector, gauge, gaugeRate) = (human, 0, human.EnchantController.GetCollectValueRate((int)CollectionType));
        work = Run(Collect(human));
    }

    /// <summary>Whichever way it ends, the character is free again, and has what has come for it.</summary>
    IEnumerator Collect(Human human)
    {
        try
        {
            (human.StateParam.Trigger.Collecting, human.StateParam.IsCompletedCollect, ReactionFlag) = (false, false, false);
            Show(ActivateInCollectingObjects, true);
            balloon!.Bounce();
            Stir();
            yield return WalkToPlace(human);
            human.StopMoveToPoint();
            human.IsLeft = Transform.Position.X < human.Transform.Position.X;
            OnCompleteForceMove(human);
            while (gauge < MaxNum)
                yield return null;
            if (human.CurrentStateType == CharacterStateType.Collecting)
                yield return Report(human);
        }
        finally
        {
            EndCollecting(human);
        }
    }

    /// <summary>The character stays on its side of the object, and comes no nearer than an obstacle or the end of a floor lets it.</summary>
    IEnumerator WalkToPlace(Human human)
    {
        var (from, place) = (human.Transform.Position, Transform.Position);
        if (prevCollectPosition is { } before && Vector3.DistanceSquared(before, from) <= SamePlace)
            yield break;
        var distance = Works[CollectionType].Distance;
        place.X += place.X < from.X ? distance : -distance;
        if (!human.MoveToPoint(place, CharacterMoveType.Walk))
            yield break;
        var (deadline, way) = (Clock.Time + WalkStartTime, float.NegativeInfinity);
        do
        {
            yield return null;
            var x = human.Transform.Position.X * human.MoveDirection;
            if (x >= way + LeastStep)
                (deadline, way) = (double.Max(deadline, Clock.Time + StuckTime), x);
        }
        while (Clock.Time <= deadline && !human.CheckMoveToPosition() && !human.StageHitCheck.IsStandingOnEnd());
    }

    /// <summary>What goes on through all steps of the work: the object answers, the gauge fills, and the character may leave.</summary>
    void Attend()
    {
        if (ReactionFlag)
            React();
        if (collector == null || IsInterrupted(collector) || WantsToLeave(collector))
        {
            work!.Stop();
            return;
        }

        if (isReported)
            return;
        gauge = float.Min(gauge + TapValue * GaugeSpeed * gaugeRate * (float)Clock.Delta, MaxNum);
        if (balloon != null)
            balloon.SetGaugeParam(gauge / MaxNum);
    }

    /// <summary>By a blow, a skill, or another of the party who takes over.</summary>
    static bool IsInterrupted(Human human) => !human.IsMainCharacter || human.CurrentStateType switch
    {
        CharacterStateType.Idle or CharacterStateType.Collecting => false,
        CharacterStateType.SkillAttack or CharacterStateType.Damaged or CharacterStateType.HitBack or CharacterStateType.Down
            or CharacterStateType.ReservationDeath or CharacterStateType.Dying => true,
        _ => !human.StateParam.Locks.EventMove,
    };

    /// <summary>Once the room was told, only a jump or a drop breaks off.</summary>
    bool WantsToLeave(Human human)
    {
        var state = human.StateParam;
        return !isReported && state.TriedMoveType == CharacterMoveType.Run || state.JumpedCurrentInput || state.Trigger.Jump
            || state.Input.IsDownFlick;
    }

    /// <summary>Tells the room, and works on until there is an answer.</summary>
    IEnumerator Report(Human human)
    {
        isReported = true;
        var defence = human.DefenseStateController;
        defence.SetStateTimer(DefenseState.AvoidDamage, TimeOut);
        SetCollectAction();
        defence.SetStateTimer(DefenseState.NoReaction, TimeOut);
        for (var end = Clock.Time + TimeOut; !hasReward && Clock.Time < end;)
            yield return null;
        if (!hasReward)
            UIManager.I.MessageBalloons.PopMessageSystem(human, "取れなかった…");
        while (hasReward && human.CurrentStateType == CharacterStateType.Collecting && !human.StateParam.IsCompletedCollect)
        {
            human.FinishFlg = true;     // the blow under way is the last
            yield return null;
        }
    }

    /// <summary>Tells the room that the player's character has done its work.</summary>
    protected bool SetCollectAction() => IsActiveState && SendParamater();

    void EndCollecting(Human human)
    {
        Show(ActivateInCollectingObjects, false);
        if (balloon != null)
        {
            balloon.SetGaugeParam(0);
            balloon.ApplyGaugeParam();
        }

        var (wasReported, isDone) = (isReported, hasReward);
        (collector, isReported, hasReward) = (null, false, false);
        if (human != null)
            Free(human, isDone);
        if (isDone)
            Succeed();
        if (wasReported && !IsActiveState)
            ShowUsedUp();
    }

    void Succeed()
    {
        hasCollected = true;
        completeSound?.Play();
        if (LocalPlayer.Hud() is { } hud)
        {
            hud.IsPlayCatchItemVoice = true;
            finds.ForEach(Give);
        }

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
