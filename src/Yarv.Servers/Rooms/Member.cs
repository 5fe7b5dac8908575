using System;
using System.Collections.Generic;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A player in a room.</summary>
sealed class Member(Player player, Room room, Connection connection, byte[] ticket)
{
    /// <summary>How long the client may still tell of the place that it is about to leave.</summary>
    static readonly TimeSpan LongestJourney = TimeSpan.FromSeconds(30);

    const float ArrivalDistance = 10;

    readonly Whereabouts whereabouts = new(player.Place.Pos, room.Game.Clock.Now, player.WalkedUntil);
    bool isLeaving;

    /// <summary>He can have got to where he has told last.</summary>
    bool isThere;

    public Player Player { get; } = player;
    public Room Room { get; } = room;
    public Connection Connection { get; set; } = connection;

    /// <summary>The same one after a loss of the connection means that the game runs on.</summary>
    public byte[] Ticket { get; set; } = ticket;

    public int Id => Player.State.Id;

    public DateTime JoinedAt { get; } = room.Game.Clock.Now;

    /// <summary>The maps are known to the client.</summary>
    public bool IsInMap { get; set; }

    /// <summary>Sees and is seen.</summary>
    public bool IsInField { get; set; }

    /// <summary>The room has sent the player there, in another field: he leaves the map for a moment, and not for the school.</summary>
    public List<float>? WarpsTo { get; set; }

    /// <summary>Null in the map. Whoever quits or travels leaves the room, too; whoever stays in it is in the school.</summary>
    public DateTime? LeftMapAt { get; set; }

    /// <summary>The last one, also when it wasn't relayed.</summary>
    public StatusPcApiParam? Status { get; private set; }

    /// <summary>What the client told of its characters, by their id.</summary>
    public Dictionary<long, InfoPcApiParam> Values { get; } = [];

    /// <summary>The time of day that the player has been told for himself alone.</summary>
    public Timezone? OwnTime { get; set; }

    /// <summary>x, y, width, height.</summary>
    public List<float> View { get; set; } = [0, 0, 0, 0];

    /// <summary>Who shows this player now.</summary>
    public HashSet<Member> ShownBy { get; } = [];

    /// <summary>The dungeon has ended for the player. What his client still tells from there would lead him back.</summary>
    public bool HasFinished { get; set; }

    public required Revival Revival { get; init; }

    public FollowerNews FollowerNews => field ??= new(this);

    public bool Sees(List<float>? place) =>
        place is [var x, var y, ..] && View is [var left, var bottom, var width, var height]
        && x >= left && x < left + width && y >= bottom && y < bottom + height;

    /// <summary>Whether the player can have to do with something at that place.</summary>
    public bool IsNear(List<float> place) => whereabouts.IsNear(place);

    /// <summary>Takes what the player tells of himself.</summary>
    public void Hear(StatusPcApiParam status)
    {
        (Status, View) = (status, status.View);
        isThere = whereabouts.Follow(status.Pos, Room.Game.Clock.Now);
        if (Player.WalkedUntil < whereabouts.WalkedUntil)
            Player.WalkedUntil = whereabouts.WalkedUntil;
    }

    /// <summary>The maps are known to the client, and it begins there.</summary>
    public void EnterMap()
    {
        if (isLeaving || WarpsTo is not null)
            whereabouts.Put(WarpsTo ?? Player.Place.Pos);
        (IsInMap, isLeaving, WarpsTo) = (true, false, null);
    }

    public void Send(RoomNotice notice, Sunderbow.ProtoGen.ProtoGenModelBase message) =>
        Room.Rooms.Outbox.Add(Connection, (int)notice, message, reliable: true);

    /// <summary>How the quest stands.</summary>
    public void Tell(MasterOpenQuest quest) =>
        Send(RoomNotice.StatusQuest, new StatusQuestApiParam { QuestId = quest.Id, Conditions = Player.Quests.LeftOf(quest) });

