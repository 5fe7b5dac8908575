using Engine;

namespace Yarv;

/// <summary>Counts once when it is pressed and again and again while it is held, as a plus beside a number does.</summary>
public sealed class YarvCountButton : Component, IPress
{
    /// <summary>Seconds from the first count to the second.</summary>
    [Stored] public float DefaultTime = 1;

    /// <summary>By so much each later wait is shorter than the one before.</summary>
    [Stored] public float StepTime;

    [Stored] public UiEvent CountFunc = new();

    float maxTime;
    float time;
    bool isDown;

    public void OnPointerDown(PointerEvent e)
    {
        isDown = true;
        maxTime = time = DefaultTime;
        CountFunc.Invoke();
    }

    public void OnPointerUp(PointerEvent e) => isDown = false;

    protected override void OnFrame()
    {
        if (!isDown || (time -= (float)Clock.Delta) >= 0)
            return;
        CountFunc.Invoke();
        maxTime -= StepTime;
        time = maxTime;
    }

    protected override void OnDisabled() => isDown = false;
}
