namespace Yarv;

/// <summary>Goes on some lines farther down.</summary>
public sealed class TalkEventJUMP : JumpEvent
{
    protected override int FindNextLine(TalkLine line) => line.Int(TalkLine.Value);
}
