using System.Numerics;

namespace Yarv;

public sealed class QuestOpenWallParams : PlacementObjectParams
{
    public int Quest;

    /// <summary>How long its sparks live, as a factor.</summary>
    public float Magnification = 1;

    public Vector2 Size;

    /// <summary>Of the wall's middle, from the object.</summary>
    public Vector2 Offset;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Quest);
        if (!lists.IsWriting || Magnification != 1)
            lists.Next(ref Magnification);
        lists.Next(ref Size).Next(ref Offset);
    }
}
