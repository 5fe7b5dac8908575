using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Who is best in a season, and who is near the player.</summary>
[Template("BossRush/PanelBossRushRanking")]
public sealed class PanelBossRushRanking : GrowingPanel
{
    const double ToTopTime = 0.2;
    const double ToOwnTime = 0.3;

    /// <summary>Below the last row, when the list stands at its end.</summary>
    const float Foot = 20;

    [Stored] public ScrollView ScrollRect;

    /// <summary>Its rows are each a <see cref="RankingListItem"/>.</summary>
    [Stored] public RecyclingList Rows;

    /// <summary>From one row to the next.</summary>
    [Stored] public float RowHeight;

    /// <summary>How many rows the screen has room for.</summary>
    [Stored] public int FocusMergin = 5;

    [Stored] public Label DurationText;
    [Stored] public Label RankingTitleText;
    [Stored] public RewardTab TopUsersTab;
    [Stored] public RewardTab AroundUsersTab;

    /// <summary>Over the tab that a player without a rank can't use.</summary>
    [Stored] public SceneObject AroundUsersButtonMask;

    [Stored] public RectTransform EmblemButton;

    List<RushRankUser> topUsersList = [];
    List<RushRankUser> aroundUsersList = [];
    RankingType nowRankingType;
    RushInfo rushInfo = null!;

    List<RushRankUser> Shown => nowRankingType == RankingType.AroundUsers ? aroundUsersList : topUsersList;

    /// <summary>How far the list has to be scrolled for the player's own place to be on the screen, best at its top.</summary>
    /// <param name="own">The place's index; −1 without one.</param>
    /// <param name="room">How many rows the screen has room for.</param>
    public static float GetOwnPosition(int count, int own, int room, float rowHeight) =>
        count < room || own < 0 ? 0
        : count - own <= room ? MathF.Max(count * rowHeight - rowHeight * room - Foot, 0)
        : own > room ? own * rowHeight
        : 0;

    /// <param name="button">Leads here.</param>
    public IEnumerator Setup(Transform button, RushInfo season)
    {
        HideIn(button);
        rushInfo = season;
        DurationText.Text = season.DescribeEnd();
        RankingTitleText.Text = season.DescribeRules("総合") + "ランキング";
        AroundUsersButtonMask.Active = season.Rank == 0;
        Rows.OnRow = (index, row, isShown) =>
        {
            if (isShown)
                row.Get<RankingListItem>()!.Setup(Shown[index], OpenUserStatus);
        };
        var request = NetworkManager.Request(new RushRankingApi { Param = { RushId = season.RushId, Season = season.Season } });
        yield return request;
        if (request.Response is not { } answer)
        {
            CloseImmediate();
            yield break;
        }

        (topUsersList, aroundUsersList) = (answer.TopUsers ?? [], answer.AroundUsers ?? []);
        OnClickTopUsersButton();
    }

    public void OnClickTopUsersButton()
    {
        var isShown = nowRankingType == RankingType.TopUsers;
        Show(RankingType.TopUsers);
        ScrollTo(0, isShown ? ToTopTime : 0);
    }

    public void OnClickAroundUsersButton()
    {
        if (rushInfo.Rank == 0)
            return;
        var isShown = nowRankingType == RankingType.AroundUsers;
        Show(RankingType.AroundUsers);
        var own = aroundUsersList.FindIndex(static user => user.UserId == UserManager.I.MyUserModel?.Id);
        ScrollTo(GetOwnPosition(aroundUsersList.Count, own, FocusMergin, RowHeight), isShown ? ToOwnTime : 0);
    }

    public void OnClickEmblemSettingButton()
    {
        if (!IsOpened)
            return;
        UIManager.I.PreparePanel<PanelBossRushEmblem>(panel =>
        {
            panel.OnCompleteOpen += () => Object.Active = false;
            panel.OnBeginClose += () =>
            {
                if (this != null)
                    Object.Active = true;
            };
            return panel.Setup(EmblemButton);
        }, this).Hold(InputLocker.Hold(this));
    }

    void Show(RankingType type)
    {
        if (nowRankingType == type)
            return;
        nowRankingType = type;
        TopUsersTab.SetIsSelect(type == RankingType.TopUsers);
        AroundUsersTab.SetIsSelect(type == RankingType.AroundUsers);
        Rows.Count = Shown.Count;
        if (Shown.Count == 0)
            Run(OpenNoUserDialog());
    }

    IEnumerator OpenNoUserDialog()
    {
        while (!IsOpened)
            yield return null;
        UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.ERR_NOT_FOUND_USER), DialogType.Close);
    }

    void ScrollTo(float y, double seconds)
    {
        var list = ScrollRect.Content!;
        ScrollRect.StopMoving();
        Tween.Kill(list);
        if (seconds > 0)
            list.AnchorTo(Axis.Y, y, seconds);
        else
            list.AnchoredPosition = list.AnchoredPosition with { Y = y };
    }

    void OpenUserStatus(RushRankUser user) => UIManager.I.PreparePanel<PanelRankingUserStatus>(
        panel => panel.Setup(rushInfo, user), this).Hold(InputLocker.Hold(this));
}
