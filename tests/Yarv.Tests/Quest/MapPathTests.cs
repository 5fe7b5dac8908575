/*
 * Checks the search for the shortest chain of paths between two points of a map. Letters stand for
 * points, and the found paths are spelled out again as pairs of letters to compare them.
 */
using System.Linq;
using Yarv;

/// <summary>Ways over a map.</summary>
public sealed class MapPathTests : EngineTest
{
    /// <summary>Ways are pairs of points, and are told from the end on.</summary>
    [Theory]
    [InlineData("ab bc ac", "ac", "ac")]
    [InlineData("ab bc cd be ed", "ad", "cd bc ab")]
    [InlineData("ba cb", "ac", "cb ba")]
    [InlineData("ab cd", "ad", "")]
    [InlineData("ab", "aa", "")]
    public void The_shortest_chain_is_found(string ways, string wanted, string chain)
    {
        var points = "abcde".ToDictionary(static name => name, static name => new SceneObject($"{name}").Transform);
        var map = new SceneObject("map").Add<QuestSelectFIeldPath>();
        map.Paths = [.. ways.Split(' ').Select(way => new QuestSelectFIeldPath.Path { Pos1 = points[way[0]], Pos2 = points[way[1]] })];
        var found = map.SearchPath(points[wanted[0]], points[wanted[1]]);
        Assert.Equal(chain, string.Join(' ', found.Select(static path => path.Pos1.Object.Name + path.Pos2.Object.Name)));
    }
}
