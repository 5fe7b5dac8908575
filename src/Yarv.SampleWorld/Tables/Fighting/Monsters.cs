using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The rows of all monsters. A base character's number is that of its monster and 10,000,000.</summary>
static class Monsters
{
    /// <summary>From a kind's number to that of its strong ones.</summary>
    public const int Strong = 500;

    /// <summary>The number of their picture.</summary>
    public const int StrongLook = 2;

    // Their categories.
    public const int Stationery = 1;
    public const int Paper = 2;
    public const int StageProps = 3;

    const int NoResistance = 100;

    /// <param name="Hp">At level 1, like attack and defence.</param>
    public sealed record Monster(int Id, string Picture, string Name, int Category, ElementType Element, int Hp, int Atk, int Def, int Drop)
    {
        public int BaseCharacter => 10_000_000 + Id;

        /// <summary>The number of the kind, whose body, moves, mind and skills all of it share.</summary>
        public int Model { get; init; } = Id;

        public EnemyType Type { get; init; }

        /// <summary>The boss on which it sits, and in which of his places.</summary>
        public int Boss { get; init; }

        /// <inheritdoc cref="Boss"/>
        public int Place { get; init; }

        /// <summary>In percent, beside pupils. Parts are as large as whom they sit on.</summary>
        public int Scale { get; init; } = 125;

        /// <summary>In how wide an area it becomes aware of players, in hundredths of a unit. Large ones see farther.</summary>
        public int Sight { get; init; } = 1600;

        /// <summary>Of the armour behind which it gathers for a great attack.</summary>
        public int Armour { get; init; }

        /// <summary>How hard a blow has to be that always staggers it.</summary>
        public int Steadiness { get; init; } = NoResistance;

        /// <summary>Tells the looks or the habits of a kind apart.</summary>
        public int Style { get; init; }

        public bool IsStrong { get; init; }

        /// <summary>It pays like one with so many hit points: its own, unless told.</summary>
        public int Worth
        {
            get => field > 0 ? field : Hp;
            init;
        }

        /// <summary>So often in a hundred times it leaves what it drops: 88 at most, as the other twelve are for capsules.</summary>
        public int DropWeight { get; init; } = 60;

        public int Ether { get; init; } = 5;

        /// <summary>Waits unseen until it is called.</summary>
        public bool IsCalled { get; init; }
    }

    /// <summary>All that players meet, the strong ones at the end.</summary>
    public static readonly IReadOnlyList<Monster> Wild =
        [.. MonsterKind.All.SelectMany(static kind => kind.Rows).OrderBy(static monster => monster.IsStrong).ThenBy(static monster => monster.Id)];

    public static readonly IReadOnlyList<Monster> All = [.. Wild, .. Beasts.All];

    public static IReadOnlyList<MasterEnemyCategory> Categories =>
    [
        new() { Id = Stationery, Name = "文ぼうぐ" }, new() { Id = Paper, Name = "紙もの" }, new() { Id = StageProps, Name = "大道具" },
    ];

    public static IEnumerable<MasterEnemy> Rows => All.Select(monster => new MasterEnemy
    {
        Id = monster.Id,
        Name = monster.Name,
        BaseCharaId = monster.BaseCharacter,
        ParentId = monster.Boss,
        Category = monster.Category,
        EnemyType = (int)monster.Type,
        SummonsType = monster.IsCalled ? 1 : 0,
        DamageShakeType = 7,
        ElementType = monster.Element,
        Scale = monster.Scale,
        Ai = monster.Model,
        MusicFile = monster.Type == EnemyType.Boss ? "BGM_area_boss02" : null,
        DpsHp = monster.Armour,
    });

    /// <summary>What rooms need to know.</summary>
    public static IEnumerable<WorldEnemy> Strengths => All.Select(monster => new WorldEnemy
    {
        Enemy = Describe(monster), Hp = monster.Hp, Atk = monster.Atk, Def = monster.Def, Luck = monster.IsStrong ? Enchants.EtherBonus : 0,
    });

    static Enemy Describe(Monster monster) => new()
    {
        EnemyId = monster.Id,
        Name = monster.Name,
        BaseCharaId = monster.BaseCharacter,
        ParentId = monster.Boss,
        ElementType = (int)monster.Element,
        ResistAttacks = Weaknesses.Shares(monster.Model),
        ResistElements = [.. Enumerable.Repeat(NoResistance, 6)],
        ResistDebuffs = [.. Enumerable.Repeat(NoResistance, 18)],
        ResistReactions = [.. Enumerable.Repeat(monster.Steadiness, 4)],
        Scale = monster.Scale,
        Ai = monster.Model,
        Range = [0, 0, monster.Sight, 800],
        RangeChase = [150, 150],
        AtkSkillIds = MonsterSkills.Of(monster.Model),
        Ether = monster.Ether,
    };
}
