/*
 * Makes the honorary titles, each with one mission that earns it and one effect on a stat. Rows
 * lists them in pairs by stat, the second of a pair with twice the bonus of the first, and Title
 * turns each entry into a row with its effect and mission inside.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Honorary titles, two for each column of the phone's list. A title is earned with its missions and then raises its stat.</summary>
static class Titles
{
    /// <summary>
    /// Title ids go up in hundreds, apart from the small mission ids 1 to 8 in Rows.
    /// </summary>
    public const int FirstWork = 900000101;
    public const int StickyGlue = 900000201;
    public const int PondScholar = 900000301;
    public const int KioskRegular = 900000401;
    public const int EraserMaster = 900000501;
    public const int SharpPencil = 900000601;
    public const int CardboardShield = 900000701;
    public const int FestivalStar = 900000801;

    /// <summary>
    /// The mission's text is also the title's description, its id is also the MissionIndex, and its
    /// last number is how often the deed is needed. A bonus of 500 is 5 points. The stat is cast to
    /// BaseParamType to choose the effect, so both enums must number a stat alike; it also chooses
    /// the icon, which a pair therefore shares.
    /// </summary>
    public static IReadOnlyList<MasterHonoraryTitle> Rows =>
    [
        Title(FirstWork, "はじめての工作", MissionEnchantType.Hp, 500, (1, "クラフトを1回する", 1)),
        Title(StickyGlue, "ねばるのり", MissionEnchantType.Hp, 1000, (2, "ノリガエルを20体たおす", 20)),
        Title(PondScholar, "池のはかせ", MissionEnchantType.Sp, 500, (3, "アカペンを10ぴきつる", 10)),
        Title(KioskRegular, "購買の常連", MissionEnchantType.Sp, 1000, (4, "カプセルを10こあける", 10)),
        Title(EraserMaster, "けしゴム職人", MissionEnchantType.Atk, 500, (5, "ケシゴロンを20体たおす", 20)),
        Title(SharpPencil, "とがった鉛筆", MissionEnchantType.Atk, 1000, (6, "モンスターを200体たおす", 200)),
        Title(CardboardShield, "段ボールの盾", MissionEnchantType.Def, 500, (7, "ダンジョンを5回クリアする", 5)),
        Title(FestivalStar, "文化祭の主役", MissionEnchantType.Def, 1000, (8, "なかまとダンジョンを10回クリアする", 10)),
    ];

    /// <param name="bonus">In hundredths of a point.</param>
    static MasterHonoraryTitle Title(int id, string name, MissionEnchantType stat, int bonus, (int Id, string Title, int Times) mission) => new()
    {
        Id = id,
        Name = name,
        Desc = mission.Title,
        EnchantEffects = [new EnchantEffect { EnchantEffectId = EnchantEffects.Inborn((BaseParamType)stat), EnchantEffectArg = bonus }],
        MasterMissions = [new MasterMission { Id = mission.Id, Title = mission.Title, NeedNum = mission.Times }],
        MissionEnchantType = stat,
        MissionIndex = mission.Id,
        IconId = (int)stat,
    };
}
