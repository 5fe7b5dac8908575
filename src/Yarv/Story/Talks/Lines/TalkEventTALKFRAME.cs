namespace Yarv;

/// <summary>Brings the stage in while the script still loads. Without it a talk never begins.</summary>
public sealed class TalkEventTALKFRAME : TalkStep
{
    protected override void Do()
    {
    }

    protected override void Setup(TalkLine line) => Panel.OpenOutGameFrame(line[TalkLine.Param1] switch
    {
        "INFRAME" => PanelTalk.TalkFrameType.InGame,
        "OUTFRAME" => PanelTalk.TalkFrameType.OutGame,
        _ => PanelTalk.TalkFrameType.None,
    });
}
