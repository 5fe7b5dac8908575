/*
 * Turns the finger's vertical movement into height for the chat panel: each drag event passes on
 * the distance since the event before, and the release lets the panel settle open or closed.
 */
using Engine;

namespace Yarv;

/// <summary>Pulls the chat's log open, and closes it again.</summary>
public sealed class ChatDragBar : Component, IDrag
{
    [Stored] public PanelChat Chat;

    float fingerY;

    public void OnBeginDrag(PointerEvent e) => fingerY = UIManager.I.GetUIPos(e.Position).Y;

    public void OnDrag(PointerEvent e)
    {
        var y = UIManager.I.GetUIPos(e.Position).Y;
        Chat.OnDragLogBar(y - fingerY);
        fingerY = y;
    }

    public void OnEndDrag(PointerEvent e) => Chat.OnDragEndLogBar();
}
