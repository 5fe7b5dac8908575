using System;
using System.Collections;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using Engine;

namespace Yarv;

/// <summary>
/// Plays the timelines of one character, one at a time. Each step lets happen what lies between the last step and this one, and then
/// moves the time on.
/// </summary>
public sealed class ActionObjectPlayer
{
    /// <summary>Before the first moment, so that what happens at 0 happens, too.</summary>
    const float BeforeStart = -0.001f;

    /// <summary>How far before its end an action holds, and after its begin the next one starts.</summary>
    const float Margin = 0.001f;

    static Action<string, bool, float, ActionEventParam>? onPlaySE;

    readonly List<AttackCollision> hits = new(3);
    readonly List<EffectTicket> effects = new(10);
    readonly Dictionary<string, Transform?> transforms = new(3);
    readonly ConditionalWeakTable<ActionObjectEventOrderingAction, Action> bindActions = [];
    readonly List<(ActionObjectEvent Event, bool Ends)> due = new(10);
    readonly List<ActionObjectEvent> open = new(4);
    readonly ActionEventParam param = new();
    readonly Action<AttackCollision> onHitEnded;

    ActionObject? action;
    int actionIndex;
    int loopCount;
    float speed = 1;

    /// <summary>Where the next step stands in the action, and up to where the action has been played.</summary>
    float time;

    float playedTime;
    Progress progress;

    /// <summary>Changes whenever a timeline begins or ends, be it in the midst of a step.</summary>
    int run;

    /// <summary>What the last step made of the action.</summary>
    enum Progress
    {
        Goes,

        /// <summary>It begins anew.</summary>
        Loops,

        /// <summary>Its time is up; what lies at its very end hasn't happened yet.</summary>
        Ends,

        /// <summary>It is over with all that belongs to it.</summary>
        Cut,
    }

    public ActionObjectPlayer() => onHitEnded = hit => hits.Remove(hit);

    /// <summary>There is an action to play. Others may end the timeline so.</summary>
    public bool IsPlaying { get; set; }

    /// <summary>Sets who plays the sounds of all timelines: name, in space, pitch and who plays the timeline.</summary>
    public static void SetOnPlaySE(Action<string, bool, float, ActionEventParam> action) => onPlaySE = action;

    public static void PlaySE(string name, bool is3d, float pitch, ActionEventParam eventParam) =>
        onPlaySE?.Invoke(name, is3d, pitch, eventParam);

    /// <summary>Prepares a timeline; the next step begins it.</summary>
    public void Setup(ActionObjectTable? table)
    {
        if (table == null)
            return;
        effects.Clear();
        ResetHitList();     // an action on landing takes over without a clean-up
        Begin(true);
    }

    /// <summary>Ends the timeline with its effects, but for those that may play on.</summary>
    public void Cleanup(bool forceDestroyEffect)
    {
        due.Clear();
        CloseAll();
        Begin(false);
        RunDue();
        DestroyAllEffects(forceDestroyEffect);
    }

    /// <summary>Ends the timeline's hit boxes.</summary>
    public void ResetHitList()
    {
        foreach (var hit in hits)
            (hit.LifeTime, hit.IsEnterDamage) = (0, false);
        ForgetHits();
    }

    /// <summary>Plays a timeline outside of the character's states.</summary>
    public void PlayDirectly(Character owner, ActionObjectTable table, Action? onComplete = null)
    {
        owner.StateParam.IsEndAction = false;
        Setup(table);
        CharacterManager.I.Run(PlayDirectlyRoutine(owner, table, onComplete));
    }

    /// <summary>Takes the first pose.</summary>
    public void ApplyAnimation(Character owner, ActionObjectTable table)
    {
        if (table.ActionObjects.Length > 0)
            table.ActionObjects[0].PlayAnime(owner);
    }

