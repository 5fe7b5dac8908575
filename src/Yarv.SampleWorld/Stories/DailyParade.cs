/*
 * Defines a story that returns daily, in which Dan sends the player to clear the lost-things wave
 * event in the lost store. The overrides set when it opens and what it pays, and Quests builds its
 * single quest, closed by a talk with Dan.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>本日の大行進</summary>
sealed class DailyParade() : Story(Number, Staff.Dan, "本日の大行進",
    "わすれものが、今日も倉庫にならんでるぞ！ いちばんうしろが、いちばん強い！")
{
    public const int Number = 22;

    public override int[] After => [LetterMap.Number];
    public override int Area => 2;
    public override ScenarioResetType? Returns => ScenarioResetType.Daily;
    public override int LaterGold => 2;
    public override int Money => 200;
    public override List<GeneralItem> RewardsEachTime => [Amount(Materials.TapeCore, 2)];

    /// <summary>
    /// The target count of 1 is one clearing of the wave event; the three groups named in the
    /// player's text are not what is counted.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(22001, "本日の大行進", Led(TargetType.ClearWaveEvent, WaveEvents.LostThings, 1, NaviType.Dungeon, Fields.LostStore),
            "えんぴつの森の倉庫で、三組ぜんぶ しずめよう。わりこみは、なし。", "行列は、おひらき。けいじばんで、だんさんに教えよう。")
        {
            // The group, the dungeon and the navigation target of Led all derive from
            // Fields.LostStore, so moving the quest means changing all three.
            DungeonGroup = Fields.LostStore,
            Dungeon = Dungeons.Alone(Fields.LostStore),
            End = new TalkScript(isOverField: true).Enter(Dan)
                .Say(Dan, "行列が なくなったか！\nよし、つぎは おれが ならぶ！")
                .Say(Dan, "……先頭って、さみしいな！"),
        },
    ];
}
