using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The lots of players who come back, as the last logins told of them, until the player has seen it. The servers draw them.</summary>
public sealed class LoginLotteryManager : Singleton<LoginLotteryManager>
{
    static LoginLotteryManager() => World.OnReload(DestroyInstance);

    /// <summary>The draw that is shown with a prize.</summary>
    public DateTime LotteryBeginAt { get; private set; }

    public DateTime LotteryEndAt { get; private set; }

    /// <summary>In which the player can get a lot.</summary>
    public DateTime VoteLotteryBeginAt { get; private set; }

    public DateTime VoteLotteryEndAt { get; private set; }

    public LotteryReward? ReceivedLotteryReward { get; private set; }

    public bool HasReceivedReward => ReceivedLotteryReward is not null;

    public bool HasLotteryChance =>
        VoteLotteryBeginAt != default && VoteLotteryEndAt != default && TimeManager.I.UtcNow() <= VoteLotteryEndAt;

    /// <summary>There is something to show.</summary>
    public bool HasNews => HasLotteryChance || HasReceivedReward;

    /// <summary>What an answer doesn't tell stays as it was.</summary>
    public void SetData(SchoolLoginApiResponse res)
    {
        if (res.LotteryEntryInfo is { } entry)
        {
            SetPeriod(entry.StartAt, entry.EndAt);
            if (entry.VoteStartAt != default && entry.VoteEndAt != default)
                (VoteLotteryBeginAt, VoteLotteryEndAt) = (entry.VoteStartAt, entry.VoteEndAt);
        }

        if (res.ReceivedLotteryReward is { Rank: > 0, Rewards: [_, ..] } reward)
        {
            ReceivedLotteryReward = reward;
            SetPeriod(reward.StartAt, reward.EndAt);
        }
    }

    /// <summary>The player has seen it.</summary>
    public void ClearData()
    {
        LotteryBeginAt = LotteryEndAt = VoteLotteryBeginAt = VoteLotteryEndAt = default;
        ReceivedLotteryReward = null;
    }

    /// <summary>Ends when the player has seen all. If he can't any more, it is kept for the next time.</summary>
    public IEnumerator OpenPanel()
    {
        yield return UIManager.I.PreparePanel<PanelLoginLottery>(static panel => panel.Setup()).Attend();
        ClearData();
    }

    void SetPeriod(DateTime begin, DateTime end)
    {
        if (begin != default && end != default)
            (LotteryBeginAt, LotteryEndAt) = (begin, end);
    }
}