    public void SetSpeed(float value)
    {
        speed = value;
        foreach (var ticket in effects)
            if (ticket.Effect.Alive() is { } effect)
                effect.SetSpeed(value);
    }

    /// <summary>Keeps an effect that the timeline has begun.</summary>
    public void AddEffect(EffectController? effect)
    {
        if (effect == null)
            return;
        effects.Add(new EffectTicket(effect));
        if (speed != 0)
            effect.SetSpeed(speed);
    }

    /// <summary>By which cameras the effects are seen, with all their parts.</summary>
    public void SetEffectLayer(int layer)
    {
        foreach (var ticket in effects)
            if (ticket.Effect.Alive() is { } effect && effect.Object.Layer != layer)
                effect.Object.SetLayer(layer, children: true);
    }

    /// <summary>Keeps a hit box that the timeline has made, until it ends.</summary>
    public void AddHit(AttackCollision hit)
    {
        hits.Add(hit);
        hit.Ended = onHitEnded;
    }

    /// <summary>Finds a bone by name. What has been found is remembered.</summary>
    public Transform? SearchTransform(Character owner, string name)
    {
        if (!transforms.TryGetValue(name, out var found) || found == null)
            transforms[name] = found = owner.SearchTransform(name);
        return found;
    }

    /// <summary>Prepares the calls that a timeline makes to the character.</summary>
    public void SetupActionBinder(IReadOnlyDictionary<string, Action<object[]>> methods, ActionObjectTable? table)
    {
        if (table == null)
            return;
        foreach (var part in table.ActionObjects)
            foreach (var ev in part.Events)
                if (ev is ActionObjectEventOrderingAction call
                    && table.GetOrderingAction(call.DispName) is { } ordered && call.Bind(ordered, methods) is { } calls)
                    bindActions.AddOrUpdate(call, calls);
    }

    public void PlayEventDelegate(ActionObjectEventOrderingAction ev)
    {
        if (bindActions.TryGetValue(ev, out var calls))
            calls();
    }

    /// <summary>One step, as long as the frame or tick that it runs in.</summary>
    /// <param name="enchantIds">What the owner has; null asks it.</param>
    /// <param name="state">Null outside of the owner's states.</param>
    public void UpdateActionObject(Character owner, IReadOnlyList<int>? enchantIds, ICharacterActionState? state, ActionObjectTable? table)
    {
        if (table == null || !IsPlaying)
            return;
        (param.Owner, param.State) = (owner, state);
        due.Clear();
        switch (progress)
        {
            case Progress.Loops:
                EndPass(action!);
                BeginPass(owner);
                loopCount++;
                break;
            case Progress.Ends:
                EndPass(action!);
                goto case Progress.Cut;
            case Progress.Cut:
                Next(table!, enchantIds ?? owner.EnchantController.GetAllEnchantIds());
                BeginPass(owner);
                break;
        }

        IsPlaying = action is not null;
        if (action is not null)
            Play(action, owner);
        var current = run;
        RunDue();
        if (run == current && IsPlaying && progress == Progress.Cut)
            ResetHitList();
    }

    /// <summary>A finish type's condition on the owner; false for those that have none.</summary>
    static bool IsFinished(ActionFinishType type, Character owner) => type switch
    {
        ActionFinishType.ClampGround or ActionFinishType.LoopGround or ActionFinishType.EndOrGround => owner.StateParam.IsGround,
        ActionFinishType.LoopWall => owner.StateParam.IsHitWall,
        ActionFinishType.LoopWallGround => owner.StateParam.IsGround || owner.StateParam.IsHitWall,
        ActionFinishType.LoopMovePoint => owner.CheckMoveToPosition(),
        _ => false,
    };

    void Begin(bool plays)
    {
        run++;
        IsPlaying = plays;
        (action, actionIndex, time, progress) = (null, -1, 0, Progress.Cut);
    }

