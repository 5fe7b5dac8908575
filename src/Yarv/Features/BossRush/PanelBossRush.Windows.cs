/*
 * Opens the ranking, the rewards and the season's result over the boss rush screen. The two click
 * handlers and the end of the opening tween go through OpenWindow, which closes the menu once the
 * new panel is set up and opens it again when the visit ends. The latest visit stays in window and
 * endWindow, so that another one is refused while it is waiting and OnDestroyed can cancel it.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What opens over the season: ranking, rewards, and in the end the result.
public sealed partial class PanelBossRush
{
    IWaitable? window;
    Action? endWindow;

    public void OnClickRankingButton() => OpenWindow<PanelBossRushRanking>(
        (panel, season) => panel.Setup(RankingButtonRoot, season), HideBehind);

    public void OnClickRewardButton() => OpenWindow<PanelBossRushRewards>(
        (panel, season) => panel.Setup(RankingButtonRoot, season), HideBehind);

    protected override void OnCompleteOpenTween()
    {
        if (rushInfo is not { Status: RushStatus.CanReceiveRankReward })
            return;

        // They come back with the end of the result, those that were there.
        List<SceneObject> standing = [.. new[] { RankImageRoot, ScoreRoot, RewardItemRoot, NextPointRoot }.Where(static part => part.Active)];
        // The list above is already filled at this point. A lazy query would run again when the
        // result closes and find none of the parts active.
        standing.ForEach(static part => part.Active = false);
        OpenWindow<PanelBossRushResult>(
            static (panel, season) => panel.Setup(season),
            panel =>
            {
                panel.OnBeginClose += () => standing.ForEach(static part => part.Active = true);
                panel.OnCompleteClose += () =>
                {
                    // The screen may be gone by the time the result has closed. The failure
                    // callback is empty because the screen is open already.
                    if (this != null)
                        Run(Setup(static () => { }));       // the season that goes on now
                };
            });
    }

    protected override void OnDestroyed()
    {
        endWindow?.Invoke();
        base.OnDestroyed();
    }

    void HideBehind(PanelBase panel)
    {
        // Hidden when the new panel stands fully open and back as soon as it starts to close, so
        // that this screen is behind both animations.
        panel.OnCompleteOpen += () => Object.Active = false;
        panel.OnBeginClose += () =>
        {
            if (this != null)
                Object.Active = true;
        };
    }

    /// <summary>One at a time. The menu gives way to it.</summary>
    void OpenWindow<T>(Func<T, RushInfo, IEnumerator> setup, Action<T> listen) where T : PanelBase
    {
        if (!IsOpened || window is { Waiting: true } || rushInfo is not { } season)
            return;
        var visit = UIManager.I.PreparePanel<T>(panel => Prepare(panel), this)
            .Hold(InputLocker.Hold(this)).Hold(Menu.InputLocker.Hold(this))
            .OnEnded(() =>
            {
                if (this != null && UIManager.IsValid)
                    Menu.Open();
            });
        (window, endWindow) = (visit, visit.Cancel);

        IEnumerator Prepare(T panel)
        {
            listen(panel);
            yield return setup(panel, season);
            // Setup may have closed the panel itself, as the rewards do when their request fails.
            // The menu then stays.
            if (this != null && panel != null && !panel.IsClosed)
                Menu.CloseImmediate();
        }
    }
}
