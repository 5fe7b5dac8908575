namespace Engine;

public interface IPress
{
    void OnPointerDown(PointerEvent e);

    /// <summary>The finger was raised, anywhere, or has begun to drag another object.</summary>
    void OnPointerUp(PointerEvent e);
}
