namespace Engine;

/// <summary>Takes the wheel, which then makes no pinch.</summary>
public interface IScroll
{
    void OnScroll(PointerEvent e);
}
