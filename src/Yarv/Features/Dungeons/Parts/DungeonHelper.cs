using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Words that the lists of dungeons share, and what they ask of a player's records.</summary>
public static class DungeonHelper
{
    static readonly Dictionary<int, string> Constraints = new() { [1] = "飲食禁止", [2] = "メンバー変更禁止", [3] = "復活禁止" };

    /// <summary>Null when nothing known is forbidden.</summary>
    public static string? GetConstraintsText(IEnumerable<int> constraints)
    {
        var known = string.Join(' ', constraints.Where(Constraints.ContainsKey).Select(static id => Constraints[id]));
        return known == "" ? null : known;
    }

    /// <summary>In the largest unit of which there is a whole one.</summary>
    public static string GetRemainTimeText(TimeSpan remainTime) => remainTime switch
    {
        { Days: >= 1 and var days } => $"{days}日",
        { Hours: >= 1 and var hours } => $"{hours}時間",
        { Minutes: >= 1 and var minutes } => $"{minutes}分",
        _ => $"{remainTime.Seconds}秒",
    };

    /// <summary>For a list in which there is nothing to choose.</summary>
    public static void TellNothingToChallenge(string remedy = "") => UIManager.I.OpenDialog("挑戦できるダンジョンが\n１つも解放されていません" + remedy, DialogType.Close);

    extension(IReadOnlyCollection<UserDungeon>? records)
    {
        /// <summary>The player hasn't been there yet.</summary>
        public bool IsNew(int dungeonId) => records?.Any(record => record.DungeonId == dungeonId && record.IsNew) == true;

        public bool IsCleared(int dungeonId) => records?.Any(record => record.DungeonId == dungeonId && record.IsCleared) == true;

        /// <summary>What has to be done before the player can go there; empty for nothing.</summary>
        public string GetUnlockInfo(int dungeonId) => records?.FirstOrDefault(record => record.DungeonId == dungeonId)?.UnlockInfo ?? "";
    }
}
