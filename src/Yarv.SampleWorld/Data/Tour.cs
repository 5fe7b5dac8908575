using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using Flag = Yarv.MMO.Room.API.StatusPc.Parameter.Flag;

namespace Yarv.SampleWorld;

/// <summary>
/// Writes down what a resident does in a field, as a client would tell of him: whenever he begins something else, and once a second on
/// the way.
/// </summary>
sealed class Tour
{
    const float RunSpeed = 5;
    const float JumpSpeed = 19;
    const float JumpTime = 0.8f;
    const float StrikeTime = 0.4f;
    const float GreetingTime = 2.5f;

    /// <summary>In seconds between reports.</summary>
    const float OnTheWay = 1;

    /// <inheritdoc cref="OnTheWay"/>
    const float AtRest = 3;

    readonly FieldPlan plan;
    readonly float start;
    readonly List<WorldTourStep> steps = [];
    float time;
    float x;
    bool isLeft;

    /// <param name="x">Where the tour begins, from the field's left edge.</param>
    public Tour(int field, float x)
    {
        (plan, start, this.x) = (FieldPlans.Find(field)!, x, x);
        Tell(CharacterStateType.Idle);
    }

    /// <summary>Runs over the ground to that place.</summary>
    public Tour Run(float to)
    {
        isLeft = to < x;
        var speed = isLeft ? -RunSpeed : RunSpeed;
        while (x != to)
        {
            Tell(CharacterStateType.Run, speed);
            var way = Math.Clamp(to - x, -RunSpeed * OnTheWay, RunSpeed * OnTheWay);
            x += way;
            time += way / speed;
        }

        Tell(CharacterStateType.Idle);
        return this;
    }

    public Tour Rest(float seconds)
    {
        for (var end = time + seconds; time < end; Tell(CharacterStateType.Idle))
            time = MathF.Min(time + AtRest, end);
        return this;
    }

    /// <summary>Jumps on the spot.</summary>
    public Tour Jump()
    {
        Tell(CharacterStateType.Jump, up: JumpSpeed);
        time += JumpTime;
        Tell(CharacterStateType.Idle);
        return this;
    }

    /// <summary>Practises the blows of a combo.</summary>
    public Tour Strike(int blows)
    {
        for (var blow = 1; blow <= blows; blow++)
        {
            Tell(CharacterStateType.NormalAttack).AttackCount = blow;
            time += StrikeTime;
        }

        Tell(CharacterStateType.Idle);
        return this;
    }

    /// <param name="feeling">One of the chat's buttons, from 0.</param>
    public Tour Greet(int feeling)
    {
        Tell(CharacterStateType.Emotion);
        steps[^1].Chat = new ChatNotifyApiParam { Type = ChatType.FieldMember, Command = CommandType.Emotion, Text = $"{feeling}" };
        time += GreetingTime;
        Tell(CharacterStateType.Idle);
        return this;
    }

    public WorldTour Of(int userId) => x == start
        ? new() { UserId = userId, ZoneId = plan.Field.Id, Duration = time, Steps = steps }
        : throw new WorldException($"The tour of resident {userId} begins at {start} and ends at {x}. It has to end where it begins.");

    StatusPcApiParam Tell(CharacterStateType state, float speed = 0, float up = 0)
    {
        var (height, isSlope) = plan.StandingAt(x);
        var status = new StatusPcApiParam
        {
            State = (int)state,
            Pos = [plan.Field.X + x, height],
            Velocity = [speed, up],
            Flags = (int)((isLeft ? Flag.DirLeft : 0) | (up == 0 ? Flag.Grounded : 0) | (isSlope ? Flag.StandingSlope : 0)),
            Enchants = [],
            View = [0, 0, 0, 0],
            OnlineStatus = OnlineStatus.Online,
        };
        steps.Add(new WorldTourStep { Time = time, Status = status });
        return status;
    }
}
