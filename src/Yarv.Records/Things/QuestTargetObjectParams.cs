using System.Numerics;

namespace Yarv;

public sealed class QuestTargetObjectParams : PlacementObjectParams
{
    public int Quest;

    /// <summary>Of the area's middle, from the spot.</summary>
    public Vector2 Offset;

    public Vector2 Size = Vector2.One;

    /// <summary>It takes a press of the button; otherwise whoever walks in is done.</summary>
    public bool HasButton;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Quest).NextPair(ref Offset).NextPair(ref Size).Next(ref HasButton);
    }
}
