using System;
using Engine;

namespace Yarv;

/// <summary>One of several areas to choose from.</summary>
public sealed class WorldSelectItem : Component
{
    [Stored] public Label AreaText;

    /// <summary>For whoever asks for the choice.</summary>
    public Action? ClickAction { get; set; }

    /// <summary>−1 until it has one.</summary>
    public int NumArea { get; private set; } = -1;

    public void SetWorld(int num, string text) => (NumArea, AreaText.Text) = (num, text);
}
