using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using System.Runtime.CompilerServices;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// Writes the timeline of a skill: its motions one after another, each with what happens on the way. Times are seconds of the motion,
/// lengths are units before and above the feet.
/// </summary>
sealed class Timeline
{
    /// <summary>Below it lie the clips that only timelines play.</summary>
    public const string Clips = "animation/act/";

    /// <summary>Side of the game's template for hit boxes.</summary>
    const float HitTemplate = 0.5f;

    readonly List<NeedResourceInfo> needs = [];
    readonly List<OrderingAction> calls = [];
    readonly List<ActionObject> actions = [];
    readonly List<ActionObjectEvent> events = [];

    /// <param name="clip">Its file, as the game names it.</param>
    /// <param name="most">So often a loop runs at most; 0 for as long as it takes.</param>
    public Timeline Motion(string clip, float seconds, ActionFinishType finish = ActionFinishType.None, int most = 0)
    {
        CloseMotion();
        Need(ResourceType.Animation, Clips + clip);
        actions.Add(new ActionObject { AnimeName = Clips + clip, Time = seconds, FinishType = finish, MaxLoopCount = most });
        return this;
    }

    /// <summary>Carries the character up to its target, as long as that is out of reach. Without one it stays.</summary>
    public Timeline Chase(float speed, float time = 0) =>
        Add(new ActionObjectEventVelocity { Time = time, Type = ActionVelocityType.ToTargetOrNone, Speed = speed });

    public Timeline Push(float time, float speed) =>
        Add(new ActionObjectEventVelocity { Time = time, Type = ActionVelocityType.Force, Speed = speed });

    /// <summary>Strikes everybody in a box once.</summary>
    /// <param name="bone">It carries the box along, which is placed from there.</param>
    public Timeline Hit(float time, float seconds, float width, float height, float ahead, float above, bool shakes = false, string bone = "") => Add(new ActionObjectEventHit
    {
        ParentName = bone,
        Time = time, LifeTime = seconds, Size = new Vector3(width, height, 1) / HitTemplate, Offset = new Vector3(ahead, above, 0), IsOnce = true,
        HitStop = true, ShakeOnHit = shakes,
    });

    /// <summary>From then on the player may go over to something else.</summary>
    public Timeline Open(float time, ActionCancelTarget ways = ActionCancelTarget.Attack | ActionCancelTarget.Move | ActionCancelTarget.RollGuard) =>
        Add(new ActionObjectEventCancel { Time = time, Target = ways });

    /// <summary>Enemies are no obstacle for so long, or until the motion ends.</summary>
    public Timeline Through(float time, float seconds) => Add(new ActionObjectEventToEnemyCollider { Time = time, Duration = seconds });

    public Timeline Gravity(float time, float scale) => Add(new ActionObjectEventGravity { Time = time, Scale = scale });

    /// <summary>Shoots from the muzzle.</summary>
    /// <param name="angle">In degrees.</param>
    /// <param name="bullet">Without it, the weapon's.</param>
    /// <param name="ahead">Of the muzzle.</param>
    /// <param name="bone">What stands for the muzzle; without a name, the feet.</param>
    public Timeline Shoot(float time, float angle = 0, int bullet = 0, float ahead = 0, string bone = "ShotPoint") => Add(new ActionObjectEventShoot
    {
        Time = time, BulletId = bullet, Rotate = angle, ParentName = bone, Offset = new Vector3(ahead, 0, 0),
    });

    /// <summary>Asks the character for something that only its kind can do.</summary>
    /// <param name="value">A number or a switch, or several in brackets; none for methods without one.</param>
    public Timeline Call(float time, string method, object? value = null)
    {
        if (!calls.Exists(call => call.DispName == method))
            calls.Add(new OrderingAction { DispName = method, Methods = [new OrderingAction.Method { AttrName = method, Args = ArgumentsOf(value) }] });
        return Add(new ActionObjectEventOrderingAction { Time = time, DispName = method, Args = value is null ? [] : [.. ValuesOf(value).Select(one => $"{one}")] });
    }

    /// <summary>The camera comes near for so long, and nobody disturbs: no blow lands meanwhile.</summary>
    public Timeline CloseUp(float time, float seconds) =>
        Add(new ActionObjectEventCamera
        {
            Time = time, TotalDuration = seconds, InDuration = 0.15f, OutDuration = 0.25f, InEase = Ease.OutQuad, OutEase = Ease.InOutQuad,
            Size = CameraManager.DefaultCameraSize * 0.72f,
        }).Add(new ActionObjectEventDefenceState { Time = time, State = DefenseState.Invincible, Duration = seconds });

    public Timeline Face(float time, FacialExpression face) => Add(new ActionObjectEventFacial
    {
        Time = time, MouthExpression = face, EyeExpression = face, EyeBrowExpression = face,
    });

    /// <summary>Is somewhere else at once, so far ahead, unless a wall is in the way.</summary>
    public Timeline Vanish(float time, float ahead) =>
        Add(new ActionObjectEventMovePosition { Time = time, Offset = new Vector2(ahead, 0), CheckCollider = true });

    /// <summary>For so long, blows only hurt: none breaks the action off.</summary>
    public Timeline Steady(float time, float seconds) =>
        Add(new ActionObjectEventDefenceState { Time = time, State = DefenseState.NoReaction, Duration = seconds });

    /// <summary>Of the sheet that is always there.</summary>
    public Timeline Sound(float time, string cue) => Add(new ActionObjectEventSound { Time = time, Name = cue });

    /// <summary>Stays where it began.</summary>
    public Timeline Effect(float time, int id, float ahead, float above, float size = 1) =>
        Effect(time, id, ahead, above, size, follows: false);

    /// <summary>What the weapon leaves in the air. It goes with the character.</summary>
    public Timeline Trace(float time, int id, float ahead = 0.4f, float above = 1.2f) =>
        Effect(time, id, ahead, above, size: 1, follows: true);

    public ActionObjectTable Write()
    {
        CloseMotion();
        return new ActionObjectTable { NeedResources = [.. needs], OrderingActions = [.. calls], ActionObjects = [.. actions] };
    }

    Timeline Effect(float time, int id, float ahead, float above, float size, bool follows)
    {
        Need(ResourceType.Effect, $"{id}");
        return Add(new ActionObjectEventEffect
        {
            Time = time, Id = id, Offset = new Vector3(ahead, above, 0), Scale = new Vector3(size),
            IsPlayFinish = true, IsDependPosition = follows,
        });
    }

    Timeline Add(ActionObjectEvent happens)
    {
        events.Add(happens);
        return this;
    }

    static IEnumerable<object> ValuesOf(object value) =>
        value is ITuple several ? Enumerable.Range(0, several.Length).Select(i => several[i]!) : [value];

    static OrderingActionArgument[] ArgumentsOf(object? value) => value is null ? [] : [.. ValuesOf(value).Select(one => new OrderingActionArgument
    {
        ArgType = one switch
        {
            bool => OrderingActionArgument.Type.Bool,
            int => OrderingActionArgument.Type.Int,
            float => OrderingActionArgument.Type.Float,
            _ => throw new ArgumentException($"{one} is no value for a call. Add its kind here."),
        },
    })];

    void Need(ResourceType type, string name)
    {
        if (!needs.Exists(need => need.ResourceType == type && need.ResourceName == name))
            needs.Add(new NeedResourceInfo { ResourceType = type, ResourceName = name });
    }

    void CloseMotion()
    {
        if (actions.Count > 0)
            actions[^1].Events = [.. events];
        events.Clear();
    }
}
