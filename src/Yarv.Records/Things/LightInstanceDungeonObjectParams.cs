namespace Yarv;

public sealed class LightInstanceDungeonObjectParams : LightDungeonObjectParams
{
    /// <summary>The kind of list, by number in the game.</summary>
    public int List;

    /// <summary>Told before the first visit; 0 for none.</summary>
    public int Talk;

    /// <summary>Only who does this quest is told; 0 for everybody.</summary>
    public int TalkQuest;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref List).Next(ref Talk).Next(ref TalkQuest);
    }
}
