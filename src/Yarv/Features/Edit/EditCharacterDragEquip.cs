using Engine;

namespace Yarv;

/// <summary>Lies over the character. What is held there shows what it would change; what is dropped there is his.</summary>
public sealed class EditCharacterDragEquip : Component, IDrop, IHover
{
    [Stored] public PanelEditCharacter PanelEditCharacter;

    bool isDragging;

    public void OnDrop(PointerEvent e)
    {
        var button = DraggedButton(e);
        if (button != null)
            PanelEditCharacter.Drop(button!);
    }

    public void OnPointerEnter(PointerEvent e)
    {
        var button = e.Dragging ? DraggedButton(e) : null;
        if (button == null)
            return;
        isDragging = true;
        PanelEditCharacter.SetStatusTryOn(button!);
    }

    public void OnPointerExit(PointerEvent e)
    {
        if (isDragging)
            PanelEditCharacter.SetStatusTryOff();
        isDragging = false;
    }

    static CharacterEditButtonBase? DraggedButton(PointerEvent e) =>
        e.DragTarget == null ? null : e.DragTarget.Get<CharacterEditButtonBase>();
}
