using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The player is in that dungeon. Others may use the same field.</summary>
public sealed class IsInDungeon : Condition
{
    [Stored] public int DungeonId;

    public override bool Validate() => GlobalDataManager.I.DungeonManager.DungeonData?.Id == DungeonId;
}
