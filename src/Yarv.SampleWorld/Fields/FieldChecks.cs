/*
 * Checks the field plans before the world is built from them, and refuses them with one exception
 * that lists what is wrong. Refuse first asks ProblemsOf about each plan by itself, then Gaps and
 * SharedLooks compare the fields with one another. The checks only yield sentences and change
 * nothing. ProblemsOf relies on the plan's own reading of its map, so a cell counts here as it
 * does when chips are laid.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv.SampleWorld;

/// <summary>Finds what would let players fall, get stuck or wait.</summary>
static class FieldChecks
{
    /// <summary>How far somebody may drop on coming.</summary>
    const int LongestFall = 2;

    public static void Refuse(IReadOnlyList<FieldPlan> plans)
    {
        List<string> problems = [];
        // ProblemsOf is lazy, and AddRange is what runs it. The field's name is put in front here,
        // so its sentences can do without.
        foreach (var plan in plans)
            problems.AddRange(ProblemsOf(plan).Select(problem => $"{NameOf(plan.Field)}: {problem}"));
        Fields.Field[] fields = [.. plans.Select(static plan => plan.Field)];
        problems.AddRange(Gaps(fields));
        problems.AddRange(SharedLooks(fields));
        if (problems.Count > 0)
            throw new WorldException(problems);
    }

    static string NameOf(Fields.Field field) => $"Field {field.Id} {field.Name}";

    /// <summary>Who walks through a province comes from one field into the next.</summary>
    static IEnumerable<string> Gaps(IEnumerable<Fields.Field> fields) =>
        from province in fields.Where(static field => !field.IsDungeon).GroupBy(static field => field.Province)
        let row = province.OrderBy(static field => field.X).ToArray()
        from seam in row.Zip(row.Skip(1))
        let end = seam.First.X + seam.First.Width
        where seam.Second.X != end
        select $"{NameOf(seam.Second)}: it begins at {seam.Second.X}, but {NameOf(seam.First)} before it ends at {end}.";

    /// <summary>Each field has its own backdrop.</summary>
    static IEnumerable<string> SharedLooks(IEnumerable<Fields.Field> fields) =>
        from look in fields.GroupBy(static field => (field.Location, field.Look))
        from second in look.Skip(1)
        select $"{NameOf(second)}: {NameOf(look.First())} has Look {second.Look} of Location {second.Location}, too.";

    /// <summary>
    /// The checks don't build on one another, so one broken plan can yield several problems.
    /// </summary>
    static IEnumerable<string> ProblemsOf(FieldPlan plan)
    {
        foreach (var letter in plan.Letters.Where(letter => !"@#/\\=_%".Contains(letter) && !plan.HasMeaning(letter)))
            yield return $"the letter {letter} means nothing.";

        foreach (var (letter, picture) in plan.Props.Where(static prop => !PictureBook.Has(prop.Value)))
            yield return $"the letter {letter} asks for the picture {picture}, which isn't there.";

        foreach (var thing in plan.Things.Values.Where(thing => !ThingCast.All.Contains(thing.Kind)).Distinct())
            yield return $"the cast lacks thing {thing.Kind.Number}.";

        if (!plan.Find('@').Any())
            yield return "there is no @, where lost players come back.";
        foreach (var start in plan.Find('@').Where(start => !IsStandable(plan, start)))
            yield return $"at {start} nobody can start.";
        foreach (var (letter, (enemy, _)) in plan.Enemies)
        {
            if (Monsters.All.All(kind => kind.Id != enemy))
                yield return $"there is no enemy {enemy}.";
            foreach (var place in plan.Find(letter).Where(place => !IsStandable(plan, place)))
                yield return $"enemy {enemy} has no ground at {place}.";
        }

        // A seam is looked at from its left field alone, so it isn't reported twice. Right is null
        // for dungeons and where no field follows.
        if (plan.Right is { } right)
        {
            if (right.Field.Height != plan.Field.Height)
                yield return $"it is {plan.Field.Height} high, and its neighbour {right.Field.Id} is {right.Field.Height}.";
            if (plan.SurfaceAt(plan.Field.Width - 1) != Stops.Ground || right.SurfaceAt(0) != Stops.Ground)
                yield return $"its ground and that of {right.Field.Id} don't meet at {Stops.Ground}.";
        }
    }

    /// <summary>
    /// Somebody needs two free cells, and a chip at most LongestFall cells below: for a place in
    /// row 10, row 9 or 8 must hold one. Floors count as well as ground.
    /// </summary>
    static bool IsStandable(FieldPlan plan, Vector2 place)
    {
        // Find puts a letter in the middle of its cell, so 12.5 becomes column 12 again.
        var (x, y) = ((int)place.X, (int)place.Y);
        return plan.KindAt(x, y) is null && plan.KindAt(x, y + 1) is null
            && Enumerable.Range(1, LongestFall).Any(down => plan.KindAt(x, y - down) is not null);
    }
}
