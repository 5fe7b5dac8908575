/*
 * Times a tick in which a hundred bodies cast rays and move over a field of separate line
 * colliders. Build lays the ground and places the runners; Tick sends them to and fro, so they
 * stay over the ground however often it is called.
 */
using System.Collections.Generic;
using System.Numerics;
using BenchmarkDotNet.Attributes;
using Engine;

/// <summary>A large field: 10,000 unjoined ground lines, 100 characters that run over them, each with three rays to the ground: under 0.5 ms.</summary>
[MemoryDiagnoser]
public class PhysicsBenchmarks
{
    const int Length = 1000;

    readonly List<Body2D> bodies = [];
    readonly Hit2D[] hits = new Hit2D[1];
    int tick;

    [GlobalSetup]
    public void Build()
    {
        var stage = new SceneObject("stage");
        for (var i = 0; i < 10_000; i++)
        {
            // Ten rows of 1,000 lines, 5 apart in height.
            var (x, y) = (i % Length, i / Length * 5);
            // Five columns share a level, and the fifth slopes to the next one. Columns 0 to 3 lie
            // at 0.5, column 4 rises from 0.5 to 1, column 9 falls from 1 to 0.
            var (from, to) = ((x / 5 + 1) % 3 * 0.5f, x % 5 == 4 ? (x / 5 + 2) % 3 * 0.5f : (x / 5 + 1) % 3 * 0.5f);
            stage.Add<PolylineCollider2D>().Points = [new(x, y + from), new(x + 1, y + to)];
        }

        for (var i = 0; i < 100; i++)
        {
            // Runners start at x = 10 to 901, ten to a row in turn, 2 above the row's base and so
            // clear of its highest level, 1.
            var runner = new SceneObject("runner") { Layer = 1 };
            runner.Transform.Position = new Vector3(10 + i * 9, i % 10 * 5 + 2, 0);
            (runner.Add<BoxCollider2D>().Size, runner.Get<BoxCollider2D>()!.Offset) = (new Vector2(1, 1.4f), new Vector2(0, 1.05f));
            var notice = runner.Add<BoxCollider2D>();
            (notice.Size, notice.Offset, notice.Trigger) = (new Vector2(0.5f, 2), new Vector2(0, 1), true);
            bodies.Add(runner.Add<Body2D>());
        }
    }

    [Benchmark]
    public void Tick()
    {
        // 100 ticks of 0.1 go right and the next 100 left: a runner strays 10 at most, to 911 of
        // the 1,000 columns.
        var along = tick++ / 100 % 2 == 0 ? 0.1f : -0.1f;
        foreach (var body in bodies)
        {
            var at = body.Position;
            // Feet and middle: 0.48 lies just inside the box's half width of 0.5. The one-element
            // array is used again for each ray, so the rays need no new one.
            for (var side = -1; side <= 1; side++)
                Physics2D.Raycast(at + new Vector2(side * 0.48f, 1), -Vector2.UnitY, float.PositiveInfinity, 1, hits);
            body.MoveTo(at + new Vector2(along, -0.1f));
        }

        Clock.Advance(Clock.TickLength);
        World.Frame();
    }
}
