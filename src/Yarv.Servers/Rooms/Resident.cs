/*
 * Plays a recorded tour as if a player were walking it, sending each step's status, and its chat
 * if it has one, to the members who see the place. Residents calls Step as time goes on, ShowTo
 * for a single member, and Leave when the room is crowded. The position in the tour follows from
 * began and next, while shownBy holds the members whose clients have a copy to be taken away. A
 * Player is made up for him, so that he can be described by the same code as real ones.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>Somebody who walks his tour over and over, and is told of as a client would tell.</summary>
sealed class Resident
{
    static readonly int StatusOperation = new StatusPcApi().GetOperationCode();
    static readonly int ChatOperation = new ChatNotifyApi().GetOperationCode();

    readonly Room room;
    readonly Player player;
    readonly WorldTour tour;
    readonly HashSet<Member> shownBy = [];
    DateTime began;
    /// <summary>
    /// Index of the first step not told yet; equal to the number of steps while he waits for the
    /// tour to end.
    /// </summary>
    int next;
    int greetings;

    public Resident(Room room, WorldTour tour)
    {
        (this.room, this.tour, began) = (room, tour, room.Game.Clock.Now);
        player = Make(room.Game, room.Game.World.Residents.First(row => row.UserId == tour.UserId));
        var character = player.Characters.ToRecord(player.Decks.Leader);
        foreach (var step in tour.Steps)
        {
            // Filled in within the tour's own step objects, not in copies, so that Tell can send
            // them as they are.
            var status = step.Status;
            (status.UserId, status.CharaId) = (tour.UserId, player.Decks.Leader.Id);
            (status.Hp, status.MaxHp, status.Sp, status.MaxSp) =
                (character.BaseParams!.Hp, character.BaseParams.Hp, character.BaseParams.Sp, character.BaseParams.Sp);
        }
    }

    public int Id => tour.UserId;

    /// <summary>
    /// At the start of a round next is 0, and the first step serves as his place; a tour needs at
    /// least one step.
    /// </summary>
    StatusPcApiParam Last => tour.Steps[Math.Max(0, next - 1)].Status;

    public void Step(DateTime now)
    {
        // Catches up on all that is due: with steps at 0, 2 and 5 seconds and 3 seconds gone, the
        // first two are told and next is 2.
        for (; next < tour.Steps.Count && began.AddSeconds(tour.Steps[next].Time) <= now; next++)
            Tell(tour.Steps[next]);
        // The new round counts from now, so a late call delays it instead of shortening it.
        if (next == tour.Steps.Count && began.AddSeconds(tour.Duration) <= now)
            (began, next) = (now, 0);
    }

    public void ShowTo(Member member)
    {
        if (!member.Sees(Last.Pos))
            return;
        shownBy.Add(member);
        room.Rooms.Outbox.Add(member.Connection, StatusOperation, Last, reliable: true);
    }

    public void Forget(Member member) => shownBy.Remove(member);

    /// <summary>Goes out of everybody's sight.</summary>
    public void Leave()
    {
        // Only holders of a copy get the notice. As the set is then emptied, the repeated calls
        // from Residents.Step send nothing more.
        foreach (var member in shownBy)
            member.Send(RoomNotice.Leave, new LeaveNotifyApiParam { UserId = Id });
        shownBy.Clear();
    }

    public InfoPcApiResponse Describe() => PlayerOperations.Describe(player, Last, null);

    void Tell(WorldTourStep step)
    {
        // Made once per step, so all who hear it get the same UniqueId; the count rises even if
        // nobody is in sight.
        var greeting = step.Chat is null
            ? null
            : new ChatNotifyApiParam
            {
                From = Id, UniqueId = ++greetings, Type = step.Chat.Type, Command = step.Chat.Command, Text = step.Chat.Text,
            };
        foreach (var member in room.Members)
        {
            // IsInField is tested first, because IsFor changes shownBy.
            if (!member.IsInField || !IsFor(member, step.Status.Pos))
                continue;
            room.Rooms.Outbox.Add(member.Connection, StatusOperation, step.Status, reliable: false);
            if (greeting is not null)
                room.Rooms.Outbox.Add(member.Connection, ChatOperation, greeting, reliable: false);
        }
    }

    /// <summary>Whoever loses sight of him is told once more, and takes him away.</summary>
    bool IsFor(Member member, List<float> place)
    {
        if (!member.Sees(place))
            return shownBy.Remove(member);
        shownBy.Add(member);
        return true;
    }

    /// <summary>He owns what he wears.</summary>
    public static Player Make(Game game, WorldResident row)
    {
        var player = new Player(game, new PlayerState
        {
            Id = row.UserId, Name = row.Name, AppealComment = row.AppealComment, HonoraryTitleId = row.HonoraryTitleId,
            OpenId = $"{PlayerStore.FirstOpenId + row.UserId}", TitleIds = [row.HonoraryTitleId], LastLogin = game.Clock.Now,
        });
        foreach (var look in row.Characters)
            Registration.Dress(player, player.Characters.Add(look.PlayerCharaId), look);
        // Has to follow the loop, which adds the characters that the decks are filled with; the
        // constructor then relies on Decks.Leader.
        player.Decks.FillAll(player.State.Characters);
        return player;
    }
}
