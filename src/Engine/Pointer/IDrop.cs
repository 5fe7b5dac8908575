namespace Engine;

public interface IDrop
{
    /// <summary>Something was dragged here; the event names it as its drag target.</summary>
    void OnDrop(PointerEvent e);
}
