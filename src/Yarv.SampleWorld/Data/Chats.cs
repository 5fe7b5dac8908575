using System;
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Engine;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Pupils;

namespace Yarv.SampleWorld;

/// <summary>What pupils and grown-ups write on the phone.</summary>
static class Chats
{
    /// <summary>Grown-ups take their time.</summary>
    const int MinutesToWrite = 5;

    /// <summary>だん calls for a lesson.</summary>
    public const int WorkshopCall = 40010;

    /// <summary>ちよ writes what capsules need.</summary>
    public const int KioskCall = 80010;

    /// <summary>Pupils write from these numbers on.</summary>
    const int PupilNpc = 100;

    /// <param name="After">The quest after which it comes; 0 if a quest brings it.</param>
    /// <param name="Npc">Whose thread it is.</param>
    sealed record Chat(int Id, int After, int Npc, string Title, params Line[] Lines);

    /// <param name="Npc">Who says it.</param>
    /// <param name="IsLeader">Only for who plays this pupil, as the player's own words.</param>
    sealed record Line(int Npc, string Text, MessageType Type = MessageType.Talk, bool IsLeader = false);

    static Chat[] All =>
    [
        new(101, 1001, Pupil(Hinata), "ポスターのすみ",
            Says(Hinata, "ポスターのすみ、\\nぺろんってなってるね。"),
            Says(Sota, "さっき、鼻でおさえてきた！"),
            Says(Riku, "画びょうが一本少ない。\\nいい日だ。"),
            Says(Hinata, "りく、画びょうこわいの？"),
            new(Pupil(Sota), $"{Monsters.PinChick}", MessageType.EnemyStamp),
            new(Pupil(Riku), $"{Stamps.Id(11)}", MessageType.Stamp)),
        new(102, 1002, Pupil(Riku), "大王のおやつ",
            Says(Riku, "大王のおやつ。何だと思う。"),
            Leader(Hinata, "大もりカレー！"),
            Leader(Sota, "ぜんぶ！ おれと早食い勝負だ！"),
            Leader(Tsumugi, "うすく切った夕やけ、\\nだと思います。"),
            Leader(Riku, "プリン。たぶん。"),
            Says(Riku, "よし。取っておく。")),
        new(103, 1003, Pupil(Sota), "行列に入った！",
            Says(Sota, "行列のうしろにならんだ！"),
            Says(Tsumugi, "気づかれませんでしたか？"),
            Says(Sota, "旗を一本くれた。\\nおれ、わすれものあつかい？"),
            Says(Riku, "服に、名前は。"),
            Says(Sota, "書いてない。"),
            Says(Hinata, "それは、わすれものだね。")),
        new(104, 1004, Pupil(Hinata), "大王へのおみやげ",
            Says(Hinata, "大王に会いに行こう！\\nおみやげは、何がいい？"),
            Leader(Hinata, "大きい声の「こんにちは」！"),
            Leader(Sota, "おれ！ 荷物も運べる！"),
            Leader(Tsumugi, "紙ふぶきを、\\n色べつにつつみます。"),
            Leader(Riku, "けしゴム。新品。"),
            Says(Sota, "決まり！ ものさし橋に集合！")),
        new(105, 1005, Pupil(Hinata), "まだ出てくる",
            Says(Hinata, "大王の紙ふぶき、\\nまだ服から出てくる！"),
            Says(Sota, "おれは、くつから！"),
            Says(Tsumugi, "わたしは、かみから紙が。"),
            Says(Riku, "べんとうから。\\n赤いのは、にんじんだった。"),
            Says(Hinata, "ぜんぶ集めて、\\n大王に返しに行こう！")),
        Call(WorkshopCall, 0, Staff.Dan, "名人のじょうぎ",
            "おう、聞こえるか！ だんだ！", "金の画びょう三本と、\\nけしくず三つを持ってこい！",
            "あと300オンブー。\\n名人のじょうぎが作れるぞ！", "……字なのに、さけんじまった。"),
        Call(KioskCall, 0, Staff.Chiyo, "あたためますか？",
            "もしもし、ちよです。\\nカプセル、つめたくない？", "わすれものを家に帰すと、\\nエーテルがもらえるの。", "それで、あたためてあげて。\\n……パンは、レンジでね。"),
        Call(202, 1002, Staff.Zara, "池から",
            "もしもし。ざらじいじゃ。", "もしもし。……声が出んぞ。", "字でよいのか。では書く。\\n今夜も、カサカサ来ておる。"),
        Call(203, 1005, Staff.Oriha, "アンコール",
            "大王さまの舞台、\\n今日も満員よ。", "四人まで、いっしょに\\n出られるの。", "校庭のとびらへどうぞ。\\nつるを折って、待ってるわ。"),
    ];

