using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Who follows whom.</summary>
static class Friends
{
    public static bool AreMutual(Player one, Player other) =>
        one.State.FollowIds.Contains(other.State.Id) && other.State.FollowIds.Contains(one.State.Id);

    /// <summary>What another player's list tells of somebody.</summary>
    public static UserFollow Describe(Player player, Player reader)
    {
        var leader = player.Characters.ToRecord(player.Decks.Leader);
        return new()
        {
            UserId = player.State.Id,
            Name = player.State.Name,
            BaseCharaId = leader.BaseCharaId,
            EquipmentId = leader.Weapon?.EquipmentId ?? 0,
            IsMutual = AreMutual(player, reader),
            HonoraryTitleId = player.State.HonoraryTitleId,
            AppealComment = player.State.AppealComment,
            LastLogin = player.State.LastLogin,
        };
    }
}
