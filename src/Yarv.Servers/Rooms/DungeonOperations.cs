/*
 * Registers the handlers for a party's requests, each of which finds the run through the member's
 * room. Without a dungeon there, they change nothing in a run and answer with little or nothing.
 * Both ways of leaving go through Finish, which lets DungeonRun.End settle the result and then
 * moves the player out once.
 */
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>What a party does besides playing: getting ready, looking at its finds, and leaving.</summary>
static class DungeonOperations
{
    public static void Add(OperationTable table)
    {
        table.Add<ReadyDungeonNotifyApi, ReadyDungeonNotifyApiParam>((member, message, _) => member.Room.Dungeon?.OnReady(member, message.Ready));
        table.Answer<GetDungeonRewardsApi, GetDungeonRewardsApiParam>((member, _) => new GetDungeonRewardsApiResponse
        {
            Reward = member.Room.Dungeon?.FindsOf(member.Player),
        });
        table.Answer<UpdateRoomDisclosureScopeApi, UpdateRoomDisclosureScopeApiParam>((member, message) =>
        {
            // Only the run's own players can change this; others get the same answer without
            // effect. Any scope but All closes the party.
            if (member.Room.Dungeon is { } run && run.IsRunOf(member.Player))
                run.IsOpen = message.Scope == DisclosureScope.All;
            return new UpdateRoomDisclosureScopeApiResponse();
        });
        table.Answer<FinishDungeonApi, FinishDungeonApiParam>(Finish);
        table.Answer<CloseEventRoomApi, CloseEventRoomApiParam>((member, _) =>
        {
            // The result is dropped, since this answer has no room for rewards.
            Finish(member, new FinishDungeonApiParam());
            return new CloseEventRoomApiResponse { Complete = member.Room.Dungeon is not null };
        });
    }

    /// <summary>The player goes on where he left the field, or else where he would come back to life.</summary>
    static FinishDungeonApiResponse Finish(Member member, FinishDungeonApiParam message)
    {
        if (member.Room.Dungeon is not { } run)
            return new();
        var result = run.End(member.Player, message.Complete);
        // A repeated request still gets its result from End, but mustn't withdraw the member or
        // move the player again.
        if (member.HasFinished)
            return result;
        member.HasFinished = true;
        if (!message.Complete)
            member.Room.Withdraw(member);
        member.Player.Place.LeaveDungeon(member.Room.Game.World);
        // End may have called Secure already, but before LeaveDungeon, so it is needed again.
        member.Room.Rooms.Secure(member.Player);
        return result;
    }
}
