using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>Writes down what it is to show.</summary>
public sealed class TestWavePanel : PanelBase, IWaveEventPanel
{
    public List<string> Shown { get; } = [];

    public void PlayEvent(int phase, WaveEventState state, WaveVictoryCondition condition, int? remain, MasterWaveEvent waveEvent) =>
        Shown.Add($"{state} {phase}{(remain is { } left ? $" left {left}" : "")}");

    public void UpdateTargetParam(int value) => Shown.Add($"left {value}");
}
