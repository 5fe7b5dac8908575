using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells of flicks on its object. A slanted one counts for both of its directions.</summary>
public sealed class UIFlickAction : BehaviourBase, IPress
{
    /// <summary>Way, in canvas units, that the finger has to make in <see cref="Time"/>.</summary>
    [Stored] public float Length = 100;

    [Stored] public float Time = 0.1f;
    [Stored] public UiEvent OnUpFlick = new();
    [Stored] public UiEvent OnDownFlick = new();
    [Stored] public UiEvent OnLeftFlick = new();
    [Stored] public UiEvent OnRightFlick = new();

    float downTime;
    bool isDown;

    public void OnPointerDown(PointerEvent e) => (downTime, isDown) = (0, true);

    public void OnPointerUp(PointerEvent e)
    {
        isDown = false;
        var way = (e.Position - e.PressPosition) / Canvas.StageScale / (downTime / Time);
        if (way.X < -Length)
            OnLeftFlick.Invoke();
        if (way.X > Length)
            OnRightFlick.Invoke();
        if (way.Y < -Length)
            OnDownFlick.Invoke();
        if (way.Y > Length)
            OnUpFlick.Invoke();
    }

    protected override void OnFrame()
    {
        if (isDown)
            downTime += (float)Clock.Delta;
    }
}
