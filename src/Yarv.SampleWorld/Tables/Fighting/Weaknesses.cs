using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Which weapons hurt a kind of monster more than others, and which less. Strong ones are like the rest of their kind.</summary>
static class Weaknesses
{
    // In percent of a blow.
    const int Usual = 100;
    const int Weak = 115;
    const int Borne = 90;

    public static ResistAttack Of(int kind) => new()
    {
        Sword = ShareOf(kind, WeaponType.Sword),
        Glove = ShareOf(kind, WeaponType.Glove),
        LargeSword = ShareOf(kind, WeaponType.LargeSword),
        Spear = ShareOf(kind, WeaponType.Spear),
        Bow = ShareOf(kind, WeaponType.Bow),
        Rod = ShareOf(kind, WeaponType.Rod),
    };

    /// <summary>By type, from the sword on.</summary>
    public static List<int> Shares(int kind) => [.. WeaponTypes.All.Select(weapon => ShareOf(kind, weapon))];

    static int ShareOf(int kind, WeaponType weapon)
    {
        var (weak, borne) = MonsterKind.Find(kind)?.Weakness ?? Beasts.WeaknessOf(kind);
        return weapon == weak ? Weak : weapon == borne ? Borne : Usual;
    }
}
