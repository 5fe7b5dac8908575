/*
 * Defines the capsules' ids, their icons and their rows. An id serves as its own icon id, so Icons
 * and Rows fit together through the constants alone.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Balls from the capsule machine.</summary>
static class Capsules
{
    public const int Red = 400000101;
    public const int Blue = 400000201;
    public const int Star = 400000301;
    public const int Festival = 400000401;

    /// <summary>Holds one of the others, and opens as soon as somebody gets it.</summary>
    public const int Box = 403000101;

    /// <summary>
    /// Needs an entry for each id that Capsule writes into the icon fields, the box included.
    /// </summary>
    public static readonly IReadOnlyList<(int IconId, string Picture)> Icons =
    [
        (Red, "capsule_red"), (Blue, "capsule_blue"), (Star, "capsule_star"), (Festival, "capsule_festival"), (Box, "capsule_box"),
    ];

    /// <summary>
    /// Builds new rows at each read. Only the festival capsule is tied to an event, and only the
    /// box has a BoxIconId.
    /// </summary>
    public static IReadOnlyList<MasterCore> Rows =>
    [
        Capsule(Red, "あかカプセル", "オンブーや、けいけんが出る。ころがすと元気よくはずむ。"),
        Capsule(Blue, "あおカプセル", "レシピやどうぐが出る。耳をあてると、波の音がする。"),
        Capsule(Star, "ほしカプセル", "スターをためると、もらえる。中でなにかが光っている。"),
        Capsule(Festival, "文化祭カプセル", "文化祭のあいだだけ、おちている。ふると、メダルの音がする。", EventBonuses.Festival),
        Capsule(Box, "ごほうびバコ", "中でカプセルが、出番を待っている。", boxIconId: Box),
    ];

    /// <summary>
    /// Gives all five icon fields the same id, so the picture doesn't change from C to SS.
    /// </summary>
    static MasterCore Capsule(int id, string name, string description, int eventId = 0, int boxIconId = 0) => new()
    {
        Id = id,
        Name = name,
        Description = description,
        EventId = eventId,
        IconIdC = id,
        IconIdB = id,
        IconIdA = id,
        IconIdS = id,
        IconIdSS = id,
        BoxIconId = boxIconId,
    };
}
