using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Tells which link of the label on its object was clicked.</summary>
sealed class PageText : Component, IClick
{
    public IReadOnlyList<PageLink> Links { get; set; } = [];

    public PageView? View { get; set; }

    public void OnPointerClick(PointerEvent e)
    {
        if (LinkAt(Get<Label>()!, e.PositionIn(Transform)) is { } link)
            View?.Follow(link.Address);
    }

    PageLink? LinkAt(Label label, Vector2 point)
    {
        foreach (var link in Links)
            for (var i = link.From; i < link.To; i++)
                if (IsOn(label, i, point))
                    return link;
        return null;
    }

    /// <summary>A letter reaches from its caret to the next one; the last of a line to that line's end.</summary>
    static bool IsOn(Label label, int index, Vector2 point)
    {
        var (from, to) = (label.Caret(index), label.Caret(index + 1));
        var end = to.Y == from.Y ? to.X : from.X + label.Size;
        return point.X >= from.X && point.X <= end && point.Y >= from.Y && point.Y <= from.Y + from.Height;
    }
}
