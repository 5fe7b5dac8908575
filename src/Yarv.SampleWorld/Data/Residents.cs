/*
 * Turns a small table of made-up players into resident rows, with characters equipped by
 * NewPlayers.Newcomer just as a new player's are.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>Players who have always been there.</summary>
static class Residents
{
    /// <summary>
    /// The order counts, since user ids come from it: the first is 1, the last 6. Adding at the end
    /// keeps the others' ids.
    /// </summary>
    static readonly (string Name, string Comment, int Title, int Score, int[] Party)[] All =
    [
        ("のりまき", "のりは、はるほうです。", Titles.FestivalStar, 24_000, [Pupils.Riku, Pupils.Hinata, Pupils.Sota]),
        ("きりとり線", "点線を見ると、切りたくなる。", Titles.StickyGlue, 17_500, [Pupils.Sota, Pupils.Tsumugi]),
        ("えんぴつ2B", "やわらかめです。よろしく！", Titles.FirstWork, 12_000, [Pupils.Tsumugi, Pupils.Hinata]),
        ("ほうかご", "夕やけチャイムまで、あそべます。", Titles.PondScholar, 8000, [Pupils.Hinata]),
        ("つくえの右下", "あけないでください。", Titles.EraserMaster, 4500, [Pupils.Riku]),
        ("さんかく定規", "45度の男。", Titles.KioskRegular, 1500, [Pupils.Sota, Pupils.Hinata, Pupils.Tsumugi]),
    ];

    /// <summary>
    /// Evaluated only when enumerated, so a party with an unknown pupil throws then and not
    /// earlier.
    /// </summary>
    public static IEnumerable<WorldResident> Rows => All.Select((resident, index) => new WorldResident
    {
        UserId = index + 1,
        Name = resident.Name,
        AppealComment = resident.Comment,
        HonoraryTitleId = resident.Title,
        Characters = [.. resident.Party.Select(NewPlayers.Newcomer)],
        Score = resident.Score,
    });
}
