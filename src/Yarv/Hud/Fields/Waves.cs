/*
 * Adds the handling of enemy waves to UIManager as extension methods. Their shared state is a Part
 * that the UIManager keeps, and its Place holds the wave panel. PlayWaveEvent picks by the state
 * in the notice: starting and running phases go through WithPanel, which creates the panel if need
 * be, and the end states need one that exists. End blurs and slows the picture, then restores it,
 * cheers and closes the panel after a delay.
 */
using System;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Enemies that come in waves: their panel, their logos, and the slow moment when the last one is beaten.</summary>
public static class Waves
{
    /// <summary>
    /// A scale of 0.2 stretches the 0.75 seconds of SlowTime to 3.75 seconds of real time.
    /// </summary>
    const double SlowMotion = 0.2;

    /// <summary>In seconds of the slowed time.</summary>
    const double SlowTime = 0.75;

    extension(UIManager ui)
    {
        /// <summary>Shows what the server tells of the waves.</summary>
        public void PlayWaveEvent(WaveNotifyApiParam param)
        {
            // A wave that the master data doesn't know is passed over.
            if (MasterDataManager.I.MasterWaveEvents.Get(param.WaveId) is not { } master)
                return;
            var part = ui.Part<Part>();
            var state = (WaveEventState)param.State;
            switch (state)
            {
                case WaveEventState.PhaseStart:
                    part.WithPanel(panel =>
                    {
                        panel.PlayEvent(param.Phase, state, param.VictoryCondition, null, master);
                        // Sent from inside the callback, so that the logo doesn't come before a
                        // panel that still has to load. A phase past the last wave counts as one
                        // without a boss.
                        ui.PlayWaveLogo(state, param.Phase < master.Waves.Count && master.Waves[param.Phase].IsBoss);
                    });
                    break;
                case WaveEventState.PhaseDuring:
                    part.WithPanel(panel => panel.PlayEvent(param.Phase, state, param.VictoryCondition, param.RemainNum, master));
                    break;
                // No panel is created just to say that a phase is over.
                case WaveEventState.PhaseEnd when part.Place.Panel.Alive() is { } panel:
                    panel.PlayEvent(param.Phase, state, param.VictoryCondition, null, master);
                    ui.PlayWaveLogo(state, false);
                    break;
                case WaveEventState.EventEnd when part.Place.Panel != null:
                    End(ui);
                    break;
            }
        }

        public bool IsWaveEventShown => ui.Part<Part>().Place.Panel != null;

        public void UpdateWaveEvent(int param)
        {
            if (ui.Part<Part>().Place.Panel.Alive() is { } panel)
                panel.UpdateTargetParam(param);
        }

        /// <summary>The panel stays for the next waves.</summary>
        public void CloseWaveEvent() => ui.Part<Part>().Place.Close();

        /// <summary>Time runs and the view is clear again.</summary>
        public void FinishBlurAction()
        {
            TimeManager.I.SetTimeScale(1);
            IBattleScene.Running?.ClearView();
        }
    }

    static void End(UIManager ui)
    {
        IBattleScene.Running?.BlurView();
        SoundManager.I.StopBGM(0, 0, SoundManager.BATTLE_BGM_PRIORITY);
        SoundManager.I.StopBGM(0.1f, 0.5f, SoundManager.BOSS_BGM_PRIORITY);
        TimeManager.I.SetTimeScale(SlowMotion);
        // The delay runs in slowed time. The field is looked up anew in the callback, as it may be
        // gone by then.
        ui.After(SlowTime, () =>
        {
            ui.FinishBlurAction();
            IBattleScene.Running?.Cheer();
            ui.CloseWaveEvent();
            ui.PlayWaveLogo(WaveEventState.EventEnd, false);
        });
    }

    sealed class Part : UIPart
    {
        public FieldPanel<PanelWaveEvent> Place { get; } = new("BattleEvent/PanelWaveEvent");

        public void WithPanel(Action<PanelWaveEvent> show)
        {
            // Alive gives null for a panel that can no longer be used, and then a new one is
            // created and handed to the same action.
            if (Place.Panel.Alive() is { } panel)
                show(panel);
            else
                Place.Create(show);
        }

        /// <summary>
        /// Only the template is given back here; the panel itself isn't touched.
        /// </summary>
        protected internal override void Release() => ((IFieldPlace)Place).ReleaseTemplate();
    }
}
