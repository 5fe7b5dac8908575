namespace Yarv;

/// <summary>The talk is over.</summary>
public sealed class TalkEventEND : TalkStep
{
    protected override void Do() => Controller.ExitTalkEvent();
}
