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
        [2901] = PapierMacheKing.Build,
        [2902] = () => PapierMacheKing.Flame("upper_flame", false),
        [2903] = () => PapierMacheKing.Flame("lower_flame", true),
    };

    public static IReadOnlyCollection<int> Ids => Puppets.Keys;

    public static Puppet Get(int id) => Puppets[id]();
}
