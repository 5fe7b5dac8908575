/*
 * Lists the adults of the school in All and derives their table rows from it. Rows links each
 * number to a body, which BaseCharacters builds from the same list. Talks supplies the lines,
 * along with what Quests.NewsOf returns for that number. Stories use the same numbers for givers,
 * talk targets and the keys of Gossip.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The grown-ups of the school, named after kinds of paper. Everybody has two lines for a chat.</summary>
static class Staff
{
    /// <summary>
    /// Animals fill the same two kinds of row with numbers from 3001 up, so those here must not run
    /// into theirs.
    /// </summary>
    public const int Washi = 1;
    public const int Dan = 2;
    public const int Chiyo = 3;
    public const int Kei = 4;
    public const int Zara = 5;
    public const int Oriha = 6;

    /// <param name="Greeting">For who comes near.</param>
    /// <param name="Lines">Said in turn. They break where it is written.</param>
    public sealed record Person(int Id, int BaseCharacter, string Picture, string Name, int Gender, string Greeting, params string[] Lines);

    /// <summary>
    /// Gender follows BaseCharacters, with 1 for female and 2 for male. The body number becomes Id,
    /// TextureId and IconId there, so two people must not share one.
    /// </summary>
    public static readonly IReadOnlyList<Person> All =
    [
        new(Washi, 4100100, "washi", "わし先生", 2, "おや、いい顔ですな。",
            "ようこそ、きりえ学園へ。\nすべらせて 歩き、はじいて とびますぞ。",
            "わすれものが 東の丘で 待っております。\nとりに行けば、わすれものでは ないのです。",
            "わしは わし。和紙の わし。\n……ここは、わらうところですぞ。",
            "あわてず、さわがず、のりしろを。\n何ごとにも よゆうが ひつようです。"),
        new(Dan, 4100000, "dan", "だん", 2, "おう、手は あいてるか？",
            "工作は、まず\nちらかすところからだ！",
            "ケガだけは するなよ。\n心のキズは、テープでなおる。",
            "ダンボールは すごいぞ。\nひみつきちにも、よろいにも なる！",
            "何を作るか まよったら、おれに聞け。\nだんどりは、だんに まかせろ！"),
        new(Chiyo, 4100200, "chiyo", "ちよ", 1, "いらっしゃい！",
            "今日のパンも、ふっくらだよ。",
            "おつりは まちがえないのが\nじまんなの。",
            "ちよ紙みたいに、毎日ちがう\nがらの スカーフなのよ。",
            "おなかが すいていると、\nだんボールも メロンパンに 見えるよね。"),
        new(Kei, 4100300, "kei", "けい", 1, "ろうかは 走らない！",
            "けいじばんは、すみから すみまで\n読んでくださいね。",
            "まっすぐ書けた日は、\nまっすぐ歩けます。",
            "けい線からは はみ出さない。\n……たまになら、いいです。",
            "今日の けいけんは、\nノートに 書いておきましょう。"),
        new(Zara, 4100400, "zara", "ざらじい", 2, "しーっ。魚が にげる。",
            "魚はな、いそがんもんの\nところへ来るんじゃ。",
            "わしのヒゲか？ これも紙じゃよ。\nざらざらじゃろう。",
            "池の水は えのぐじゃ。\n落ちたら、くつしたが にじいろじゃ。",
            "つれん日なんぞ、\nざらに あるわい。"),
        new(Oriha, 5000700, "oriha", "おりは", 1, "あら、いいところに。",
            "ひとりで行く？ それとも、\nみんなで 折りかさなる？",
            "ダンジョンの中では、\n折れない心が いちばんよ。",
            "つるは千羽、わたしは おりは。\n……数えなくて いいわ。",
            "むずかしい とびらにも、\nかならず 折り目が あるものよ。"),
    ];

    public static IEnumerable<MasterNpc> Rows => All.Select(person => new MasterNpc
    {
        Id = person.Id, BaseCharacterId = person.BaseCharacter, Name = person.Name, Scale = 100,
    });

    /// <summary>
    /// Greeting is not part of these rows. EventId is left unset, whereas the rows of Animals fill
    /// it from the creature.
    /// </summary>
    public static IEnumerable<WorldNpc> Talks => All.Select(person => new WorldNpc
    {
        NpcId = person.Id, Lines = [.. person.Lines], News = Quests.NewsOf(person.Id),
    });
}
