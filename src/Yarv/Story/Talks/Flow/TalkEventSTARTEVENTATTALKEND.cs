namespace Yarv;

/// <summary>An event follows the talk, also if the script never comes here.</summary>
public sealed class TalkEventSTARTEVENTATTALKEND : TalkStep
{
    protected override void Setup(TalkLine line) => TalkManager.I.EventAtEnd = line.Int(TalkLine.Value);

    protected override void Do()
    {
    }
}
