/*
 * Turns the server's wave notices into panel, logo, music and slow motion. PlayWaveEvent looks up
 * the master data and picks by state: a start or a running phase may create the panel, while the
 * two end states act only if it is there. The end of the last wave goes to EndWaves, which slows
 * time and leaves the rest to a delayed callback.
 */
using System;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// Enemies that come in waves: their panel, their logos, and the slow moment when the last one is beaten.
public sealed partial class UIManager
{
    /// <summary>
    /// At a fifth of full speed, SlowTime lasts 0.75 / 0.2 = 3.75 seconds on the clock.
    /// </summary>
    const double SlowMotion = 0.2;

    /// <summary>In seconds of the slowed time.</summary>
    const double SlowTime = 0.75;

    readonly FieldPanel<PanelBase> waveEvent = new("BattleEvent/PanelWaveEvent");

    /// <summary>Shows what the server tells of the waves.</summary>
    public void PlayWaveEvent(WaveNotifyApiParam param)
    {
        if (MasterDataManager.I.MasterWaveEvents.Get(param.WaveId) is not { } master)
            return;
        var state = (WaveEventState)param.State;
        switch (state)
        {
            case WaveEventState.PhaseStart:
                WithWavePanel(panel =>
                {
                    panel.PlayEvent(param.Phase, state, param.VictoryCondition, null, master);
                    // PlayEvent ignores a phase past the end, but the index here needs its own
                    // check.
                    PlayWaveLogo(state, param.Phase < master.Waves.Count && master.Waves[param.Phase].IsBoss);
                });
                break;
            case WaveEventState.PhaseDuring:
                WithWavePanel(panel => panel.PlayEvent(param.Phase, state, param.VictoryCondition, param.RemainNum, master));
                break;
            case WaveEventState.PhaseEnd when waveEvent.Panel is IWaveEventPanel panel:
                panel.PlayEvent(param.Phase, state, param.VictoryCondition, null, master);
                PlayWaveLogo(state, false);
                break;
            case WaveEventState.EventEnd when waveEvent.Panel != null:
                EndWaves();
                break;
        }
    }

    public void UpdateWaveEvent(int param) => (waveEvent.Panel as IWaveEventPanel)?.UpdateTargetParam(param);

    /// <summary>The panel stays for the next waves.</summary>
    public void CloseWaveEvent() => waveEvent.Close();

    /// <summary>Time runs and the view is clear again.</summary>
    public void FinishBlurAction()
    {
        TimeManager.I.SetTimeScale(1);
        IBattleScene.Running?.ClearView();
    }

    void WithWavePanel(Action<IWaveEventPanel> show)
    {
        // A panel that is there is used at once; otherwise the action runs when the new one is
        // made, perhaps in a later frame.
        if (waveEvent.Panel is IWaveEventPanel panel)
            show(panel);
        else
            waveEvent.Create(made => show((IWaveEventPanel)made));
    }

    void EndWaves()
    {
        IBattleScene.Running?.BlurView();
        SoundManager.I.StopBGM(0, 0, SoundManager.BATTLE_BGM_PRIORITY);
        SoundManager.I.StopBGM(0.1f, 0.5f, SoundManager.BOSS_BGM_PRIORITY);
        TimeManager.I.SetTimeScale(SlowMotion);
        After(SlowTime, () =>
        {
            // Normal speed comes back first, so that the cheer and the closing don't run slowed.
            FinishBlurAction();
            IBattleScene.Running?.Cheer();
            CloseWaveEvent();
            PlayWaveLogo(WaveEventState.EventEnd, false);
        });
    }
}
