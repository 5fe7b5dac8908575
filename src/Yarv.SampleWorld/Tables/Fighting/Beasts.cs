using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Beasts of parcels and tape. They are met in the cellar and behind the door at the pond, and tried out in a hall that nobody reaches by playing.</summary>
static class Beasts
{
    public const int Golem = 2911;
    public const int Arm = 2912;
    public const int UpperArm = 2914;
    public const int Dragon = 2916;
    public const int Bow = 2917;
    public const int Star = 2918;
    public const int Bit = 2919;
    public const int Witch = 2922;
    public const int CalledChick = 2923;
    public const int Lantern = 2924;
    public const int ShieldedLantern = 2925;
    public const int Wizard = 2926;
    public const int Bird = 2927;
    public const int Jumper = 2928;
    public const int Ribbon = 2929;

    /// <summary>Enough to fire once before they are gone, be it against all three at once. Only then can the star itself be hurt.</summary>
    const int BitsHp = 500;

    /// <summary>From one end to the other: nobody is safe from a boss in a corner.</summary>
    const int WholeHall = 6000;

    public static readonly IReadOnlyList<Monsters.Monster> All =
    [
        new(Golem, "box_golem", "ハコゴーレム", Monsters.StageProps, ElementType.None, 3400, 48, 20, Materials.Cardboard) { Type = EnemyType.Boss, Scale = 220, Armour = 420 },
        Part(Arm, "box_arm", "ハコの右うで", ElementType.None, Golem, 0) with { Hp = 650, Atk = 36 },
        Part(Arm + 1, "box_arm", "ハコの左うで", ElementType.None, Golem, 1) with { Model = Arm, Hp = 650, Atk = 36 },
        Part(UpperArm, "box_arm_upper", "ハコの右うえうで", ElementType.None, Golem, 2) with { Hp = 300, Atk = 36 },
        Part(UpperArm + 1, "box_arm_upper", "ハコの左うえうで", ElementType.None, Golem, 3) with { Model = UpperArm, Hp = 300, Atk = 36 },
        new(Dragon, "box_dragon", "ハコリュウ", Monsters.StageProps, ElementType.Wood, 7000, 70, 30, Materials.Cord) { Type = EnemyType.Boss, Scale = 180, Sight = WholeHall },
        Part(Bow, "box_bow", "しっぽのリボン", ElementType.Wood, Dragon, 1),
        Part(Ribbon, "box_ribbon", "ツノのリボン", ElementType.Wood, Dragon, 0),
        new(Star, "box_star", "ハコボシ", Monsters.StageProps, ElementType.Light, 2000, 90, 30, Materials.Paint)
        {
            Type = EnemyType.Boss, Armour = 600, Sight = WholeHall,
            Worth = 7000,       // as the dragon of other days: most blows go to the pieces around it
        },
        Part(Bit, "box_bit", "火のかけら", ElementType.Fire, Star, 0) with { Hp = BitsHp },
        Part(Bit + 1, "box_bit", "水のかけら", ElementType.Water, Star, 1) with { Model = Bit, Hp = BitsHp },
        Part(Bit + 2, "box_bit", "木のかけら", ElementType.Wood, Star, 2) with { Model = Bit, Hp = BitsHp },
        Small(Witch, "box_witch", "ハコの魔女", ElementType.Dark) with { Type = EnemyType.MidBoss, Hp = 6000, Steadiness = 1000, Drop = Materials.Cardboard },
        Small(CalledChick, "pin_chick", "よばれたガビョコ", ElementType.Light) with { Model = PinChick.Number, IsCalled = true },
        Small(Lantern, "box_lantern", "ちょうちん", ElementType.Fire) with { Drop = Materials.Cardboard },
        Small(ShieldedLantern, "box_lantern", "まもりのちょうちん", ElementType.Fire) with { Model = Lantern, Style = 1 },
        Small(Wizard, "box_wizard", "から帽子", ElementType.Water) with { Drop = Materials.Cardboard },
        Small(Bird, "box_bird", "かべドリ", ElementType.Wood) with { Drop = Materials.Cardboard },
        Small(Jumper, "box_jumper", "とび帽子", ElementType.Fire) with { Style = 1, Hp = 1500, Armour = 420, Drop = Materials.Cardboard },
    ];

    /// <summary>Scissors go through ribbons, and whoever aims well brings down a star.</summary>
    public static (WeaponType Weak, WeaponType Borne) WeaknessOf(int kind) => kind switch
    {
        Dragon => (WeaponType.LargeSword, WeaponType.Glove),
        Star => (WeaponType.Bow, WeaponType.Spear),
        _ => default,
    };

    static Monsters.Monster Small(int id, string picture, string name, ElementType element) => new(id, picture, name, Monsters.StageProps, element, 700, 60, 20, 0);

    static Monsters.Monster Part(int id, string picture, string name, ElementType element, int boss, int place) =>
        new(id, picture, name, Monsters.StageProps, element, 500, 70, 20, 0) { Type = EnemyType.Parts, Boss = boss, Place = place, Scale = 100 };
}
