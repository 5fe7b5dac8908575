/*
 * Shows the title of a wave event, which wave is on and how much is left. PlayEvent opens the tag
 * and writes it all; UpdateTargetParam changes the remaining count alone.
 */
using Yarv;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>A tag at the upper edge with the wave and what is left of it.</summary>
sealed class WavePanel : PanelBase, IWaveEventPanel
{
    [Stored] public Label Wave = null!;
    [Stored] public Label Remain = null!;

    public void PlayEvent(int phase, WaveEventState state, WaveVictoryCondition condition, int? remain, MasterWaveEvent waveEvent)
    {
        Open();
        // The phase counts from zero: phase 0 of three waves reads 1/3.
        Wave.Text = $"{waveEvent.Title} {phase + 1}/{waveEvent.Waves.Count}";
        // Without a count the label keeps the text it had.
        if (remain is { } left)
            UpdateTargetParam(left);
    }

    public void UpdateTargetParam(int value) => Remain.Text = $"のこり {value}";

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, 0.2).From(0);

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, 0.5);
}
