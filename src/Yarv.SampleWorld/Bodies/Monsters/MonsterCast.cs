/*
 * Joins two lists of monster figures and finds one by its number; First throws if none has it.
 */
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The bodies of all monsters.</summary>
public static class MonsterCast
{
    public static readonly IReadOnlyList<MonsterFigure> All = [.. MonsterKind.All, .. BeastCast.All];

    public static MonsterFigure Find(int monster) => All.First(figure => figure.Id == monster);
}
