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

    public sealed record Creature(int Id, string Picture, string Name, params string[] Lines)
    {
        public int BaseCharacter => 10_000_000 + Id;
    }

    public static readonly IReadOnlyList<Creature> All =
    [
        new(Cat, "clip_cat", "ミケガミ", "ニャー。", "ゴロゴロ……くしゃくしゃ……", "（しっぽのクリップに、\nプリントが１まい はさまっている）"),
        new(Bird, "letter_bird", "フミドリ", "チュン！", "フミ、フミ。", "（あて先が 読めなくて、\nまだ とどいていないらしい）"),
    ];

    public static IEnumerable<MasterNpc> Rows => All.Select(creature => new MasterNpc
    {
        Id = creature.Id, BaseCharacterId = creature.BaseCharacter, Name = creature.Name, Scale = 100,
    });

    public static IEnumerable<WorldNpc> Talks => All.Select(creature => new WorldNpc { NpcId = creature.Id, Lines = [.. creature.Lines] });
}
