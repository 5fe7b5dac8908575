using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>頭の上の画びょう: りく's own pin, which is on the hill only for who looks for it. He hears of it by phone.</summary>
sealed class PinOnHisHead() : Story(Number, Riku.Npc, "頭の上の画びょう",
    "東の丘に、画びょう。こわい。でも、光ってる。")
{
    public const int Number = 31;

    public override QuestCategory Category => QuestCategory.Chara;
    public override int[] After => [LetterMap.Number];
    public override List<GeneralItem> Rewards => [Amount(Foods.Pudding, 2)];

    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(31001, "頭の上の画びょう", Wanted(TargetType.Enemy, PinChick.Number + Monsters.Strong),
            "東の丘のキラガビョコを、しずめよう。りくは、うんと遠くで応援している。", "しずまった。おんぶフォンで、りくに教えよう。")
        {
            Prey = new(Fields.EastHill, 60, PinChick.Number + Monsters.Strong, 4),
            EndsBy = QuestFinishType.Phone,
            EndCall = Chat.Call(Riku, "頭の上の画びょう", "会えた。頭にのった。", "頭の上は、見えない。\nだから、こわくない。", "……重い。"),
        },
    ];
}
