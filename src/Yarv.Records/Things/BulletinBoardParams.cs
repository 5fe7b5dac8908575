using System.Collections.Generic;

namespace Yarv;

public sealed class BulletinBoardParams : PlacementObjectParams
{
    /// <summary>Its name stands over the notice.</summary>
    public int Zone;

    /// <summary>Only tools read it.</summary>
    public int Boss;

    public List<string> Lines = [];

    /// <summary>One for each line, by number in the game.</summary>
    public List<int> Icons = [];

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Zone).Next(ref Boss);
        var (lines, icons) = (lists.NextCount(Lines.Count), lists.NextCount(Icons.Count));
        lists.Next(Lines, lines).Next(Icons, icons);
    }
}
