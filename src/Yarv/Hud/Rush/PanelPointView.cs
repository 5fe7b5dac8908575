/*
 * Shows the score, the combo and the time left of a boss rush. Callers push new values through the
 * Update methods, and UpdateTime needs the state and start time from SetRush. The score counts up
 * from the number in view, while the combo also runs on its own clock: OnFrame counts it down,
 * lets it blink near the end and closes it through UpdateComboCount(0). Tweens that a later call
 * may have to stop are kept in fields, so that two of them don't pull at the same thing.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Points, combo and time of a boss rush.</summary>
public sealed class PanelPointView : BehaviourBase
{
    const int MaxDigit = 7;

    /// <summary>Seconds left that are told once, and from which on each one is.</summary>
    const int FirstCountDownTime = 30;

    const int CountDownTime = 5;

    /// <summary>Where the combo waits while there is none.</summary>
    const float ComboAwayX = -200;

    /// <summary>Seconds before the combo's end in which it blinks.</summary>
    const float ComboWarning = 2;

    [Stored] public RectTransform TopRoot;
    [Stored] public TimeDisplay TimeDisplay;
    [Stored] public Image TimeDisplayGauge;

    /// <summary>Where points land.</summary>
    [Stored] public RectTransform MainScoreRoot;

    [Stored] public Label MainScore;

    /// <summary>The pale zeros before the score.</summary>
    [Stored] public Label ZeroScore;

    [Stored] public Label AddScoreContent;
    [Stored] public RectTransform ComboRoot;
    [Stored] public AlphaGroup ComboRootCanvasGroup;

    /// <summary>One for each digit, ones first.</summary>
    [Stored] public Label[] NumberTexts = [];

    /// <summary>The notices of the last time.</summary>
    [Stored] public Label FirstCountDownText;

    [Stored] public Label CountDownText;

    ISoundSource? seSource;
    RushState rushState;
    DateTime startTime;
    int currentScore;
    int currentComboCount;
    float comboIntervalTime;
    /// <summary>
    /// The second told last, so that repeated calls within one second start the notice once.
    /// </summary>
    int nowCountDownNum = -1;
    bool isFirstCountDown;
    Tween? scoreTween;
    Tween? swell;
    Tween? comboSlide;
    Tween? comboBlink;

    public Action? OnRetireAction { get; set; }

    public void SetRush(RushState state, DateTime start) => (rushState, startTime) = (state, start);

    /// <summary>Shows a score at once.</summary>
    public void UpdateViewScore(int score)
    {
        // A count that is still running would overwrite this score with its next step.
        scoreTween?.Kill();
        SetScoreText(score);
    }

    /// <summary>Counts up to the score and tells what was added.</summary>
    public void UpdateViewScore(int totalScore, int addScore)
    {
        PlayAddScoreAnim(addScore);
        scoreTween?.Kill();
        // Starts from currentScore, which SetScoreText updates at each step. If a new total of
        // 1800 comes while a count to 1500 shows 1200, it goes on from 1200 without a jump.
        scoreTween = Tween.To(this, static view => view.currentScore, static (view, score) => view.SetScoreText(score), totalScore, 1)
            .Ease(Ease.InOutQuad);
        // Completed rather than killed: the ten swings end at the normal height, while a kill
        // would leave the label stretched and the next swell would start from there.
        swell?.Complete();
        swell = MainScore.Transform.ScaleTo(Axis.Y, 1.8f, 0.1).Ease(Ease.Linear).Loops(10, Loop.BackAndForth);
        seSource.SafePlay(Cues.Go);
    }

    /// <param name="count">0 ends the combo.</param>
    public void UpdateComboCount(int count)
    {
        comboBlink?.Kill();
        // Null lets OnFrame start a new blink for the next warning.
        comboBlink = null;
        ComboRootCanvasGroup.Alpha = 1;
        // Slides when a combo begins or ends; from 3 to 4 the row stays where it is.
        if ((count > 0) != (currentComboCount > 0))
            SlideCombo(count > 0);
        currentComboCount = count;
        // The digits are left as they are, so the last count is still readable while the row
        // slides out.
        if (count < 1)
            return;
        // The parameter is in milliseconds; without an entry the combo holds for 8 seconds. Each
        // new hit starts the time anew.
        comboIntervalTime = (MasterDataManager.I.MasterGeneralParamLists.GetFirst(GeneralParamsGroupId.RushComboKeepTime)?.Val ?? 8000) / 1000;
        ShowCombo(count);
        seSource.SafePlay(Cues.Jump);
    }

    /// <param name="sec">That are left.</param>
    public void UpdateTime(float sec)
    {
        if (rushState == RushState.Ready)
        {
            TimeDisplay.UpdateDisableTime();
            // Infinity falls into the grey case of ColourOf.
            TimeDisplayGauge.Colour = ColourOf(float.PositiveInfinity);
            return;
        }

        // Cut to whole seconds, so 5.9 seconds left show as 5.
        var whole = (int)sec;
        TimeDisplay.UpdateTime(whole);
        var all = (float)(GlobalDataManager.I.DungeonManager.TimeLimit - startTime).TotalSeconds;
        // With less than a second in all, the share would be meaningless or a division by zero;
        // infinity gives a full grey gauge instead.
        var share = all < 1 ? float.PositiveInfinity : sec / all;
        (TimeDisplayGauge.FillAmount, TimeDisplayGauge.Colour) = (System.Math.Clamp(share, 0, 1), ColourOf(share));
        // The flag isn't reset, so this notice comes once in the life of the panel, though many
        // calls fall into the same second.
        if (whole == FirstCountDownTime && !isFirstCountDown)
            PlayFirstCountDown();
        if (whole <= CountDownTime && whole != nowCountDownNum)
            PlayCountDown(whole);
    }

    /// <summary>Makes room for the bar of a boss.</summary>
    public void SetBossHpGaugeUi(bool isEnable) => TopRoot.AnchorTo(Axis.Y, isEnable ? -80 : 0, 0.2);

    public void OnTouchRetire() => OnRetireAction?.Invoke();

    protected override void OnCreated()
    {
        SetScoreText(0);
        ComboRoot.AnchoredPosition = ComboRoot.AnchoredPosition with { X = ComboAwayX };
        AddScoreContent.Object.Active = FirstCountDownText.Object.Active = CountDownText.Object.Active = false;
        seSource = SoundManager.I.Load(SoundType.SE, Cues.Jump);
    }

    protected override void OnFrame()
    {
        if (comboIntervalTime <= 0 || currentComboCount == 0)
            return;
        comboIntervalTime -= (float)Clock.Delta;
        // UpdateComboCount(0) sets the count to 0, which makes the check above stop the clock
        // until the next combo.
        if (comboIntervalTime <= 0)
            UpdateComboCount(0);
        else if (comboIntervalTime < ComboWarning)
            comboBlink ??= ComboRootCanvasGroup.FadeTo(0, 0.2).Ease(Ease.Linear).Loops(10, Loop.BackAndForth);
    }

    protected override void OnDestroyed() => seSource.SafeRelease();

    /// <param name="share">More than all while the time isn't known.</param>
    static Color ColourOf(float share) => share switch
    {
        > 1 => new Color(0.5f, 0.5f, 0.5f),
        > 0.66f => new Color32(2, 253, 26),
        > 0.33f => new Color32(255, 217, 1),
        _ => new Color32(254, 50, 52),
    };

    void SetScoreText(int score)
    {
        currentScore = score;
        MainScore.Text = score.ToString();
        // Fills up to seven digits: 1234 gets three zeros before it. A longer score gets none, as
        // a negative count would throw.
        ZeroScore.Text = new string('0', System.Math.Max(MaxDigit - MainScore.Text.Length, 0));
    }

    void PlayAddScoreAnim(int addScore)
    {
        // Each gain gets its own copy of the hidden template, so several can rise at once; the
        // copy is destroyed when it has faded.
        var text = Instantiate(AddScoreContent, AddScoreContent.Transform.Parent);
        text.Text = $"+{addScore}";
        text.Object.Active = true;
        text.RectTransform.AnchorTo(Axis.Y, 30, 1);
        text.FadeTo(0, 1).OnComplete(() => Destroy(text.Object));
    }

    void SlideCombo(bool isIn)
    {
        comboSlide?.Kill();
        comboSlide = ComboRoot.AnchorTo(Axis.X, isIn ? 0 : ComboAwayX, isIn ? 0.2 : 0.4);
    }

    /// <summary>Its digits fly in one after the other.</summary>
    void ShowCombo(int count)
    {
        // Takes the digits from the right: 105 gives 5, 0 and 1, and labels beyond them are
        // hidden. The test is on what remains of the count, not on the digit, so the 0 inside
        // stays visible.
        for (var i = 0; i < NumberTexts.Length; i++, count /= 10)
        {
            var digit = NumberTexts[i];
            digit.Object.Active = count > 0;
            if (count == 0)
                continue;
            digit.Text = (count % 10).ToString();
            FlyIn(digit.RectTransform, i * 0.1);
        }
    }

    static void FlyIn(RectTransform digit, double delay)
    {
        // Stops the flight of the previous count, which is bound to the digit by On below; both
        // would move the same label otherwise.
        Tween.Kill(digit);
        digit.AnchoredPosition = new Vector2(ComboAwayX, 0);
        new TweenSequence()
            .Interval(delay)
            .Append(digit.AnchorTo(Axis.X, 0, 0.1))
            .Append(digit.Shake(Placement.Position, new Vector3(10, 10, 0), 0.2, 25, wholeNumbers: true))
            .On(digit)
            .OnComplete(() => digit.AnchoredPosition = Vector2.Zero);
    }

    void PlayFirstCountDown()
    {
        isFirstCountDown = true;
        FirstCountDownText.Text = FirstCountDownTime.ToString();
        FirstCountDownText.Object.Active = true;
        new TweenSequence()
            .Append(FirstCountDownText.Transform.ScaleTo(1, 0.25).From(Vector3.Zero))
            .Interval(1.5)
            .Append(FirstCountDownText.Transform.ScaleTo(0, 0.25))
            .On(FirstCountDownText);
    }

    void PlayCountDown(int sec)
    {
        // Noted first thing, as UpdateTime compares against it to tell a new second from a
        // repeated call.
        nowCountDownNum = sec;
        CountDownText.Text = sec.ToString();
        CountDownText.Object.Active = true;
        CountDownText.Transform.ScaleTo(1, 0.4).From(new Vector3(1.5f, 1.5f, 1));
        CountDownText.FadeTo(1, 0.4).From(0);
        seSource.SafePlay(Cues.LastSeconds);
    }
}
