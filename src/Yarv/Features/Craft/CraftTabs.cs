using Engine;

namespace Yarv;

/// <summary>The tabs over one kind of list.</summary>
public sealed class CraftTabs : Component
{
    [Stored] public CraftTab[] Tabs = [];

    public CraftTab Selected { get; private set; } = null!;

    public void Select(CraftTab tab)
    {
        Selected = tab;
        foreach (var one in Tabs)
            one.SetTabImage(one == tab);
    }
}
