using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What all screens of the boss rush say in the same words.</summary>
static class RushInfoExtensions
{
    /// <summary>Seasons end by the clock of Japan, wherever the player is.</summary>
    static readonly TimeSpan Japan = TimeSpan.FromHours(9);

    public static string DescribeEnd(this RushInfo season) =>
        (season.MasterDungeon.EndAt + Japan).ToString("MM/dd HH:mm") + " まで";

    /// <param name="none">For a season without rules.</param>
    public static string DescribeRules(this RushInfo season, string none) =>
        season.Rules is [_, ..] rules ? string.Join('&', rules.Select(PanelBossRush.GetRuleToString)) : none;

    public static string ToPoints(this long points) => $"{points:#,0}pt";

    public static string ToPoints(this int points) => ((long)points).ToPoints();
}
