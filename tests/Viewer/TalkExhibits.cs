using Yarv;

namespace Viewer;

static class TalkExhibits
{
    /// <summary>A talk over the trial stage. It goes on by itself.</summary>
    public static void Tell(Stage stage, int id) => TrialStage.Open(stage, () => TalkManager.I.StartStory(id, onStart: static panel =>
    {
        if (!panel.AutoButtonOn.Active)
            panel.OnAutoButtonClick();
    }));
}
