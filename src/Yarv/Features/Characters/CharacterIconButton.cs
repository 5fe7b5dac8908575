using System;

namespace Yarv;

/// <summary>Somebody's face to be tapped.</summary>
public sealed class CharacterIconButton : CharacterIcon
{
    public Action? OnClickFunc { get; set; }

    public void OnClick() => OnClickFunc?.Invoke();
}
