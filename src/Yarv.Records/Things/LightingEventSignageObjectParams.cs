namespace Yarv;

public sealed class LightingEventSignageObjectParams : LightingSchoolMoveObjectParams
{
    /// <summary>Only tools read it.</summary>
    public int Quest;

    /// <summary>Which events, by number in the game.</summary>
    public int Type;

    /// <summary>For a sign to one stop.</summary>
    public int Stop;

    /// <summary>The way back from an event.</summary>
    public bool LeadsBack;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Quest).Next(ref Type).Next(ref Stop).Next(ref LeadsBack);
    }
}
