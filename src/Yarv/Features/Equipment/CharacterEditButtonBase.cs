using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Something for a character, to tap or to pull onto him.</summary>
public abstract class CharacterEditButtonBase : DraggableScrollContentBase
{
    /// <summary>What the player was changing when the button was made. It can be dropped only then.</summary>
    public EditState CreatedState { get; set; }

    public Action? OnClickFunc { get; set; }

    public Action? OnDropFunc { get; set; }

    /// <summary>Uncovers the character, who may get it.</summary>
    public Action? OnDragFunc { get; set; }

    /// <summary>Tells how the character would be with it.</summary>
    public Func<UserCharacter>? TryOn { get; set; }

    public void OnClick() => OnClickFunc?.Invoke();

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        if (IsDragSurvival)
            OnDragFunc?.Invoke();
    }
}
