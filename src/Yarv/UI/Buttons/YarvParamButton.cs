using System;
using Engine;

namespace Yarv;

/// <summary>One of several buttons with the same handler, which gets the button's number.</summary>
public class YarvParamButton : YarvButton
{
    [Stored] public int IntParam;

    public Action<int>? OnClickIntParam { get; set; }

    protected override void OnCreated()
    {
        base.OnCreated();
        OnClick.Add(() => OnClickIntParam?.Invoke(IntParam));
    }
}
