using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>
/// The stories, most of which the quest board offers. Clients keep the first row of a quest that they see, so a changed quest gets a new
/// number while it is being tried out.
/// </summary>
static class Quests
{
    public const int Board = 1;

    /// <summary>The one that a new player is led to.</summary>
    public const int FirstStory = 5;

    public const int Festival = 1;

    /// <summary>The last quest of the festival.</summary>
    public const int Store = 1004;
    public const int Finale = 1005;

    /// <summary>What follows from the letter that the festival has brought. It begins and ends by itself, wherever the player is.</summary>
    const int Letter = 6;

    /// <summary>わし先生 gives it, and takes what he has asked for, wherever he stands.</summary>
    const int Errand = 9;

    /// <param name="Next">0 ends the story.</param>
    /// <param name="StartTalk">0 for none.</param>
    /// <param name="Ready">In place of the flavour when all is done.</param>
    sealed record Quest(
        int Id, int Story, int Next, string Name, TargetParam Target, int StartTalk, int FinishTalk, string Flavor, string Ready);

    static Quest[] Entries =>
    [
        new(1001, FirstStory, 0, "ガビョコをさがせ", Wanted(TargetType.Enemy, Monsters.PinChick, 3), 0, 10011,
            "東の丘に、画びょうのあなが、てん、てん、てん。", "三びきそろった。けいさんが待っている。"),
        new(1002, Festival, 1003, "輪ゴムが足りない",
            new TargetParam
            {
                TargetType = TargetType.DeliverItem, TargetValue = Materials.RubberBand, TargetNum = 2,
                IsNavigate = true, NaviType = NaviType.EnemyDropItem, NaviValue = Materials.RubberBand,
            }, 10020, 10021,
            "ワゴピョンが、東の丘ではねている。輪ゴムは二本あればいい。", "二本そろった。のびないうちに、とどけよう。"),
        new(1003, Festival, Store, "池のうわさ", Wanted(TargetType.TalkNpc, Staff.Zara, 1), 10030, 10031,
            "夜になると、池で紙のこすれる音がするらしい。ざらじいは、昼も池にいる。", "おばけではなかった。けいさんに知らせよう。"),
        new(Store, Festival, Finale, "わすれもの倉庫", Wanted(TargetType.ClearDungeonGroup, Fields.LostStore, 1), 0, 10041,
            "行列は、えんぴつの森の倉庫に入っていった。あとをおいかけよう。", "かべに、はり紙があった。けいさんに見せよう。"),
        new(Finale, Festival, 0, "舞台うらの大王", Wanted(TargetType.ClearDungeonGroup, Fields.Backstage, 1), 10050, 10051,
            "ものさし橋のむこうの舞台うらで、出番をわすれられた大王がないている。タクシーでむかえに行こう。", "服が紙ふぶきだらけだ。このまま、校庭のけいじばんへ報告に行こう。"),
        new(2001, 2, 0, "ざらじいの宿題", Wanted(TargetType.CollectItem, Materials.RedFish, 1), 0, 20011,
            "アカペンを一ぴき、つってみるんじゃ。あせって、顔まで赤くせんでよい。", "つれた！ 手のひらが、なんだかくすぐったい。けいじばんへ行こう。"),
        new(3001, 3, 0, "おなかのすく午後", Wanted(TargetType.CraftRecipe, Recipes.GrilledFish, 1), 0, 30011,
            "工作室の「アイテム」で、アカペンを焼こう。いいにおいがする。インクのにおいではない。", "さめないうちに、けいじばんへ。"),
        new(4001, 4, 0, "だんの工作教室", Wanted(TargetType.AllCraft, 0, 1), Chats.WorkshopCall, 40011,
            "何を作ってもいい。まがっていても、作品だ。", "できた！ けいじばんで、じまんしよう。"),
        new(7001, 7, 0, "だんの一番弟子",
            new TargetParam
            {
                TargetType = TargetType.EquippedTalkNpc, TargetValue = Clothes.Apron, TargetNum = 1,
                IsNavigate = true, NaviType = NaviType.Npc, NaviValue = Staff.Dan,
            }, 0, 70011,
            "エプロンの作り方は、売店で売っている。よごれは、ついていない。", "だんさんが、もう泣いている。けいじばんへ行こう。"),
        new(8001, 8, 0, "あたためますか？", Wanted(TargetType.GetEther, 0, 50), Chats.KioskCall, 80011,
            "家に帰るわすれものは、エーテルをおいていく。五十つぶで、ほかほかになる。", "ほんのり、あたたかい。けいじばんへ行こう。"),
        new(9001, Errand, 0, "けしたメモ",
            new TargetParam
            {
                TargetType = TargetType.DeliverItem, TargetValue = Materials.EraserCrumbs, TargetNum = 3,
                IsNavigate = true, NaviType = NaviType.EnemyDropItem, NaviValue = Materials.EraserCrumbs,
            }, 90010, 90011,
            "ケシゴロンは、けしくずを落としていく。三つあれば、読めるらしい。", "三つそろった。先生がわすれないうちに、とどけよう。"),
        new(6001, Letter, 0, "線が一本の地図", Wanted(TargetType.TalkNpc, Staff.Oriha, 1), 60010, 60011,
            "おりはさんは、校庭のとびらの前にいる。", "線は、折り目だった。"),
    ];

