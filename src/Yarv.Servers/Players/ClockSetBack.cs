using System;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>
/// Somebody may have set the computer's clock back since the player was last here. What he did at a later time than now counts as done now, and
/// he waits for nothing longer than if it had just begun.
/// </summary>
static class ClockSetBack
{
    public static void Mend(Player player)
    {
        var (state, clock, now) = (player.State, player.Game.Clock, player.Game.Clock.Now);
        state.RegisteredAt = First(state.RegisteredAt, now);
        state.QuestClearedAt = First(state.QuestClearedAt, now);
        state.RecoveryDisabled = First(state.RecoveryDisabled, now.AddSeconds(player.Game.World[GeneralParamsGroupId.RecoveryCoolTime]));
        state.TicketPointsRestUntil = First(state.TicketPointsRestUntil, clock.NextDay);
        foreach (var story in state.Stories)
            story.ClearedAt = First(story.ClearedAt, now);
        foreach (var bought in state.Purchases)
            bought.ResetPurchaseAt = First(bought.ResetPurchaseAt, clock.NextDay);
        foreach (var character in state.Place?.Characters ?? [])
            if (character.Hunger is { } hunger)
                hunger.UpdateTime = First(hunger.UpdateTime, now);
    }

    static DateTime First(DateTime one, DateTime other) => one < other ? one : other;
}
