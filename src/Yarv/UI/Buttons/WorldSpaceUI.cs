using System;
using Engine;

namespace Yarv;

/// <summary>Something in the world that can be clicked.</summary>
public sealed class WorldSpaceUI : Component
{
    Action? clickFunc;

    public void SetClickFunc(Action? func) => clickFunc = func;

    public void OnClick() => clickFunc?.Invoke();
}
