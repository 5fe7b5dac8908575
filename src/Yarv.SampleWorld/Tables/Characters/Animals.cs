using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Animals that live with the pupils. They count as people; their number is also that of their body and its moves.</summary>
static class Animals
{
    public const int Cat = 3001;
    public const int Bird = 3002;
    public const int Earl = 3003;

    /// <summary>It also comes along as the player's partner.</summary>
    public const int Boxer = 3004;

    public const int Doctor = 3005;

    public sealed record Creature(int Id, string Picture, string Name, params string[] Lines)
    {
        public int BaseCharacter => 10_000_000 + Id;

        /// <summary>What happens when somebody talks to it for the first time; 0 for nothing.</summary>
        public int Event { get; init; }
    }

    public static readonly IReadOnlyList<Creature> All =
    [
        new(Cat, "clip_cat", "ミケガミ", "ニャー。", "ゴロゴロ……くしゃくしゃ……", "（しっぽのクリップに、もう\n次の プリントが はさまっている）") { Event = OldPrint.Id },
        new(Bird, "letter_bird", "フミドリ", "チュン！", "フミ、フミ。", "（あて先の 字が、にじんでいる。\nまだ とどけていないらしい）"),
        new(Earl, "blank_cat", "ハクシはくしゃく",
            "ごきげんよう。\nわがはいは 白紙の はくしゃくである。",
            "名前も まだ 書いていない。\nそこが 気品なのだよ。", "書き出しに まよったら、\nまず 散歩したまえ。"),
        new(Boxer, "punch_tanuki", "ポンチ",
            "タップで ポン、ポン、パンチ！\n上へ はじいて ジャーンプ！", "グローブは 指サック。\nめくるのも とくい！", "頭の 葉っぱは ふせんだよ。\n化けるときは はがすんだ。"),
        new(Doctor, "ink_tanuki", "スポイト先生",
            "つかれたら そこの 蛇口へ。\nわしの おすみつきじゃ。", "赤と 青を まぜると……\nおっと、ばくはつした。", "インクぎれには\n早寝が いちばん きく。"),
    ];

    /// <summary>Jumps and rolls about instead of just walking.</summary>
    public static bool IsPlayful(int animal) => animal is Boxer or Doctor;

    public static IEnumerable<MasterNpc> Rows => All.Select(creature => new MasterNpc
    {
        Id = creature.Id, BaseCharacterId = creature.BaseCharacter, Name = creature.Name, Scale = 100,
    });

    public static IEnumerable<WorldNpc> Talks => All.Select(creature => new WorldNpc
    {
        NpcId = creature.Id, Lines = [.. creature.Lines], News = Quests.NewsOf(creature.Id), EventId = creature.Event,
    });
}
