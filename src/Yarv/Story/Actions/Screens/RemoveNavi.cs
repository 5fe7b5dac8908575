using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>The player has been led there.</summary>
public sealed class RemoveNavi : EventStep
{
    [Stored] public int NaviId;

    protected override void Do() => EventManager.I.RemoveCursor(NaviId);
}
