/*
 * Sends a Walker over GroundMap.Trial to the right and back again, jumping at a given rhythm, and
 * checks its body after each frame. MakeWalker builds the ground and the walker, JumpIfStanding
 * does the jumping, and HeightAt measures the solid ground that the body must not sink into.
 */
using System;
using System.Numerics;

/// <summary>The viewer's strip of ground, with slopes, steps, platforms and a wall.</summary>
public class TrialGroundTests : PhysicsTest
{
    [Theory]
    [InlineData(2.8f, 37)]
    [InlineData(5, 1000)]
    [InlineData(5, 23)]
    [InlineData(6, 31)]
    [InlineData(9, 17)]
    [InlineData(9, 41)]
    [InlineData(20, 7)]      // thrown back by a hit
    public void Whoever_runs_and_jumps_over_it_neither_sinks_in_nor_gets_stuck(float speed, int ticksBetweenJumps)
    {
        var walker = MakeWalker(new(4, 2), speed);
        var body = walker.Get<Body2D>()!;
        foreach (var (direction, end) in new[] { (1, 59f), (-1, 3f) })
        {
            walker.Direction = direction;
            // Multiplying by the direction lets one condition serve both ways: at x = 4 it gives
            // (59 - 4) * 1 = 55, and on the way back from 59 it gives (3 - 59) * -1 = 56.
            for (var (tick, still) = (0, 0); (end - body.Position.X) * direction > 0; tick++)
            {
                var before = body.Position;
                // Besides the rhythm, more than three frames without headway call for a jump,
                // since a step or wall may need one. Only 60 such frames in a row count as stuck.
                if (tick % ticksBetweenJumps == 0 || still > 3)
                    JumpIfStanding(walker);
                Frame();
                var now = body.Position;
                still = MathF.Abs(now.X - before.X) < 0.01f ? still + 1 : 0;
                Assert.True(still < 60, $"stuck at {now}");
                // HeightAt gives NaN where no solid ground is found, and a comparison with NaN is
                // false, so leaving the ground altogether fails here too.
                Assert.True(now.Y > HeightAt(now.X) - 0.05f, $"sunk in at {now}");
            }
        }
    }

    /// <summary>
    /// Meet is static and outlives the test, so both pairs are set to meet again for whoever comes
    /// next.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        Physics2D.Meet(GroundMap.Body, GroundMap.Platform, true);
        Physics2D.Meet(GroundMap.Body, GroundMap.Body, true);
    }

    static void JumpIfStanding(Walker walker)
    {
        if (walker.Grounded)
            walker.Jump();
    }

    /// <summary>Height of the solid ground, without platforms.</summary>
    static float HeightAt(float x)
    {
        var hits = new Hit2D[1];
        return Physics2D.Raycast(new(x, 9.5f), -Vector2.UnitY, 20, 1 << GroundMap.Solid, hits) > 0 ? hits[0].Point.Y : float.NaN;
    }

    Walker MakeWalker(Vector2 at, float speed)
    {
        GroundMap.Trial.Build(Stage, new SceneObject("platforms"));
        var made = new SceneObject("walker");
        made.Transform.Position = new Vector3(at, 0);
        var walker = made.Add<Walker>();
        walker.Speed = speed;
        return walker;
    }
}
