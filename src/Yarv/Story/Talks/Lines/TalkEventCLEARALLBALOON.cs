namespace Yarv;

/// <summary>Takes all lines away, the earlier ones too.</summary>
public sealed class TalkEventCLEARALLBALOON : TalkStep
{
    protected override void Do() => Panel.DestroyBalloons();
}
