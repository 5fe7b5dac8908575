using System;
using System.Linq;
using Sunderbow.MsgPack;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A player with all rules that change one. Whoever calls it holds the game's gate.</summary>
sealed class Player
{
    /// <summary>So many newcomers stand side by side, one stride apart, and nobody hides another.</summary>
    const int Abreast = 5;

    const float Stride = 2;

    public Player(Game game, PlayerState state)
    {
        Game = game;
        State = state;
        Attendance = new Attendance(this);
        Belongings = new Belongings(this);
        Capsules = new Capsules(this);
        Catches = new Pace(game.Clock, TimeSpan.FromSeconds(3));
        Characters = new Characters(this);
        Collection = new Collection(this);
        Crafting = new Crafting(this);
        Decks = new Decks(this);
        Friends = new Friends(this);
        GoldTrade = new GoldTrade(this);
        GachaDraws = new GachaDraws(this);
        Gifts = new Gifts(this);
        Greetings = new Pace(game.Clock, TimeSpan.FromSeconds(1));
        Inventory = new Inventory(this);
        Journeys = new Journeys(this);
        Move = new AccountMove(this);
        ParentalLock = new ParentalLock(this);
        PartyNumbers = new Guesses(game.Clock, 10, TimeSpan.FromMinutes(1));
        PhoneThreads = new PhoneThreads(this);
        Quests = new Quests(this);
        Reports = new QuestReports(this);
        People = new People(this);
        Rushes = new Rushes(this);
        Shopping = new Shopping(this);
        Titles = new Titles(this);
        Wardrobe = new Wardrobe(this);
        Words = new Pace(game.Clock, TimeSpan.FromSeconds(2));
    }

    public Game Game { get; }
    public PlayerState State { get; private set; }

    public Attendance Attendance { get; }
    public Belongings Belongings { get; }
    public Capsules Capsules { get; }

    /// <summary>Fish. Casting the line and holding one up take longer.</summary>
    public Pace Catches { get; }

    public Characters Characters { get; }
    public Collection Collection { get; }
    public Crafting Crafting { get; }
    public Decks Decks { get; }
    public Friends Friends { get; }
    public GachaDraws GachaDraws { get; }
    public GoldTrade GoldTrade { get; }
    public Gifts Gifts { get; }

    /// <summary>Each moves his character for longer.</summary>
    public Pace Greetings { get; }

    public Inventory Inventory { get; }
    public Journeys Journeys { get; }
    public AccountMove Move { get; }
    public ParentalLock ParentalLock { get; }

    /// <summary>Numbers of parties that the player has entered, though nobody has them.</summary>
    public Guesses PartyNumbers { get; }

    public PhoneThreads PhoneThreads { get; }
    public Quests Quests { get; }
    public QuestReports Reports { get; }
    public People People { get; }
    public Rushes Rushes { get; }
    public Shopping Shopping { get; }
    public Titles Titles { get; }
    public Wardrobe Wardrobe { get; }

    /// <summary>Words and stamps. His game rests so long after each.</summary>
    public Pace Words { get; }

    /// <summary>Where the player goes on.</summary>
    public PlayerPlace Place => State.Place ??= Begin(Game.World.FirstRoom);

    /// <summary>Until then <see cref="Place"/> is where a journey leads, whatever rooms still hear from the way.</summary>
    public DateTime JourneyEnds { get; set; }

    /// <summary>All his ways until then are accounted for, in whatever room.</summary>
    public DateTime WalkedUntil { get; set; }

    /// <summary>A line that he reads once he is in the field; null for none.</summary>
    public string? News { get; set; }

    /// <summary>He was on his way when friends may have invited him, and reads of it, too.</summary>
    public bool MayMissInvitation { get; set; }

    /// <summary>Whoever was born in a month counts as born on its first day. Nobody without a birthday is of any age.</summary>
    public bool IsAged(int years) => State.Setting.Birthday is var birthday && birthday != default && birthday.AddYears(years) <= Game.Clock.Now;

    /// <summary>An id for something new that the player owns.</summary>
    public int NextId() => ++State.LastOwnedId;

    /// <summary>Takes back everything since the state was packed.</summary>
    public void Restore(byte[] packed) => State = PlayerState.Create(new TqMsgPackReader(packed));

    PlayerPlace Begin(WorldRoom room) => new()
    {
        ZoneId = room.StartZoneId,
        Pos = [room.StartPos[0] + Stride * (State.Id % Abreast), room.StartPos[1]],
    };

    /// <summary>The whole account record.</summary>
    public User ToUser() => new()
    {
        Id = State.Id,
        OpenId = State.OpenId,
        Name = State.Name,
        Money = State.Money,
        SelectCharacter = Characters.ToRecord(Decks.Leader),
        DeckNo = State.DeckNo,
        LastLogin = State.LastLogin,
        TutorialStatus = State.TutorialStatus,
        AppealComment = State.AppealComment,
        HonoraryTitleId = State.HonoraryTitleId,
        EvaluationAtk = State.Characters.Max(character => character.Grade),
    };
}
