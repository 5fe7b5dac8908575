namespace Yarv;

/// <summary>Goes on some lines farther down if somebody plays, or is in the party.</summary>
public sealed class TalkEventJUMPPARTY : JumpEvent
{
    protected override int FindNextLine(TalkLine line) => line[TalkLine.Param1] is "IsMain" or "IsParty"
        && CommonEventAction.CheckPartyCharacter(line.Int(TalkLine.Param2), line[TalkLine.Param1] == "IsMain") ? line.Int(TalkLine.Value) : 0;
}
