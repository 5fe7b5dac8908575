/*
 * Takes the banner of a wave fight from one wave to the next. PlayEvent is the way in: its first
 * valid call lets Init measure the ribbon and note the field's music, an end state only writes
 * that the goal is reached, and any other state lays out the wave and starts Show. Show opens or
 * enlarges the banner, fills the ribbon and shrinks the banner again. The running routine and its
 * tween are kept in two fields, so that StopShowing can end both before a new show, on closing and
 * on destruction.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The banner of a fight in waves: which wave it is, what wins it, and a ribbon with a stretch for each. It tells a new wave in full size and
/// then moves out of the way. The fight has music of its own.
/// </summary>
public sealed class PanelWaveEvent : PanelBase
{
    const string Won = "達成";
    const double MoveTime = 0.5;
    const double FillTime = 2.4;
    const double PauseBeforeFill = 0.2;
    const float FullHeight = 340;
    const float SmallHeight = 460;
    const float SmallBossHeight = 394;
    const float SmallScale = 0.6f;

    /// <summary>How far the glow runs ahead of the ribbon.</summary>
    const float GlowWidth = 43;

    [Stored] public RectTransform Root;
    [Stored] public AlphaGroup RootAlpha;
    [Stored] public Label WaveText;
    [Stored] public Label TargetText;
    [Stored] public RectTransform GaugeRoot;
    [Stored] public AlphaGroup GaugeAlpha;

    /// <summary>As wide as all waves together.</summary>
    [Stored] public RectTransform Gauge;

    [Stored] public Image Glow;

    /// <summary>Marks a wave with a boss; the panel makes copies.</summary>
    [Stored] public Image BossMark;

    readonly List<Image> bossMarks = [];
    /// <summary>
    /// Kept from the last PlayEvent, because UpdateTargetParam later gets only a number.
    /// </summary>
    WaveVictoryCondType condition;
    float fullWidth;
    float goalWidth;
    float fieldMusicTime;
    /// <summary>
    /// Where the normal music stood when a boss wave began; the end of that wave resumes it there.
    /// </summary>
    float waveMusicTime;
    Routine? showing;
    Tween? moving;

    public static string WaveVictoryStr(WaveVictoryCondType condType, int left) => condType switch
    {
        WaveVictoryCondType.BeatAllEnemy => $"条件:敵を<size=25>{left}</size>体撃破",
        WaveVictoryCondType.BeatBoss => "ボスを倒せ",
        _ => "",
    };

    /// <param name="phase">The wave, from 0.</param>
    /// <param name="remain">What is left to do; null where it isn't told.</param>
    public void PlayEvent(int phase, WaveEventState waveState, WaveVictoryCondition? waveCond, int? remain, MasterWaveEvent waveEvent)
    {
        // With three waves only 0 to 2 pass. An empty list lets nothing pass, so Setup never
        // divides by zero.
        if (phase < 0 || phase >= waveEvent.Waves.Count)
            return;
        Init(waveEvent);
        var isBoss = waveEvent.Waves[phase].IsBoss;
        if (waveState is WaveEventState.PhaseEnd or WaveEventState.EventEnd)
        {
            if (isBoss)
                Request(waveEvent.NormalBgmName, waveMusicTime);
            TargetText.Text = Won;
            return;
        }

        if (isBoss)
        {
            // Read before the request below, which puts the boss music in place of what plays now.
            waveMusicTime = SoundManager.I.GetCurrentBGMTime();
            Request(waveEvent.BossBgmName, 0);
        }

        // Without a condition this becomes 0.
        condition = (WaveVictoryCondType)(waveCond?.CondType ?? 0);
        // Nothing left counts as won. An untold number falls back on the first value of the
        // condition: null with values [12] shows 12, and null without values shows 0.
        if (remain == 0)
            TargetText.Text = Won;
        else
            UpdateTargetParam(remain ?? (waveCond?.Values is [var all, ..] ? all : 0));
        Setup(waveEvent, phase);
        // An earlier show may still be running and would move the same banner and ribbon as the
        // new one.
        StopShowing();
        showing = UIManager.I.Run(Show(isBoss));
    }

    public void UpdateTargetParam(int value) => TargetText.Text = WaveVictoryStr(condition, value);

    protected override Tween CreateOpenTween() => Unfold(1);

    protected override Tween CreateCloseTween() => Unfold(0);

    /// <summary>
    /// Otherwise Show could go on resizing the banner against the closing tween.
    /// </summary>
    protected override void OnStartClose(bool isAllClose) => StopShowing();

    /// <summary>The field's music goes on where it was.</summary>
    protected override void OnCompleteCloseTween()
    {
        SoundManager.I.StopBGM(1.5f, 1.5f, SoundManager.BATTLE_EVENT_BGM_PRIORITY, startTime: fieldMusicTime);
        DestroyPanel();
    }

    protected override void OnDestroyed()
    {
        StopShowing();
        base.OnDestroyed();
    }

    static void Request(string music, float from) =>
        SoundManager.I.RequestBGM(music, 0.2f, 0.3f, SoundManager.BATTLE_EVENT_BGM_PRIORITY, true, from);

    void Init(MasterWaveEvent waveEvent)
    {
        // A width above 0 marks the work as done. The full width must be read before Setup first
        // narrows the ribbon, and the field's music time before the wave music is requested.
        if (fullWidth > 0)
            return;
        fullWidth = Gauge.SizeDelta.X;
        BossMark.Object.Active = false;
        (Root.LocalScale, RootAlpha.Alpha) = (new Vector3(1, 0, 1), 0);
        fieldMusicTime = SoundManager.I.GetCurrentBGMTime();
        Request(waveEvent.NormalBgmName, 0);
    }

    void Setup(MasterWaveEvent waveEvent, int phase)
    {
        var width = fullWidth / waveEvent.Waves.Count;
        WaveText.Text = $"WAVE {phase + 1}/{waveEvent.Waves.Count}";
        // The ribbon starts at the end of the waves already done. For a full width of 600, three
        // waves and phase 1, a stretch is 200 wide, so it grows from 200 to 400, and a boss in the
        // last wave is marked at 500.
        Gauge.SizeDelta = Gauge.SizeDelta with { X = phase * width };
        goalWidth = (phase + 1) * width;
        Glow.RectTransform.SizeDelta = Glow.RectTransform.SizeDelta with { X = GlowWidth };
        // Fully transparent until Fill makes it pulse.
        Glow.Colour = default;

        var marks = 0;
        for (var i = 0; i < waveEvent.Waves.Count; i++)
        {
            if (!waveEvent.Waves[i].IsBoss)
                continue;
            // Copies from earlier calls are used again in order; a new one is made only when they
            // run short.
            if (marks == bossMarks.Count)
                bossMarks.Add(Instantiate(BossMark, BossMark.Transform.Parent));
            var mark = bossMarks[marks++];
            mark.RectTransform.AnchoredPosition = mark.RectTransform.AnchoredPosition with { X = width * (i + 0.5f) };
            mark.Colour = i < phase ? new Color(0.5f, 0.5f, 0.5f) : Color.White;
            mark.Object.Active = true;
        }
    }

    IEnumerator Show(bool isBoss)
    {
        // A banner that is already open stands small from the last wave and returns to full size.
        // A new one unfolds through its opening tween, which the loop below waits for.
        if (IsOpened)
            yield return moving = Resize(1, FullHeight, 1);
        else
            Open();
        while (IsOpeningOrClosing)
            yield return null;
        yield return Wait.Seconds(PauseBeforeFill);
        yield return moving = Fill();
        // The ribbon fades out and flattens to a tenth of its height; a boss wave rests at a
        // height of its own.
        yield return moving = Resize(SmallScale, isBoss ? SmallBossHeight : SmallHeight, 0);
    }

    void StopShowing()
    {
        // The tween is killed as well, since it could otherwise run on without the routine that
        // waits for it.
        showing?.Stop();
        moving?.Kill();
        (showing, moving) = (null, null);
    }

    Tween Unfold(float share) => new TweenSequence()
        .Append(Root.ScaleTo(Axis.Y, share, MoveTime))
        .Join(RootAlpha.FadeTo(share, MoveTime));

    /// <summary>
    /// Ribbon and glow both grow linearly by the same width, so the glow keeps its lead: for a
    /// stretch of 200 it goes from 43 to 243. The pulse takes six legs of 0.4 seconds, and the even
    /// count leaves the glow transparent at the end.
    /// </summary>
    Tween Fill() => new TweenSequence()
        .Append(Gauge.SizeTo(Axis.X, goalWidth, FillTime).Ease(Ease.Linear))
        .Join(Glow.RectTransform.SizeTo(Axis.X, goalWidth - Gauge.SizeDelta.X + GlowWidth, FillTime).Ease(Ease.Linear))
        .Join(Glow.ColourTo(Color.White, FillTime / 6).Loops(6, Loop.BackAndForth));

    /// <param name="gauge">How much of the ribbon is seen.</param>
    Tween Resize(float scale, float height, float gauge) => new TweenSequence()
        .Append(Root.ScaleTo(scale, MoveTime))
        .Join(Root.LocalMoveTo(Axis.Y, height, MoveTime))
        .Join(GaugeAlpha.FadeTo(gauge, MoveTime))
        .Join(GaugeRoot.ScaleTo(Axis.Y, MathF.Max(gauge, 0.1f), MoveTime));
}
