using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;

namespace Yarv.SampleWorld;

/// <summary>
/// A field as a picture of letters: # ground, / and \ slopes, = floors that can be passed from below, _ a bridge, % a hidden cave, and letters
/// for who and what stands there. Where no neighbour follows, a wall closes the field.
/// </summary>
sealed class FieldPlan
{
    readonly string[] rows;

    /// <param name="map">Top row first. Blanks at the ends of rows can be left out. @ is where lost players come back.</param>
    public FieldPlan(Fields.Field field, string map)
    {
        Field = field;
        rows = [.. map.ReplaceLineEndings("\n").Split('\n').Reverse()];
        if (rows.Max(row => row.Length) != Field.Width)
            throw new WorldException($"Field {field.Id} {field.Name} is drawn {rows.Max(row => row.Length)} wide, and is {Field.Width}.");
    }

    public Fields.Field Field { get; }

    /// <summary>Far to near.</summary>
    public required IReadOnlyList<SceneryLayer> Scenery { get; init; }

    /// <summary>Seconds until the beaten are back, and until a boss is with all that sits on him; null for the usual ones.</summary>
    public (float Enemies, float Bosses)? Comebacks { get; init; }

    /// <summary>How wide the ground is that an enemy keeps to while nobody is near.</summary>
    public float Roaming { get; init; } = 14;

    /// <summary>How many rows lie below the ground at which fields meet. The lowest one goes on.</summary>
    public int Depth { get; init; }

    /// <summary>Kind and level of those who live at a letter.</summary>
    public Dictionary<char, (int Enemy, int Level)> Enemies { get; } = [];

    /// <summary>Who comes to a letter when somebody calls that number: a lock area, or the next wave. They come once.</summary>
    public Dictionary<char, (int Enemy, int Level, int Call)> Crowds { get; } = [];

    /// <summary>The pictures that stand at letters.</summary>
    public Dictionary<char, string> Props { get; } = [];

    /// <summary>Who lives at a letter.</summary>
    public Dictionary<char, Inhabitant> People { get; } = [];

    /// <summary>What does something at a letter.</summary>
    public Dictionary<char, PlacedThing> Things { get; } = [];

    public IEnumerable<char> Letters => string.Concat(rows).Where(letter => letter != ' ').Distinct();

    public FieldPlan? Left => Find(other => other.X + other.Width == Field.X);

    public FieldPlan? Right => Find(other => Field.X + Field.Width == other.X);

    int Lowest => Stops.Ground - 1 - Depth;

    /// <summary>Where a letter stands, in cells of the field.</summary>
    public IEnumerable<Vector2> Find(char letter) =>
        from row in Enumerable.Range(0, rows.Length)
        from x in Enumerable.Range(0, rows[row].Length)
        where rows[row][x] == letter
        select new Vector2(x + 0.5f, row + Lowest);

    public bool HasMeaning(char letter) =>
        Crowds.ContainsKey(letter) || Props.ContainsKey(letter) || Enemies.ContainsKey(letter)
        || People.ContainsKey(letter) || Things.ContainsKey(letter);

    /// <summary>What hides a cave: ground as if there were none. Null elsewhere.</summary>
    public ChipKind? CoverAt(int x, int y) => IsHidden(x, y) ? GroundAt(x, y, isCover: true) : null;

    /// <summary>Height of the ground, without floors.</summary>
    public int SurfaceAt(int x) => Enumerable.Range(0, Field.Height).First(y => IsAir(x, y));

    /// <summary>Height of the ground at any place, and whether it is a slope.</summary>
    public (float Height, bool IsSlope) StandingAt(float x)
    {
        var column = (int)x;
        var surface = SurfaceAt(column);
        return At(column, surface - 1) switch
        {
            '/' => (surface - 1 + x - column, true),
            '\\' => (surface - (x - column), true),
            _ => (surface, false),
        };
    }

    /// <summary>Where somebody stands on the ground.</summary>
    public Vector2 PlaceAt(float x) => new(x, StandingAt(x).Height);

    /// <summary>The ends of the floor on which somebody stands at a place; null on the ground.</summary>
    public (float Left, float Right)? FloorAt(Vector2 place)
    {
        var (x, y) = ((int)place.X, (int)place.Y - 1);
        if (At(x, y) != '=')
            return null;
        var (left, right) = (x, x + 1);
        while (At(left - 1, y) == '=')
            left--;
        while (At(right, y) == '=')
            right++;
        return (left, right);
    }

    /// <summary>Null for air.</summary>
    public ChipKind? KindAt(int x, int y) => At(x, y) switch
    {
        '#' => GroundAt(x, y),
        '/' => ChipKind.SlopeUp,
        '\\' => ChipKind.SlopeDown,
        '=' => At(x - 1, y) != '=' ? ChipKind.FloorLeft : At(x + 1, y) != '=' ? ChipKind.FloorRight : ChipKind.Floor,
        '_' => ChipKind.Bridge,
        _ => null,
    };

    /// <summary>Beyond its edges the field goes on as it ends there.</summary>
    char At(int x, int y)
    {
        x = Math.Clamp(x, 0, Field.Width - 1);
        if (x == 0 && Left is null || x == Field.Width - 1 && Right is null)
            return '#';
        var row = Math.Max(0, y - Lowest);
        return row < rows.Length && x < rows[row].Length ? rows[row][x] : ' ';
    }

    bool IsAir(int x, int y) => At(x, y) is not ('#' or '/' or '\\');

    /// <summary>In a cave, and so is the thing to the right of such a cell.</summary>
    bool IsHidden(int x, int y) => At(x, y) == '%' || char.IsLetter(At(x, y)) && At(x - 1, y) == '%';

    ChipKind GroundAt(int x, int y, bool isCover = false)
    {
        bool IsFree(int x, int y) => IsAir(x, y) && !(isCover && IsHidden(x, y));

        var (left, right) = (IsFree(x - 1, y), IsFree(x + 1, y));
        if (IsFree(x, y + 1))
            return left ? ChipKind.LeftEnd : right ? ChipKind.RightEnd : ChipKind.Top;
        if (At(x, y + 1) == '/')
            return ChipKind.BelowSlopeUp;
        if (At(x, y + 1) == '\\')
            return ChipKind.BelowSlopeDown;
        var depth = Math.Clamp(Stops.Ground - 1 - y, 0, ChipKind.Inside.Length - 1);
        return left ? ChipKind.LeftWall[depth]
            : right ? ChipKind.RightWall[depth]
            : y > 0 && IsFree(x, y - 1) ? ChipKind.Ceiling
            : ChipKind.Inside[depth];
    }

    FieldPlan? Find(Func<Fields.Field, bool> isBeside) => Field.IsDungeon
        ? null
        : FieldPlans.All.FirstOrDefault(other => other.Field.Province == Field.Province && !other.Field.IsDungeon && isBeside(other.Field));
}
