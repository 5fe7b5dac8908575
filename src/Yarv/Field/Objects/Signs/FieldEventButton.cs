using Engine;

namespace Yarv;

/// <summary>A button over something of the field. It tells its owner of the finger on it.</summary>
public sealed class FieldEventButton : Component, IPress, IHover, IFieldButton
{
    public UiEvent OnDown { get; set; } = new();

    /// <summary>Also when the finger has left the button before.</summary>
    public UiEvent OnUp { get; set; } = new();

    public UiEvent OnExit { get; set; } = new();

    public RectTransform Rect => Object.MakeRect();

    public void OnPointerDown(PointerEvent e) => OnDown.Invoke();

    public void OnPointerUp(PointerEvent e)
    {
        if (e.HasMoved)
            OnExit.Invoke();
        OnUp.Invoke();
    }

    public void OnPointerEnter(PointerEvent e)
    {
    }

    public void OnPointerExit(PointerEvent e) => OnExit.Invoke();
}
