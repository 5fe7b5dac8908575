using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The grown-ups of the school, named after kinds of paper. Everybody has two lines for a chat.</summary>
static class Staff
{
    public const int Washi = 1;
    public const int Dan = 2;
    public const int Chiyo = 3;
    public const int Kei = 4;
    public const int Zara = 5;
    public const int Oriha = 6;

    public sealed record Person(int Id, int BaseCharacter, string Picture, string Name, int Gender, params string[] Lines);

    public static readonly IReadOnlyList<Person> All =
    [
        new(Washi, 4100100, "washi", "わし先生", 2,
            "ようこそ、きりえ学園へ。ここでは、ゆめも切りぬけますぞ。", "わすれものは、とりに行けば、わすれものではないのです。"),
        new(Dan, 4100000, "dan", "だん", 2,
            "工作は、まずちらかすところからだ！", "ケガだけはするなよ。心のキズは、テープでなおる。"),
        new(Chiyo, 4100200, "chiyo", "ちよ", 1,
            "いらっしゃい！ 今日のパンも、ふっくらだよ。", "おつりは、まちがえないのがじまんなの。"),
        new(Kei, 4100300, "kei", "けい", 1,
            "けいじばんは、すみからすみまで読んでくださいね。", "まっすぐ書けた日は、まっすぐ歩けます。"),
        new(Zara, 4100400, "zara", "ざらじい", 2,
            "魚はな、いそがんもんのところへ来るんじゃ。", "わしのヒゲか？ これも紙じゃよ。ざらざらじゃろう。"),
        new(Oriha, 5000700, "oriha", "おりは", 1,
            "ひとりで行く？ それとも、みんなで折りかさなる？", "ダンジョンの中では、折れない心がいちばんよ。"),
    ];

    public static IEnumerable<MasterNpc> Rows => All.Select(person => new MasterNpc
    {
        Id = person.Id, BaseCharacterId = person.BaseCharacter, Name = person.Name, Scale = 100,
    });

    public static IEnumerable<WorldNpc> Talks => All.Select(person => new WorldNpc { NpcId = person.Id, Lines = [.. person.Lines] });
}
