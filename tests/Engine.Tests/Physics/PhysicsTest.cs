using System.Numerics;

/// <summary>A world of unjoined chips, as fields have them, and bodies to send through it.</summary>
public abstract class PhysicsTest : EngineTest
{
    protected const float TickLength = 0.02f;

    protected SceneObject Stage { get; } = new("stage");

    protected PolylineCollider2D Chip(Vector2 from, Vector2 to) => Chip(Stage, from, to);

    protected static PolylineCollider2D Chip(SceneObject stage, Vector2 from, Vector2 to)
    {
        var chip = stage.Add<PolylineCollider2D>();
        chip.Points = [from, to];
        return chip;
    }

    /// <summary>Lines of one unit each, from left to right through the given heights.</summary>
    protected void Ground(float left, params float[] heights)
    {
        for (var i = 1; i < heights.Length; i++)
            Chip(new(left + i - 1, heights[i - 1]), new(left + i, heights[i]));
    }

    protected static Body2D Body(Vector2 position, Vector2 size, int layer = 0)
    {
        var made = new SceneObject("body") { Layer = layer };
        made.Transform.Position = new Vector3(position, 0);
        made.Add<BoxCollider2D>().Size = size;
        return made.Add<Body2D>();
    }

    /// <summary>Ends the frame right at a tick; the clock runs on from test to test.</summary>
    protected static void FrameToTick() => Frame(2 * Clock.TickLength - Clock.Time % Clock.TickLength);

    protected static void Near(Vector2 expected, Vector2 actual, float tolerance = 0.001f) =>
        Assert.True(Vector2.Distance(expected, actual) <= tolerance, $"{actual} instead of {expected}");
}
