using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>
/// The stories that the quest board offers. Clients keep the first row of a quest that they see, so a changed quest gets a new number while
/// it is being tried out.
/// </summary>
static class Quests
{
    public const int Board = 1;
    public const int FirstStory = 1;

    /// <param name="Next">0 ends the story.</param>
    sealed record Quest(int Id, int Story, int Next, string Name, string Flavor, TargetType Target, int Value, int Times);

    static readonly Quest[] Entries =
    [
        new(1001, FirstStory, 1002, "ガビョコをさがせ", "けいじばんの画びょうが、ピヨピヨにげだした。", TargetType.Enemy, Monsters.PinChick, 3),
        new(1002, FirstStory, 1003, "輪ゴムが足りない", "ポスターを丸めたいのに、輪ゴムがない！", TargetType.DeliverItem, Materials.RubberBand, 2),
        new(1003, FirstStory, 1004, "池のうわさ", "すいさい池で、夜な夜な紙のこすれる音がするらしい。", TargetType.TalkNpc, Staff.Zara, 1),
        new(1004, FirstStory, 1005, "わすれもの倉庫", "音のぬしは、倉庫のおくにいる。", TargetType.ClearDungeonGroup, Fields.LostStore, 1),
        new(1005, FirstStory, 0, "舞台うらの大王", "出番をわすれられた大王が、舞台うらでないている。", TargetType.ClearDungeonGroup, Fields.Backstage, 1),
        new(2001, 2, 0, "ざらじいの宿題", "アカペンを一ぴき、つってみなさい。", TargetType.CollectItem, Materials.RedFish, 1),
        new(3001, 3, 0, "おなかのすく午後", "調理室から、いいにおいをさせよう。", TargetType.CraftRecipe, Recipes.GrilledFish, 1),
        new(4001, 4, 0, "だんの工作教室", "まずは、手をうごかせ！", TargetType.AllCraft, 0, 1),
    ];

    public static IReadOnlyList<MasterScenario> Stories =>
    [
        Story(FirstStory, "わすれものたちの文化祭", "にげだした画びょうのあとを、おいかけよう。", QuestCategory.Main, 1, 1001, 1000,
            [Amount(Materials.Paint, 3), Amount(Titles.FestivalStar)]),
        Story(2, "はじめての魚つり", "池のほとりで、ざらじいが待っている。", QuestCategory.Side, 2, 2001, 100, [Amount(Materials.BlueFish)]),
        Story(3, "はじめての料理", "レシピを見ながら、ゆっくりと。", QuestCategory.Side, 1, 3001, 100, [Amount(Foods.Pudding)]),
        Story(4, "はじめての工作", "工作室は、いつでもあいている。", QuestCategory.Side, 1, 4001, 100, [Amount(Materials.Glue, 2), Amount(Titles.FirstWork)]),
    ];

    public static IEnumerable<WorldScenario> Conditions => Stories.Select(story => new WorldScenario { ScenarioId = story.Id });

    public static IEnumerable<MasterOpenQuest> Rows => Entries.Select(quest => new MasterOpenQuest
    {
        Id = quest.Id,
        Name = quest.Name,
        Flavor = quest.Flavor,
        ScenarioId = quest.Story,
        QuestCategory = quest.Story == FirstStory ? QuestCategory.Main : QuestCategory.Side,
        TargetParams = [new TargetParam { TargetType = quest.Target, TargetValue = quest.Value, TargetNum = quest.Times }],
        NextQuestId = quest.Next,
        StartNpcId = Staff.Kei,
        BoardId = Board,
        StartType = QuestStartType.BoardTalk,
        FinishNpcId = Staff.Kei,
        FinishType = QuestFinishType.BoardTalk,
        DungeonGroupIds = [quest.Target == TargetType.ClearDungeonGroup ? quest.Value : 0],
        DungeonIds = [quest.Target == TargetType.ClearDungeonGroup ? Dungeons.Alone(quest.Value) : 0],
        SubFlavor = "けいじばんへ、報告しに行こう。",
    });

    static MasterScenario Story(
        int id, string name, string flavor, QuestCategory category, int area, int firstQuest, int money, List<GeneralItem> rewards) => new()
    {
        Id = id,
        Name = name,
        Flavor = flavor,
        AreaId = area,
        Difficulty = 1,
        Category = category,
        StartNpcId = Staff.Kei,
        StartQuestId = firstQuest,
        Gold = 10,
        Money = money,
        FirstRewards = rewards,
        StartAt = Calendar.Start,
        EndAt = Calendar.End,
        ExpireAt = Calendar.End,
        IsCancelable = category == QuestCategory.Side,
    };
}
