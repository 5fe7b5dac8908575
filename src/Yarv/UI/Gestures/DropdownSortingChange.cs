using Dravik;
using Engine;

namespace Yarv;

/// <summary>Brings the canvas of an opened drop-down list to the layer of the interface.</summary>
[Needs(typeof(Canvas))]
public sealed class DropdownSortingChange : BehaviourBase
{
    protected override void OnFirstFrame() => Get<Canvas>()!.SortingLayerId = SortingLayer.Id("UI");
}