    /// <summary>A character has grown: what it has learnt or got better at, which may be nothing with a new grade.</summary>
    public void Tell(OwnedCharacter character, List<UserCharacterAbility> risen) => Send(RoomNotice.Ability, new AbilityNotifyApiParam
    {
        CharaId = character.Id,
        LevelUpAbilities = risen.ConvertAll(ability => new Proto.Game2room.AbilityData
        {
            Id = ability.AbilityId, Lv = ability.AbilityLevel, Exp = ability.AbilityExp, UserId = Id, UserCharaId = character.Id,
        }),
    });

    /// <summary>A line over the field.</summary>
    /// <param name="sign">What stands beside it; 0 for plain news.</param>
    public void Tell(string news, int milliseconds, int sign = 0) =>
        Send(RoomNotice.Ticker, new TickerNotifyApiParam { Type = sign, Msec = milliseconds, Text = news });

    /// <summary>A line that leads to a party.</summary>
    public void TellOffer(string offer)
    {
        const int sign = 1, readTime = 10_000;
        Tell(offer, readTime, sign);
    }

    /// <summary>How many can be opened.</summary>
    public void TellCapsules() => Send(RoomNotice.CoreCompleted, new CoreCompletedNotifyApiParam { Num = Player.Capsules.CompleteCount });

    /// <summary>The whole party shows it for as long as capsules charge faster.</summary>
    public void TellLuck()
    {
        var (enchant, end) = (Player.State.CapsuleLuckEnchantId, Player.State.CapsuleLuckEnds);
        if (Room.Game.Clock.Now < end)
            Send(RoomNotice.Enchant, new EnchantNotifyApiParam
            {
                InvokeEnchants = Player.Decks.Current.DeckCharas.ConvertAll(member =>
                    new InvokeEnchants { CharaId = member.UserCharaId, Enchants = [new() { Id = enchant, Expires = end }] }),
            });
    }

    /// <summary>From now on the player's place is where the journey leads, whatever the client still tells.</summary>
    /// <param name="isLeaving">He will enter a map anew. Until then he stands where he was, which may be close to where he goes.</param>
    public void BeginJourney(DateTime now, bool isLeaving = false) => (Player.JourneyEnds, this.isLeaving) = (now + LongestJourney, isLeaving);

    /// <summary>
    /// Takes the place and the character's points from its status, unless the player is on a journey or looks at what a dungeon has brought.
    /// </summary>
    public void Keep(StatusPcApiParam status, DateTime now)
    {
        if (HasFinished)
            return;
        var place = Player.Place;
        if (now < Player.JourneyEnds)
        {
            var (dx, dy) = (status.Pos[0] - place.Pos[0], status.Pos[1] - place.Pos[1]);
            var hasArrived = Room.World.Maps.Exists(map => map.ZoneId == place.ZoneId) && dx * dx + dy * dy <= ArrivalDistance * ArrivalDistance;
            if (isLeaving || status.Hp <= 0 || !hasArrived)
                return;
            Player.JourneyEnds = default;
        }

        if (isThere && Room.World.ZoneAt(status.Pos) is { } zone)
            (place.ZoneId, place.Pos) = (zone, status.Pos);
        place.CharaId = status.CharaId;
        var state = place.Characters.Find(character => character.Id == status.CharaId);
        if (state is null)
            place.Characters.Add(state = new ResumeCharacter { Id = status.CharaId });
        (state.Hp, state.Sp, state.Enchants) = (Left(status.Hp, status.MaxHp), Left(status.Sp, status.MaxSp), status.Enchants);
        if (status.Hp > 0)
            Player.State.PaidRevivals.Remove(status.CharaId);
        Room.Rooms.Changed(Player);
    }

    /// <summary>Keeps what a member of the party gets who isn't in the field: no status tells of him until the player changes to him.</summary>
    /// <param name="points">May be more than he has room for. His game cuts them.</param>
    public void KeepHeal(long charaId, int points)
    {
        if (HasFinished || charaId == Status?.CharaId || Player.Place.Characters.Find(character => character.Id == charaId) is not { Hp: > 0 } aside)
            return;
        aside.Hp = (int)Math.Min((long)aside.Hp + points, int.MaxValue);
        Room.Rooms.Changed(Player);
    }

    /// <summary>Who lacks nothing also comes back so, though a new title may have given him room for more.</summary>
    static int Left(int points, int most) => points > 0 && points >= most ? -1 : points;
}
