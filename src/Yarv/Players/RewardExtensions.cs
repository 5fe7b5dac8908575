using Yarv.Proto.Game2room;

namespace Yarv;

public static class RewardExtensions
{
    /// <summary>There is something in it besides event items.</summary>
    public static bool IsRewardExists(this Reward? reward) =>
        reward is { Money: > 0 } or { Brave: > 0 } or { TicketNum: > 0 } or { Items: [_, ..] } or { Cores: [_, ..] };
}
