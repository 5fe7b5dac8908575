using Engine;
using Yarv.MMO;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Leads into a dungeon that belongs to the event.</summary>
public sealed class WarpEventDungeon : EventStep
{
    [Stored] public int DungeonId;

    protected override void Do() => MmoManager.I.CreateJoinEventDungeon(DungeonId);
}
