/*
 * Turns the length and way of each step into new particles in the buffer. After Start has set the
 * clock, the system calls Advance once its older particles have moved. Advance cuts the step at
 * the ends of rounds, EmitDue finds how long ago each particle was due, and Launch draws its
 * values, places it and moves it on by that age, so that long steps leave no clumps.
 */
using System;
using System.Numerics;

namespace Engine;

/// <summary>Knows when particles of a system are due, and makes them.</summary>
sealed class ParticleEmitter(ParticleSystem system, ParticleBuffer buffer)
{
    const float ToRadians = MathF.PI / 180;
    const float ShortestRound = 0.01f;

    /// <summary>Within the round; below 0 during the delay.</summary>
    float time;
    int nextBurst;
    /// <summary>
    /// Part of a particle carried on to later steps and rounds, so that rates below one a step
    /// still emit.
    /// </summary>
    float owedByTime;
    float owedByWay;

    public bool Running { get; set; }

    public void Start()
    {
        // One particle is owed by time, so the first comes as soon as time passes; none is owed by
        // way, so the first needs its full distance.
        Running = true;
        (time, nextBurst, owedByTime, owedByWay) = (-system.Delay, 0, 1, 0);
    }

    /// <param name="seconds">Length of the step.</param>
    /// <param name="wayBack">To the object's place before the step.</param>
    public void Advance(float seconds, Vector3 wayBack)
    {
        var back = seconds > 0 ? wayBack / seconds : Vector3.Zero;
        if (time < 0)
        {
            // Only what goes beyond the delay is emitted for: at -0.02, a step of 0.05 leaves
            // 0.03.
            time += seconds;
            if (time < 0)
                return;
            (seconds, time) = (time, 0);
        }

        while (true)
        {
            // The lower bound makes each round use up time; with a Duration of 0 a looping system
            // would never leave this loop.
            var left = MathF.Max(system.Duration, ShortestRound) - time;
            var ends = seconds >= left;
            var part = ends ? left : seconds;
            time += part;
            seconds -= part;
            EmitDue(part, seconds, back);
            if (!ends)
                return;
            (time, nextBurst) = (0, 0);
            if (!system.Loops)
            {
                Running = false;
                return;
            }
        }
    }

    /// <summary>Makes several at once, evenly spread over the shape.</summary>
    public void Burst(int count, float age)
    {
        var begin = Random.Float();
        for (var i = 0; i < count; i++)
            Launch(default, (i + begin) / count, age, Vector3.Zero);
    }

    /// <param name="start">What is set already.</param>
    /// <param name="share">Place along the shape, or null for chance.</param>
    /// <param name="age">Time since it was due.</param>
    /// <param name="shift">From the object's place to where it was then.</param>
    public void Launch(in ParticleStart start, float? share, float age, Vector3 shift)
    {
        if (buffer.Count >= system.Maximum)
            return;
        var seed = start.Seed ?? Random.Int(0, int.MaxValue);
        // The order of draws is part of what a seed means: moving, adding or skipping one changes
        // all values after it. A value set in start takes no draw.
        var dice = new Dice(seed);
        var particle = new Particle
        {
            Seed = seed,
            Lifetime = start.Lifetime ?? system.Lifetime.At(dice.Next()),
            Size = start.Size ?? system.Size.At(dice.Next()),
            Colour = start.Colour ?? (Color32)system.Colour,
            Spin = system.Spin.At(dice.Next()),
            Rotation = system.Rotation.At(dice.Next()),
            Age = age,
        };
        if (age >= particle.Lifetime)
            return;
        Place(ref particle, ref dice, share ?? dice.Next());
        if (start.Position is { } position)
            particle.Position = position;
        else if (system.WorldSpace)
            particle.Position += shift;
        // The buffer has already stepped, so a late particle makes up its own time here.
        if (age > 0)
            ParticleBuffer.Move(ref particle, age, system.Pull(), MathF.Exp(-system.Drag * age));
        buffer.Add(particle);
    }

    /// <summary>What is due in a part of the step, after which some time of the step is left.</summary>
    void EmitDue(float part, float left, Vector3 back)
    {
        EmitDue(ref owedByTime, system.RateOverTime * part, part, left, back);
        EmitDue(ref owedByWay, system.RateOverDistance * back.Length() * part, part, left, back);
        // Relies on bursts in order of time. Those that fall due while Emission is off are passed
        // over, not made up later.
        for (; nextBurst < system.Bursts.Length && system.Bursts[nextBurst].Time <= time; nextBurst++)
            if (system.Emission)
                Burst(system.Bursts[nextBurst].Count, left + time - system.Bursts[nextBurst].Time);
    }

    void EmitDue(ref float owed, float added, float part, float left, Vector3 back)
    {
        if (added <= 0 || !system.Emission)
            return;
        for (owed += added; owed >= 1;)
        {
            owed--;
            // What is still owed tells how long ago this one was due: 2.5 added to 1 over 0.25
            // seconds gives ages 0.25, 0.15 and 0.05, and 0.5 stays owed.
            var age = left + part * MathF.Min(owed / added, 1);
            Launch(default, null, age, back * age);
        }
    }

    void Place(ref Particle particle, ref Dice dice, float share)
    {
        var side = share * 2 - 1;
        var (sin, cos) = MathF.SinCos(system.Shape == ParticleShape.Cone ? side * system.Angle * ToRadians : share * 2 * MathF.PI);
        var way = new Vector3(sin, cos, 0);
        // The root spreads a disc evenly by area: a draw of 0.25 gives half the radius, which
        // encloses a quarter of the circle.
        particle.Position = system.Shape switch
        {
            ParticleShape.Cone => new Vector3(side * system.Radius, 0, 0),
            ParticleShape.Disc => way * (system.Radius * MathF.Sqrt(dice.Next())),
            _ => way * system.Radius,
        };
        particle.Velocity = way * system.LaunchSpeed.At(dice.Next());
        if (system.WorldSpace)
        {
            var matrix = system.Transform.Matrix;
            way = Vector3.TransformNormal(way, matrix);
            particle.Position = Vector3.Transform(particle.Position, matrix);
            particle.Velocity = Vector3.TransformNormal(particle.Velocity, matrix);
        }

        // Angle from straight up, counter-clockwise: a way of (1, 0) adds -90 degrees.
        if (system.Aligned)
            particle.Rotation += MathF.Atan2(-way.X, way.Y) / ToRadians;
    }
}