    public static IReadOnlyList<MasterScenario> Stories =>
    [
        Story(FirstStory, Staff.Kei, 1, "にげた画びょう",
            "けいじばんの画びょうが、ピヨピヨにげだしました。ポスターが落ちる前に、三びきつれもどしてください。",
            1001, 0, 100, [Amount(Materials.GoldPin)]),
        Story(Festival, Staff.Kei, 1, "わすれものたちの文化祭",
            "めくれたポスターの下に、古いポスターがあります。上のを丸めれば読めるのに、輪ゴムがありません！",
            1002, 10, 1000, [Amount(Materials.Paint, 3), Amount(Keepsakes.Letter), Amount(Titles.FestivalStar)]),
        Story(2, Staff.Zara, 2, "はじめての魚つり", "わしは、池のほとりで待っておる。魚も待っておる。", 2001, 10, 100, [Amount(Materials.BlueFish)]),
        Story(3, Staff.Chiyo, 1, "はじめての料理", "文化祭でお店を出したいの。ためしに、魚を一ぴき焼いてみて！", 3001, 10, 100, [Amount(Foods.Pudding), Amount(Recipes.Stew)]),
        Story(4, Staff.Dan, 1, "はじめての工作", "まよったら、まず手をうごかせ！", 4001, 10, 100, [Amount(Materials.Glue, 2), Amount(Titles.FirstWork)]),
        Story(7, Staff.Dan, 1, "はじめての弟子", "工作は、ふくからだ！ エプロンをきて、おれのところへ来い！", 7001, 10, 100, [Amount(Materials.Button, 2)]),
        Story(8, Staff.Chiyo, 1, "はじめてのカプセル", "そのカプセル、つめたくない？\nあたためましょう。パンみたいにね。", 8001, 10, 100, [Amount(Foods.Croquette)]),
        Story(Errand, Staff.Washi, 1, "はじめてのおつかい", "大事なメモを、けしてしまいました。けしくずを三つ、たのみますぞ。", 9001, 10, 100, [Amount(Materials.StickyNotes, 2)]),
        Story(Letter, Staff.Oriha, 1, "線が一本の地図", "手紙のうらの地図には、線が一本だけ。おりはさんなら、読めるかな？", 6001, 0, 100, [Amount(Foods.Pudding)]),
    ];

    public static IEnumerable<WorldScenario> Conditions =>
    [
        new() { ScenarioId = FirstStory },
        new() { ScenarioId = Festival, Cleared = [FirstStory] },
        new() { ScenarioId = 2, Cleared = [FirstStory] },
        new() { ScenarioId = 3, Cleared = [2] },
        new() { ScenarioId = 4, Cleared = [FirstStory] },
        new() { ScenarioId = 7, Cleared = [4] },
        new() { ScenarioId = 8, Cleared = [3] },
        new() { ScenarioId = Errand, Cleared = [FirstStory] },
        new() { ScenarioId = Letter, Cleared = [Festival] },
    ];

    public static IEnumerable<MasterOpenQuest> Rows => from quest in Entries
        let story = Stories.First(story => story.Id == quest.Story)
        let way = WayOf(quest)
        let dungeon = quest.Target.TargetType == TargetType.ClearDungeonGroup ? quest.Target.TargetValue : 0
        select new MasterOpenQuest
        {
            Id = quest.Id,
            Name = quest.Name,
            Flavor = quest.Flavor,
            SubFlavor = quest.Ready,
            ScenarioId = quest.Story,
            QuestCategory = story.Category,
            TargetParams = [quest.Target],
            NextQuestId = quest.Next,
            StartNpcId = story.StartNpcId,
            StartType = way.Start,
            StartMessageId = quest.StartTalk,
            BoardId = way.Start == QuestStartType.Talk ? 0 : Board,
            FinishNpcId = way.Finish == QuestFinishType.Talk ? story.StartNpcId : Staff.Kei,
            FinishType = way.Finish,
            FinishMessageId = quest.FinishTalk,
            DungeonGroupIds = [dungeon],
            DungeonIds = [dungeon == 0 ? 0 : Dungeons.Alone(dungeon)],
        };

    static (QuestStartType Start, QuestFinishType Finish) WayOf(Quest quest) => quest switch
    {
        { Story: Letter } => (QuestStartType.ForceTalk, QuestFinishType.ForceTalk),
        { Story: Errand } => (QuestStartType.Talk, QuestFinishType.Talk),
        { StartTalk: Chats.WorkshopCall } => (QuestStartType.Phone, QuestFinishType.BoardTalk),
        { StartTalk: Chats.KioskCall } => (QuestStartType.BoardPhone, QuestFinishType.BoardTalk),
        _ => (QuestStartType.BoardTalk, QuestFinishType.BoardTalk),
    };

    static TargetParam Wanted(TargetType type, int value, int times) => new() { TargetType = type, TargetValue = value, TargetNum = times };

    /// <summary>Side stories can be given up, but for the first: nothing else is there yet to be done.</summary>
    static MasterScenario Story(
        int id, int giver, int area, string name, string flavor, int firstQuest, int gold, int money, List<GeneralItem> rewards) => new()
    {
        Id = id,
        Name = name,
        Flavor = flavor,
        AreaId = area,
        Difficulty = 1,
        Category = id == Festival ? QuestCategory.Main : QuestCategory.Side,
        StartNpcId = giver,
        StartQuestId = firstQuest,
        Gold = gold,
        Money = money,
        FirstRewards = rewards,
        StartAt = Calendar.Start,
        EndAt = Calendar.End,
        ExpireAt = Calendar.End,
        IsCancelable = id is not (FirstStory or Festival or Letter),
    };
}