    /// <summary>Threads belong to people, so pupils count as such.</summary>
    public static IEnumerable<MasterNpc> Writers => Pupils.All.Select(static pupil => new MasterNpc
    {
        Id = Pupil(pupil.Id), BaseCharacterId = pupil.BaseCharacter, Name = pupil.Name, Scale = 100,
    });

    public static IEnumerable<WorldMessage> Rows =>
        All.Where(static chat => chat.After != 0).Select(static chat => new WorldMessage
        {
            MessageId = chat.Id, NpcId = chat.Npc, QuestId = chat.After, Minutes = chat.Npc < PupilNpc ? MinutesToWrite : 0,
        });

    public static void AddTo(WorldBuilder world)
    {
        foreach (var chat in All)
            world.Add(AssetPath.ChatTalk.Of(chat.Id), new TextAsset { Text = Write(chat) });
        foreach (var (index, stamp) in Stamps.Rows.Index())
            world.AddPicture(AssetPath.SmartPhoneStamp.Of(stamp.Id), $"stamp/stamp_{index + 1:00}");
    }

    static int Pupil(int id) => PupilNpc + id;

    static Line Says(int pupil, string text) => new(Pupil(pupil), text);

    static Line Leader(int pupil, string text) => new(Pupil(pupil), text, IsLeader: true);

    static Chat Call(int id, int after, int person, string title, params string[] lines) =>
        new(id, after, person, title, [.. lines.Select(text => new Line(person, text))]);

    /// <summary>A line has the speaker's base character, his name, his side, what he does, and the text.</summary>
    static string Write(Chat chat)
    {
        var script = new StringBuilder();
        Add(0, "", false, nameof(MessageType.Title), chat.Title);
        var others = Pupils.All.Where(pupil => Pupil(pupil.Id) != chat.Npc);
        Add(0, "", false, nameof(MessageType.SettingMember), $"{CharacterOf(chat.Npc)}\\n{string.Join(',', others.Select(static pupil => pupil.BaseCharacter))}");
        foreach (var line in chat.Lines)
        {
            var speaker = CharacterOf(line.Npc);
            if (line.IsLeader)
                foreach (var (index, other) in Pupils.All.Where(pupil => pupil.BaseCharacter != speaker).Index())
                    Add(other.BaseCharacter, "", false, nameof(MessageType.SkipMyCharacter), $"{Pupils.All.Count - index}");
            Add(speaker, line.IsLeader ? "" : NameOf(line.Npc), !line.IsLeader, line.Type == MessageType.Talk ? "" : $"{line.Type}", line.Text);
        }

        return script.ToString();

        void Add(int speaker, string name, bool isLeft, string type, string text)
        {
            if (type != nameof(MessageType.SettingMember) && text.Contains(','))
                throw new WorldException($"Chat {chat.Id}: a comma would end this line: {text}");
            script.Append(FormattableString.Invariant($"{speaker},{name},{isLeft},{type},{text}\n"));
        }
    }

    static int CharacterOf(int npc) => Find(npc).BaseCharacterId;

    static string NameOf(int npc) => Find(npc).Name;

    static MasterNpc Find(int npc) => Writers.Concat(Staff.Rows).First(row => row.Id == npc);
}
