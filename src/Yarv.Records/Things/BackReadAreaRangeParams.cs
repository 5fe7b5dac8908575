using System.Numerics;

namespace Yarv;

public sealed class BackReadAreaRangeParams : BaseEventParams
{
    /// <summary>The neighbour; −1 for none.</summary>
    public int Field = -1;

    /// <summary>The number of its own area; only tools read it.</summary>
    public int OtherSide = -1;

    /// <summary>The side on which the neighbour lies, by number in the game.</summary>
    public int Direction;

    public Vector2 Size;

    /// <summary>Of the area's middle, from the object.</summary>
    public Vector2 Offset;

    /// <summary>Two numbers come first that nobody reads.</summary>
    protected internal override void Pass(ParamLists lists)
    {
        var unread = Vector2.Zero;
        lists.Next(ref Field).Next(ref OtherSide).Next(ref Direction).NextPair(ref unread).NextPair(ref Size).NextPair(ref Offset);
    }
}
