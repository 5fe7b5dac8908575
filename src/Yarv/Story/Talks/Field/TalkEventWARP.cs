/*
 * Warps the named character to the place in cells 7 and 8, counted from what Param1 names, or from
 * the player's start position if that cannot be read.
 */
using System.Numerics;

namespace Yarv;

/// <summary>Somebody is elsewhere.</summary>
public sealed class TalkEventWARP : TalkFieldStep
{
    Vector2 place;
    CommonEventAction.PosType type;

    protected override int LeastCells => 10;

    protected override void Read(TalkLine line) => (place, type) = (new Vector2(line.Float(7), line.Float(8)), TalkPlaces.TypeOf(line[TalkLine.Param1]));

    protected override void Do(Character character) => CommonEventAction.Warp(character, place, type);
}
