using Engine;

namespace Yarv;

/// <summary>Puts the canvas of a list that drops down among the other screens.</summary>
[Needs(typeof(Canvas))]
public sealed class DropdownSortingChange : Component
{
    protected override void OnFirstFrame() => Get<Canvas>()!.SortingLayerId = SortingLayer.Id("UI");
}
