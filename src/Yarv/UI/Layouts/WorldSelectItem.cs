using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>An area to choose.</summary>
public sealed class WorldSelectItem : BehaviourBase
{
    [Stored] public Label AreaText;

    /// <summary>For whoever shows the item.</summary>
    public Action? ClickAction { get; set; }

    /// <summary>−1 while there is none.</summary>
    public int NumArea { get; private set; } = -1;

    public void SetWorld(int num, string text) => (NumArea, AreaText.Text) = (num, text);
}
