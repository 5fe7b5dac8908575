/*
 * Compares what the player owns with cell 7 and gives cell 8 as the line to go on with, or 0 for
 * the next. JumpEvent asks during Setup, so later gains don't count.
 */
namespace Yarv;

/// <summary>Goes on some lines farther down if the player has so many of a thing.</summary>
public sealed class TalkEventJUMPITEM : JumpEvent
{
    protected override int FindNextLine(TalkLine line) =>
        Holds(line[TalkLine.Param2], Owned(line[TalkLine.Param1], line.Int(6)), line.Int(7)) ? line.Int(8) : 0;

    static int Owned(string kind, int id) => kind switch
    {
        "Weapon" or "Armor" => GlobalDataManager.I.ItemManager.GetAmountEquip(id),
        "Item" or "Food" => GlobalDataManager.I.ItemManager.GetAmountItem(id),
        _ => 0,
    };

    /// <summary>
    /// Any other word, or none, means equal: 3 owned against a value of 3 jumps.
    /// </summary>
    static bool Holds(string comparer, int owned, int value) => comparer switch
    {
        "Less" => owned < value,
        "Greater" => owned > value,
        "NotEqual" => owned != value,
        "LessOrEqual" => owned <= value,
        "GreaterOrEqual" => owned >= value,
        _ => owned == value,
    };
}
