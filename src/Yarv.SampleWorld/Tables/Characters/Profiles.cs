/*
 * Builds one profile row for each pupil, with birthday, hobby, family and three secrets. Rows
 * passes the facts by position to Profile, which adds what all four share and sets conditions on
 * the second and third secret.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What the phone tells about the pupils.</summary>
static class Profiles
{
    /// <summary>
    /// The facts after the pupil's number are all strings, so two that are swapped still compile.
    /// </summary>
    public static IReadOnlyList<MasterProfileCharacter> Rows =>
    [
        Profile(Pupils.Hinata, "HINATA", "2年1組", "4月4日", "O", "152cm", "いすとりゲーム", "あいさつの声が大きい", "父、母、弟、ハムスター", "学園を金色にぬること",
            "ペンケースのチャックは、いつもあいている。", "好きな給食は、あげパン。", "定規でせなかをかくのが得意。"),
        Profile(Pupils.Sota, "SOTA", "2年1組", "8月10日", "B", "158cm", "かけっこ", "立ちなおりが早い", "母、姉、姉、姉", "ろうかを走ってもいい学校をつくること",
            "シャツは、いつも半分出ている。", "ばんそうこうを、三まい持ち歩く。", "えんぴつは、かじるタイプ。"),
        Profile(Pupils.Tsumugi, "TSUMUGI", "2年2組", "11月3日", "AB", "149cm", "雲のかんさつ", "色の名前をたくさん知っている", "祖母、ねこ", "見たことのない色をつくること",
            "授業中のノートは、絵でいっぱい。", "パレットを洗うのは、にがて。", "ねごとが詩になっている。"),
        Profile(Pupils.Riku, "RIKU", "2年2組", "2月29日", "A", "163cm", "けしゴムのコレクション", "おこったことがない", "父、母、祖父", "にわで大きな木をそだてること",
            "重いものは、だまって持ってくれる。", "四年に一度、たんじょう日がくる。", "じつは、画びょうがこわい。"),
    ];

    /// <summary>
    /// Needs at least three secrets, since fewer would fail on the index; a fourth would be
    /// ignored. The first gets no condition here, the second asks for CharacterGrade 2, and the
    /// third for the quest Festival.Finale.
    /// </summary>
    static MasterProfileCharacter Profile(
        int pupil, string romanName, string year, string birthday, string blood, string height, string hobby, string merit,
        string family, string dream, params string[] secrets) => new()
    {
        Id = pupil,
        BaseCharaId = Pupils.All.Single(one => one.Id == pupil).BaseCharacter,
        RomanizationName = romanName,
        VoiceActor = "ひみつ",
        SchoolYear = year,
        Birthday = birthday,
        BloodType = blood,
        Affiliation = "工作部",
        BodyHeight = height,
        Age = "14さい",
        Hobby = hobby,
        Merit = merit,
        Family = family,
        Dream = dream,
        Config1 = secrets[0],
        Config2 = secrets[1],
        Config3 = secrets[2],
        Config2Cond = (int)ProfileReleaseCond.CharacterGrade,
        Config2Val = 2,
        Config3Cond = (int)ProfileReleaseCond.ClearQuestId,
        Config3Val = Festival.Finale,
    };
}
