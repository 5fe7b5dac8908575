/*
 * Tells what a pot holds and how much, as two neighbouring ints whose order of passing gives them
 * their meaning.
 */
namespace Yarv;

public sealed class EventPotParams : PlacementObjectParams
{
    /// <summary>By number in the game.</summary>
    public int Content;

    public int Amount;

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Content).Next(ref Amount);
    }
}
