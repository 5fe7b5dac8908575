using System.Collections.Generic;
using System.Linq;
using Yarv.Proto.Game2room;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// Lost stationery. A monster's number also names its model, its motions and the graph that steers it; its base character is 10,000,000 higher.
/// </summary>
static class Monsters
{
    public const int PinChick = 2001;
    public const int BrushTanuki = 2002;
    public const int StampMushroom = 2003;
    public const int BandRabbit = 2004;
    public const int StickyNote = 2005;
    public const int PaperCrow = 2006;
    public const int TapeSnail = 2007;
    public const int GlueFrog = 2008;
    public const int SharpenerLizard = 2009;
    public const int Eraser = 2010;

    /// <summary>The last and strongest of the procession in the storehouse.</summary>
    public const int LastAct = Eraser + Strong + 1;

    public const int MaskKing = 2901;
    public const int UpperFlame = 2902;
    public const int LowerFlame = 2903;

    /// <summary>From a kind's number to that of its strong ones.</summary>
    public const int Strong = 500;

    /// <summary>The number of their picture.</summary>
    public const int StrongLook = 2;

    const int Stationery = 1;
    const int Paper = 2;
    public const int StageProps = 3;

    const int NoResistance = 100;

    /// <param name="Hp">At level 1, like attack and defence.</param>
    public sealed record Monster(int Id, string Picture, string Name, int Category, ElementType Element, int Hp, int Atk, int Def, int Drop)
    {
        public int BaseCharacter => 10_000_000 + Id;
        public bool IsStrong => Id is > PinChick + Strong - 1 and <= LastAct;

        /// <summary>The number of the kind, whose body, moves, mind and skills all of it share.</summary>
        public int Model { get; init; } = Id;

        public EnemyType Type { get; init; }

        /// <summary>The boss on which it sits, and in which of his places.</summary>
        public int Boss { get; init; }

        /// <inheritdoc cref="Boss"/>
        public int Place { get; init; }

        /// <summary>In percent, beside pupils. Parts are as large as whom they sit on.</summary>
        public int Scale { get; init; } = 125;

        /// <summary>Of the armour behind which it gathers for a great attack.</summary>
        public int Armour { get; init; }

        /// <summary>Tells the looks or the habits of a kind apart.</summary>
        public int Style { get; init; }

        /// <summary>Waits unseen until it is called.</summary>
        public bool IsCalled { get; init; }
    }

    static readonly Monster[] Kinds =
    [
        new(PinChick, "pin_chick", "ガビョコ", Stationery, ElementType.Light, 130, 50, 20, Materials.GoldPin),
        new(BrushTanuki, "brush_tanuki", "フデダヌキ", Stationery, ElementType.Water, 520, 60, 25, Materials.BrushHair),
        new(StampMushroom, "stamp_mushroom", "スタンプダケ", Stationery, ElementType.Fire, 500, 60, 25, Materials.InkPad),
        new(BandRabbit, "band_rabbit", "ワゴピョン", Stationery, ElementType.Wood, 450, 55, 20, Materials.RubberBand),
        new(StickyNote, "sticky_note", "フワセン", Paper, ElementType.Light, 450, 55, 20, Materials.StickyNotes),
        new(PaperCrow, "paper_crow", "オリガラス", Paper, ElementType.Dark, 480, 65, 20, Materials.Origami),
        new(TapeSnail, "tape_snail", "テープマイマイ", Stationery, ElementType.Fire, 600, 65, 40, Materials.TapeCore),
        new(GlueFrog, "glue_frog", "ノリガエル", Stationery, ElementType.Water, 520, 60, 25, Materials.Glue),
        new(SharpenerLizard, "sharpener_lizard", "ケズリトカゲ", Stationery, ElementType.Fire, 460, 70, 30, Materials.Shavings),
        new(Eraser, "eraser", "ケシゴロン", Stationery, ElementType.Wood, 500, 55, 25, Materials.EraserCrumbs),
        new(MaskKing, "papier_mache_king", "ハリボテ大王", StageProps, ElementType.Fire, 18000, 100, 40, Materials.GoldOrigami) { Type = EnemyType.Boss, Scale = 180, Armour = 420 },
        new(UpperFlame, "upper_flame", "上の花紙", StageProps, ElementType.Fire, 900, 70, 20, 0) { Type = EnemyType.Parts, Boss = MaskKing, Scale = 100 },
        new(LowerFlame, "lower_flame", "下の花紙", StageProps, ElementType.Fire, 900, 70, 20, 0) { Type = EnemyType.Parts, Boss = MaskKing, Scale = 100, Place = 1 },
    ];

    /// <summary>All that players meet, with the strong ones: rare, as stickers are.</summary>
    public static readonly IReadOnlyList<Monster> Wild =
    [
        .. Kinds, .. from kind in Kinds
            where HasStrongOnes(kind.Id)
            select kind with { Id = kind.Id + Strong, Name = "キラ" + kind.Name, Hp = kind.Hp * 3 / 2, Atk = kind.Atk * 5 / 4, Style = 1 },
        new(LastAct, "tape_snail", "大トリマイマイ", Stationery, ElementType.Fire, 5800, 80, 40, Materials.TapeCore) { Model = TapeSnail, Scale = 200, Style = 1 },
    ];

    public static readonly IReadOnlyList<Monster> All = [.. Wild, .. Beasts.All];

    public static bool HasStrongOnes(int kind) => kind is >= PinChick and <= Eraser;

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
        ResistReactions = [.. Enumerable.Repeat(NoResistance, 4)],
        Scale = monster.Scale,
        Ai = monster.Model,
        Range = [0, 0, 1600, 800],
        RangeChase = [150, 150],
        AtkSkillIds = MonsterSkills.Of(monster.Model),
        Ether = monster.Id == MaskKing ? 100 : 5,
    };
}
