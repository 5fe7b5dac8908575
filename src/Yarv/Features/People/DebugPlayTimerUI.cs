using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows how long the game has been played here. A tap copies it, for those who are asked.</summary>
public sealed class DebugPlayTimerUI : BehaviourBase
{
    [Stored] public Label Target;

    int prevSec = -1;

    public void OnClickCopy()
    {
        var time = TimeManager.I.GetPlayTimeText();
        Clipboard.Text = time;
        UIManager.I.OpenDialog($"{time} をコピーしました", DialogType.Yes, title: "プレイ時間");
    }

    protected override void OnFrame()
    {
        var seconds = (int)TimeManager.I.GetPlayTime();
        if (seconds == prevSec)
            return;
        prevSec = seconds;
        Target.Text = TimeManager.I.GetPlayTimeText();
    }
}
