/*
 * Describes the one wave event there is, with its texts, its music and its waves.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Fights against one crowd after another.</summary>
static class WaveEvents
{
    /// <summary>
    /// The id of the event's row.
    /// </summary>
    public const int LostThings = 1;

    /// <summary>
    /// Each read builds the list and its rows anew.
    /// </summary>
    public static IReadOnlyList<MasterWaveEvent> Rows =>
    [
        new()
        {
            // Three waves in the order of the array, and only the last is marked as the boss's.
            Id = LostThings,
            Title = "わすれもの大行進",
            IconId = 1,
            Flavor = "たなのおくから、ぞろぞろと足音が……。",
            Waves = [new Wave(), new Wave(), new Wave { IsBoss = true }],
            SubFlavor = "わすれものが、目をさました！\\n相手をしますか？",
            NormalBgmName = "BGM_dungeon",
            BossBgmName = "BGM_area_boss02",
        },
    ];
}
