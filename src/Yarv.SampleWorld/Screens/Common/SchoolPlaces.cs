/*
 * Keeps icon, name and closing reason of each place in one table and finds them by state.
 */
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>What the school's places are called, and what they say as long as nobody can come in.</summary>
static class SchoolPlaces
{
    /// <summary>
    /// MenuScreen gives names of more than three letters a wide button and counts on three such
    /// names in its row.
    /// </summary>
    static readonly SchoolPlace[] All =
    [
        new(SchoolSceneState.Schoolyard, "school", "校庭"),
        new(SchoolSceneState.TeamQuestSerect, "quest", "クエスト", "掲示板は いま\n貼りかえ中です。"),
        new(SchoolSceneState.Shop, "shop", "売店", "売店は いま\n品出し中です。"),
        new(SchoolSceneState.PartyEdit, "party", "パーティ", "部室は いま\n大そうじ中です。"),
        new(SchoolSceneState.CoopDungeon, "coop", "協力"),
        new(SchoolSceneState.Craft, "craft", "クラフト", "工作室は いま\n道具の手入れ中です。"),
        new(SchoolSceneState.Gacha, "gacha", "ガチャ", "ガチャは いま\nカプセルの補充中です。"),
        new(SchoolSceneState.BossRush, "boss", "ラッシュ", "けいこ場は いま\nゆかの そうじ中です。"),
        new(SchoolSceneState.EventListBoard, "flag", "イベント"),
    ];

    /// <summary>
    /// Throws for a state that the table lacks, so a place needs its entry here before a menu lists
    /// it.
    /// </summary>
    public static SchoolPlace Get(SchoolSceneState state) => All.First(place => place.State == state);
}
