using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Support;

/// <summary>
/// A strip of ground as a drawing, one letter a tile and the top row first: # ground, / and \ slopes, = a platform that people rise through.
/// </summary>
public sealed class GroundMap(params string[] rows)
{
    public const int Solid = 0;
    public const int Body = 1;
    public const int Platform = 2;
    public const int Mask = 1 << Solid | 1 << Platform;

    /// <summary>Slopes, a gap, steps, platforms over each other, a wall and two ends.</summary>
    public static GroundMap Trial { get; } = new(
        "##                                                          ##",
        "##                                                          ##",
        "##                                                          ##",
        "##                                 =====                    ##",
        "##                                                          ##",
        "##                                                          ##",
        "##                           ====                           ##",
        "##            /##\\                            ##            ##",
        "##           /####\\        ##                 ##      /#\\   ##",
        "##      /\\  /######\\     ####                 ##     /###\\  ##",
        "##############################################################",
        "##############################################################");

    public int Width => rows[0].Length;

    public int Height => rows.Length;

    /// <summary>Lowest row first. Beyond its ends the map goes on.</summary>
    public char this[int column, int row] => rows[Height - 1 - Math.Clamp(row, 0, Height - 1)][Math.Clamp(column, 0, Width - 1)];

    public bool IsFree(int column, int row) => this[column, row] is ' ' or '=';

    /// <summary>Gives every surface its own line, as fields of the game have them.</summary>
    public void Build(SceneObject solid, SceneObject platforms)
    {
        (solid.Layer, platforms.Layer) = (Solid, Platform);
        Physics2D.Meet(Body, Platform, false);
        Physics2D.Meet(Body, Body, false);
        for (var row = 0; row < Height; row++)
            for (var column = 0; column < Width; column++)
                foreach (var (from, to) in Edges(column, row))
                    (this[column, row] == '=' ? platforms : solid).Add<PolylineCollider2D>().Points =
                        [new Vector2(column, row) + from, new Vector2(column, row) + to];
    }

    IEnumerable<(Vector2 From, Vector2 To)> Edges(int column, int row)
    {
        var tile = this[column, row];
        if (tile == '/')
            yield return (Vector2.Zero, Vector2.One);
        else if (tile == '\\')
            yield return (Vector2.UnitY, Vector2.UnitX);
        else if (tile == '=' || tile == '#' && IsFree(column, row + 1))
            yield return (Vector2.UnitY, Vector2.One);
        if (tile == '#' && IsFree(column - 1, row))
            yield return (Vector2.Zero, Vector2.UnitY);
        if (tile == '#' && IsFree(column + 1, row))
            yield return (Vector2.UnitX, Vector2.One);
    }
}
