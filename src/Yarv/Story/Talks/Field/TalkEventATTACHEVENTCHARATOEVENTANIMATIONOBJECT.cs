/*
 * Hands the named character, the object id from cell 7 and the point from cell 8 to
 * AttachCharacterToObject; a line under nine cells is not read.
 */
namespace Yarv;

/// <summary>Seats somebody on scenery of the field.</summary>
public sealed class TalkEventATTACHEVENTCHARATOEVENTANIMATIONOBJECT : TalkFieldStep
{
    int objectId;
    int point;

    protected override int LeastCells => 9;

    protected override void Read(TalkLine line) => (objectId, point) = (line.Int(7), line.Int(8));

    protected override void Do(Character character) => CommonEventAction.AttachCharacterToObject(character, objectId, point);
}
