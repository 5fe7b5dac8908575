using System;
using Dravik;

namespace Yarv;

/// <summary>Something to click in the world.</summary>
public sealed class WorldSpaceUI : BehaviourBase
{
    Action? clickFunc;

    public void SetClickFunc(Action? func) => clickFunc = func;

    public void OnClick() => clickFunc?.Invoke();
}
