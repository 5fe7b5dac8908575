using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the HUD's panel of waves shows.</summary>
public interface IWaveEventPanel
{
    /// <param name="phase">The wave, from 0.</param>
    /// <param name="remain">What is left to do; null where it isn't told.</param>
    void PlayEvent(int phase, WaveEventState state, WaveVictoryCondition condition, int? remain, MasterWaveEvent waveEvent);

    void UpdateTargetParam(int value);
}
