/*
 * Adds a group to the inherited area; subclasses pass their ints after it, so its place must stay.
 */
namespace Yarv;

public class LightDungeonObjectParams : LightingSchoolMoveObjectParams
{
    /// <summary>Of dungeons.</summary>
    public int Group;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Group);
    }
}
