using Engine;

namespace Dravik;

/// <summary>Tells a long press from a click.</summary>
public sealed class LongPress : BehaviourBase, IPress, IClick
{
    /// <summary>Seconds.</summary>
    [Stored] public float LongTapTime = 1;

    /// <summary>Runs once for each press, while it lasts.</summary>
    [Stored] public UiEvent OnLongPress = new();

    [Stored] public UiEvent OnClick = new();

    float pressTime;
    bool isPress;
    bool isClickEvent;

    public void Init() => (isPress, pressTime, isClickEvent) = (false, 0, false);

    public void OnPointerDown(PointerEvent e)
    {
        Init();
        isPress = true;
    }

    /// <summary>A click follows at once, and still has to know.</summary>
    public void OnPointerUp(PointerEvent e) => isPress = false;

    public void OnPointerClick(PointerEvent e)
    {
        if (!isClickEvent)
            OnClick.Invoke();
    }

    protected override void OnFrame()
    {
        if (!isPress || isClickEvent || (pressTime += (float)Clock.Delta) <= LongTapTime)
            return;
        isClickEvent = true;
        OnLongPress.Invoke();
    }

    protected override void OnDisabled() => Init();
}
