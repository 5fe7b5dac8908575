using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells of each move of a finger that has gone down far enough from where it was put.</summary>
public sealed class CharacterChangeButtonDrag : BehaviourBase, IDrag
{
    /// <summary>Way down in canvas units.</summary>
    [Stored] public float Length = 50;

    [Stored] public UiEvent DownDragEvent = new();

    public void OnBeginDrag(PointerEvent e)
    {
    }

    public void OnDrag(PointerEvent e)
    {
        if ((e.Position.Y - e.PressPosition.Y) / Canvas.StageScale < -Length)
            DownDragEvent.Invoke();
    }

    public void OnEndDrag(PointerEvent e)
    {
    }
}
