/*
 * Rewrites the play time label only when the whole second changes, and copies the same kind of
 * text to the clipboard on a click.
 */
using Engine;

namespace Yarv;

/// <summary>Shows developers how long this installation has been played.</summary>
public sealed class DebugPlayTimerUI : Component
{
    [Stored] public Label Target;

    /// <summary>
    /// Played time isn't negative, so -1 makes the first frame write the label.
    /// </summary>
    int prevSec = -1;

    public void OnClickCopy()
    {
        var text = TimeManager.I.GetPlayTimeText();
        Clipboard.Text = text;
        UIManager.I.OpenDialog($"{text} をコピーしました", DialogType.Yes, title: "プレイ時間");
    }

    protected override void OnFrame()
    {
        var second = (int)TimeManager.I.GetPlayTime();
        if (second == prevSec)
            return;
        prevSec = second;
        Target.Text = TimeManager.I.GetPlayTimeText();
    }
}
