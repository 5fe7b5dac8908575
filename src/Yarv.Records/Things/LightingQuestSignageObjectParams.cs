namespace Yarv;

public sealed class LightingQuestSignageObjectParams : LightingSchoolMoveObjectParams
{
    public int Board;

    /// <summary>Who takes what is handed over there; 0 for nobody.</summary>
    public int Person;

    /// <summary>The area whose quests hang there.</summary>
    public int Area;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Board).Next(ref Person).Next(ref Area);
    }
}
