namespace Yarv;

/// <summary>A note for whoever directs the scene. Nothing is to be seen of it.</summary>
public sealed class TalkEventNothing : TalkStep
{
    protected override void Do()
    {
    }
}
