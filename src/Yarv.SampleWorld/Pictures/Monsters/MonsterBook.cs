using System;
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>All monsters by the number of their enemy row. They face right, with their feet at the origin.</summary>
public static class MonsterBook
{
    static readonly Dictionary<int, Func<Puppet>> Puppets = new()
    {
        [2001] = PinChick.Build,
        [2002] = BrushTanuki.Build,
        [2003] = StampMushroom.Build,
        [2004] = BandRabbit.Build,
        [2005] = StickyNote.Build,
        [2006] = PaperCrow.Build,
        [2007] = TapeSnail.Build,
        [2008] = GlueFrog.Build,
        [2009] = SharpenerLizard.Build,
        [2010] = Eraser.Build,
        [Animals.Cat] = ClipCat.Build,
        [Animals.Bird] = LetterBird.Build,
        [Animals.Earl] = BlankCat.Build,
        [Animals.Boxer] = PaperTanuki.Boxer,
        [Animals.Doctor] = PaperTanuki.Doctor,
        [2901] = PapierMacheKing.Build,
        [2902] = () => PapierMacheKing.Flame(isLower: false),
        [2903] = () => PapierMacheKing.Flame(isLower: true),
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

    public static IReadOnlyCollection<int> Ids => Puppets.Keys;

    public static Puppet Get(int id) => Puppets[id]();
}
