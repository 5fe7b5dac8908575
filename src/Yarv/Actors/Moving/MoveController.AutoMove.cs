/*
 * Carries a character to a point by tween rather than by velocity. PlayAutoMove settles any
 * running move, picks walk or run, and hands the tween two callbacks: one sets movement, animation
 * and facing at the start, the other returns the character to idle at the end. The sequence is
 * kept in autoMove so that the next move, or Reset, can finish it. Setup has to come first, since
 * owner is read at once.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;
using Math = Dravik.Math;

namespace Yarv;

// Scripted scenes walk or run a character to a point. The move takes its time and asks no ground.
public sealed partial class MoveController
{
    TweenSequence? autoMove;

    /// <summary>Null when the character is there at once. A second move first ends one that is running.</summary>
    public TweenSequence? PlayAutoMove(Vector3 target, AutoMoveParam? param = null, Action? onComplete = null)
    {
        param ??= new AutoMoveParam();
        var mover = owner.Transform;
        // A move that joins the sequence already held must not end it.
        if (autoMove != param.Sequence)
            CompleteAutoMove();

        var distance = Vector2.Distance(mover.Position.AsVector2(), target.AsVector2());
        if (Math.FloatEqual(distance, 0))
        {
            OnCompleteAutoMove(param, onComplete);
            return null;
        }

        var runs = distance > param.FarDistance;
        // At the default speeds, unscaled, a way of 2 is walked in 2 / 2.8, about 0.71 s, and one
        // of 5 is run in 1 s.
        var duration = param.Duration ?? distance / ScriptedSpeed(runs ? SpeedType.Run : SpeedType.Walk);
        var end = new Vector3(target.X, param.IsIgnoreY ? mover.Position.Y : target.Y, mover.Position.Z);
        IsPlayableStepSe = param.IsPlayFootStepSE;
        // Within a given sequence even a move without duration becomes a tween, so that it keeps
        // its place there.
        if (param.Sequence is null && duration <= 0)
        {
            OnStartAutoMove(target, runs);
            mover.Position = end;
            OnCompleteAutoMove(param, onComplete);
            return null;
        }

        Tween move = param.IsIgnoreY ? mover.MoveTo(Axis.X, target.X, duration) : mover.MoveTo(end, duration);
        move.OnStart(() => OnStartAutoMove(target, runs));
        move.OnComplete(() => OnCompleteAutoMove(param, onComplete));
        return autoMove = (param.Sequence ?? new TweenSequence()).Join(move);
    }

    /// <summary>A character that effects have stopped walks at its usual speed.</summary>
    float ScriptedSpeed(SpeedType type)
    {
        var speed = GetSpeed(type);
        // Keeps the divisor above 0: a ratio of 0 falls back on the base speed, a base speed of 0
        // on the default.
        return speed > 0 ? speed : baseSpeeds[(int)type] is > 0 and var usual ? usual : DefaultSpeeds[(int)type];
    }

    void OnStartAutoMove(Vector3 target, bool runs)
    {
        var moveType = runs ? CharacterMoveType.Run : CharacterMoveType.Walk;
        owner.MoveToPoint(target, moveType);
        owner.AnimationController?.PlayAnime(runs ? AnimationID.Run : AnimationID.Walk, false);
        owner.StateParam.SetMoveRate(CharacterStateParams.GetMoveRate(moveType));
        owner.IsLeft = target.X <= owner.Transform.Position.X;
        owner.UpdatePosture();
    }

    void OnCompleteAutoMove(AutoMoveParam param, Action? onComplete)
    {
        owner.SetState(CharacterStateType.Idle);
        owner.StateParam.SetMoveRate(0);
        owner.StopMoveToPoint();
        ResetIsPlayableStepSe();
        if (param.CompleteDirectionLeft is { } left)
            owner.IsLeft = left;
        owner.UpdatePosture();
        onComplete?.Invoke();
    }

    /// <summary>Ends the move where it was to end.</summary>
    void CompleteAutoMove()
    {
        var running = autoMove;
        // Cleared first, so that a callback that starts another move doesn't find this one again.
        autoMove = null;
        running?.Complete();
    }
}
