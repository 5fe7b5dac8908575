using System.Collections.Generic;
using System.Numerics;

/// <summary>A canvas with a finger on it. Places are canvas units from the upper left, y down.</summary>
public abstract class PointerTest : CanvasTest
{
    protected PointerTest()
    {
        PointerProbe.Told = Told;
        Frame();
    }

    /// <summary>What the probes have been told since the last look.</summary>
    protected List<string> Told { get; } = [];

    protected static Vector2 OnStage(float x, float y) => new Vector2(x, 1024 - y) * Canvas.StageScale;

    protected static void Press(float x, float y, int finger = 1)
    {
        Input.Press(finger, OnStage(x, y));
        Frame();
    }

    protected static void Move(float x, float y, int finger = 1)
    {
        Input.Move(finger, OnStage(x, y));
        Frame();
    }

    protected static void Release(float x, float y, int finger = 1)
    {
        Input.Release(finger, OnStage(x, y));
        Frame();
    }

    protected static void Tap(float x, float y)
    {
        Press(x, y);
        Release(x, y);
    }

    protected void Expect(string told)
    {
        Assert.Equal(told, string.Join(", ", Told));
        Told.Clear();
    }
}
