/*
 * Drives the wave banner through UI.PlayWaveEvent and reads its text, the clock's scale and what
 * the field was asked. The constructor puts the field, the managers, one known wave and the
 * panel's template in place before a test starts. Play builds the notices: the goal is 7 enemies,
 * while 5 are left unless a test says otherwise, so the text tells which number was used.
 */
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class WaveTests : PanelTest
{
    readonly TestField field = new();

    public WaveTests()
    {
        IBattleScene.Running = field;
        TimeManager.CreateObject();
        SoundManager.CreateObject();
        // Wave 3 is the one that is known; Play sends 4 for an unknown wave.
        MasterDataManager.CreateObject().MasterWaveEvents.Set([new() { Id = 3, Waves = [new() { IsBoss = true }] }]);
        Store("BattleEvent/PanelWaveEvent", TestWavePanel.Template().Object);
    }

    public override void Dispose()
    {
        // A test may stop in slow motion, and the scene is held in a static property, so both are
        // put back.
        TimeManager.I.SetTimeScale(1);
        IBattleScene.Running = null;
        base.Dispose();
    }

    [Fact]
    public void Waves_come_and_go_on_one_panel_and_end_in_slow_motion()
    {
        Play(WaveEventState.EventEnd);
        Play(WaveEventState.PhaseEnd);
        Play(WaveEventState.PhaseStart, unknown: true);
        // Ends without a beginning and a wave missing from the master data must not slow the
        // clock.
        Assert.Equal(1, Clock.Scale);

        Play(WaveEventState.PhaseStart);
        Until(() => UI.FindPanel<PanelWaveEvent>() != null);
        // The start shows the goal, 7, although the notice already says 5 are left.
        Assert.Equal("条件:敵を<size=25>7</size>体撃破", Shown);
        Play(WaveEventState.PhaseDuring);
        Assert.Equal("条件:敵を<size=25>5</size>体撃破", Shown);
        UI.UpdateWaveEvent(4);
        Assert.Equal("条件:敵を<size=25>4</size>体撃破", Shown);
        Play(WaveEventState.PhaseEnd);
        Assert.Equal("達成", Shown);

        Play(WaveEventState.EventEnd);
        Assert.Equal(0.2, Clock.Scale);
        Pass(3.6);
        Assert.Equal(["blur"], field.Asked);
        // Slow motion is over somewhere between 3.6 and 3.9 seconds, and the view clears before
        // the cheer.
        Pass(0.3);
        Assert.Equal(1, Clock.Scale);
        Assert.Equal(["blur", "clear", "cheer"], field.Asked);
    }

    [Fact]
    public void No_wave_is_lost_while_the_panel_is_loading()
    {
        Play(WaveEventState.PhaseStart);
        Play(WaveEventState.PhaseDuring);
        Until(() => UI.FindPanel<PanelWaveEvent>() != null);
        // The later notice came before the panel did, yet its 5 has replaced the 7 of the start.
        Assert.Equal("条件:敵を<size=25>5</size>体撃破", Shown);
        // None left counts as reached, without waiting for PhaseEnd.
        Play(WaveEventState.PhaseDuring, left: 0);
        Assert.Equal("達成", Shown);
    }

    string Shown => UI.FindPanel<PanelWaveEvent>()!.TargetText.Text;

    void Play(WaveEventState state, bool unknown = false, int left = 5) =>
        UI.PlayWaveEvent(new WaveNotifyApiParam { WaveId = unknown ? 4 : 3, State = (int)state, VictoryCondition = new() { CondType = 1, Values = [7] }, RemainNum = left });
}
