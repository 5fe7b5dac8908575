using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Somebody who sits on a window. There is only one of him: of several open windows the newest has him.</summary>
public sealed class WindowGuest : Component
{
    static readonly List<WindowGuest> Windows = [];

    /// <summary>The guest himself.</summary>
    [Stored] public Image Picture;

    static WindowGuest() => World.OnReload(Windows.Clear);

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Windows.Add(this);
        Sit();
    }

    protected override void OnDisabled()
    {
        Windows.Remove(this);
        Sit();
        base.OnDisabled();
    }

    static void Sit()
    {
        for (var i = 0; i < Windows.Count; i++)
            Windows[i].Picture.Enabled = i == Windows.Count - 1;
    }
}
