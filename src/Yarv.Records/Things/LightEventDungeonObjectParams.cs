namespace Yarv;

public sealed class LightEventDungeonObjectParams : LightDungeonObjectParams
{
    /// <summary>Only tools read it.</summary>
    public int Quest;

    /// <summary>The entrance is there only while its dungeons are open.</summary>
    public bool IsTimeLimited;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Quest).Next(ref IsTimeLimited);
    }
}
