namespace Yarv;

/// <summary>Brings the stage in while the script still loads. Without it a talk never begins.</summary>
public sealed class TalkEventTALKFRAME : TalkStep
{
    protected override void Do()
    {
    }

    /// <summary>Places of the script count from where the player stands now. Within an event that has been settled.</summary>
    protected override void Setup(TalkLine line)
    {
        var frame = line[TalkLine.Param1] switch
        {
            "INFRAME" => PanelTalk.TalkFrameType.InGame,
            "OUTFRAME" => PanelTalk.TalkFrameType.OutGame,
            _ => PanelTalk.TalkFrameType.None,
        };
        if (frame != PanelTalk.TalkFrameType.OutGame && !EventManager.I.IsPlayingVistrelEvent)
        {
            CommonEventAction.Init();
            EventManager.I.InitCamera(false, true);
        }

        Panel.OpenOutGameFrame(frame);
    }
}
