/*
 * Receives a drag in steps, sent once the finger passes the threshold.
 */
namespace Engine;

public interface IDrag
{
    void OnBeginDrag(PointerEvent e);

    void OnDrag(PointerEvent e);

    void OnEndDrag(PointerEvent e);
}
