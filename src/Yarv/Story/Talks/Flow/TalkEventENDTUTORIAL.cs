namespace Yarv;

/// <summary>The first lessons end with the talk.</summary>
public sealed class TalkEventENDTUTORIAL : TalkStep
{
    protected override void Do() => TalkManager.I.EndsTutorial = true;
}