    /// <summary>Goes on to the next action that the owner plays.</summary>
    void Next(ActionObjectTable table, IReadOnlyList<int> enchantIds)
    {
        var actions = table.ActionObjects;
        do
            actionIndex++;
        while (actionIndex < actions.Length && !actions[actionIndex].CheckEnchantAction(enchantIds));
        action = actionIndex < actions.Length ? actions[actionIndex] : null;
        loopCount = 0;
    }

    void BeginPass(Character owner)
    {
        playedTime = BeforeStart;
        action?.PlayAnime(owner);
    }

    void Play(ActionObject current, Character owner)
    {
        time = MathF.Min(time, current.Time);
        Reach(current, time);
        CloseUntil(time);
        playedTime = time;
        progress = Advance(current, owner);
        if (progress != Progress.Cut)
            return;
        if (loopCount == 0)
            Reach(current, current.Time);
        CloseAll();
    }

    void EndPass(ActionObject current)
    {
        Reach(current, current.Time);
        CloseAll();
    }

    /// <summary>Moves the time on, as the action's finish type wants it.</summary>
    Progress Advance(ActionObject current, Character owner)
    {
        var type = current.FinishType;
        var next = time + (float)Clock.Delta * speed;
        if (owner.FinishFlg)
        {
            owner.FinishFlg = false;
            if (type != ActionFinishType.None)
            {
                time = 0;
                return Progress.Cut;
            }
        }

        // What holds from the beginning ends a timeline only in its second step.
        if (time > 0 && IsFinished(type, owner))
        {
            time = Margin;
            return Progress.Cut;
        }

        if (next < current.Time)
        {
            time = next;
            return Progress.Goes;
        }

        switch (type)
        {
            case ActionFinishType.None:
                time = next - current.Time;
                return Progress.Ends;
            case ActionFinishType.EndOrGround:
                time = next - current.Time;
                return Progress.Cut;
            case ActionFinishType.Clamp or ActionFinishType.ClampGround:
                time = current.Time - Margin;
                return Progress.Goes;
            case var _ when current.MaxLoopCount > 0 && loopCount + 1 >= current.MaxLoopCount:
                time = Margin;
                return Progress.Cut;
            default:
                time = next - current.Time;
                return Progress.Loops;
        }
    }

    /// <summary>Notes what happens up to a moment.</summary>
    void Reach(ActionObject current, float until)
    {
        if (loopCount > 0 && !current.EnabledLoopEvent)
            return;
        foreach (var ev in current.Events)
        {
            if (ev.Time <= playedTime || ev.Time > until)
                continue;
            due.Add((ev, false));
            if (ev.Length > 0)
                open.Add(ev);
        }
    }

    void CloseUntil(float until)
    {
        for (var i = 0; i < open.Count; i++)
            if (open[i].Time + open[i].Length <= until)
            {
                due.Add((open[i], true));
                open.RemoveAt(i--);
            }
    }

    void CloseAll() => CloseUntil(float.PositiveInfinity);

    void RunDue()
    {
        var current = run;
        for (var i = 0; i < due.Count && run == current; i++)
        {
            var (ev, ends) = due[i];
            if (ends)
                ev.OnEnd(param);
            else
                ev.OnReach(param);
        }
    }

    void ForgetHits()
    {
        foreach (var hit in hits)
            hit.Ended = null;
        hits.Clear();
    }

    void DestroyAllEffects(bool force)
    {
        foreach (var ticket in effects)
            if (ticket.Effect.Alive() is { } effect && (force || !effect.IsPlayFinish))
                effect.Cleanup();
    }

    IEnumerator PlayDirectlyRoutine(Character owner, ActionObjectTable table, Action? onComplete)
    {
        while (IsPlaying && owner != null)
        {
            UpdateActionObject(owner, null, null, table);
            yield return null;
        }

        Cleanup(false);
        if (owner != null)
            owner.StateParam.IsEndAction = true;
        onComplete?.Invoke();
    }
}
