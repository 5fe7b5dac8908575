using Yarv;
using Yarv.MMO;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Leads out of the event's dungeon, back to the field that all share.</summary>
public sealed class WarpMmoFieldFromEventDungeon : EventStep
{
    protected override void Do() => MmoManager.I.Run(EventManager.LeaveEventDungeon());
}
