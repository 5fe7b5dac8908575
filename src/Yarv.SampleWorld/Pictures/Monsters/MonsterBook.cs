using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The drawings of all monsters and animals by their number. They face right, with their feet at the origin.</summary>
public static class MonsterBook
{
    /// <summary>Those that are no <see cref="MonsterKind"/>.</summary>
    static readonly Dictionary<int, Func<Puppet>> Others = new()
    {
        [Animals.Cat] = ClipCat.Build,
        [Animals.Bird] = LetterBird.Build,
        [Animals.Earl] = BlankCat.Build,
        [Animals.Boxer] = PaperTanuki.Boxer,
        [Animals.Doctor] = PaperTanuki.Doctor,
        [2911] = BoxBeasts.Golem,
        [2912] = () => BoxBeasts.Arm(isUpper: false),
        [2914] = () => BoxBeasts.Arm(isUpper: true),
        [2916] = BoxBeasts.Dragon,
        [2917] = BoxBeasts.Bow,
        [2918] = BoxBeasts.Star,
        [2919] = BoxBeasts.Bit,
        [2922] = BoxBeasts.Witch,
        [2924] = BoxBeasts.Lantern,
        [2926] = BoxBeasts.Wizard,
        [2927] = BoxBeasts.Bird,
        [2928] = () => BoxBeasts.Wizard() with { Name = "box_jumper" },
        [2929] = () => BoxBeasts.Bow() with { Name = "box_ribbon" },
    };

    public static IEnumerable<int> Ids => MonsterKind.All.Select(static kind => kind.Id).Concat(Others.Keys);

    public static Puppet Get(int id) => MonsterKind.Find(id)?.Draw() ?? Others[id]();
}
