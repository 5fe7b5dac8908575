/*
 * Defines an errand for Washi, who hands out its only quest in person and takes the three eraser
 * crumbs himself. Quests ties together the delivery target, both talks and a reminder for the time
 * in between.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>はじめてのおつかい: わし先生 gives it and takes what he has asked for, wherever he stands.</summary>
sealed class FirstErrand() : Story(Number, Staff.Washi, "はじめてのおつかい",
    "大事なメモを、けしてしまいました。\nけしくずを三つ、たのみますぞ。")
{
    public const int Number = 9;

    public override int[] After => [RunawayPins.Number];
    public override List<GeneralItem> Rewards => [Amount(Materials.StickyNotes, 2)];

    /// <summary>
    /// Materials.EraserCrumbs stands twice: first as what to deliver, then as the drop that the
    /// navigation looks for. If only one is changed, the player is led to the wrong enemies.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(9001, "けしたメモ", Led(TargetType.DeliverItem, Materials.EraserCrumbs, 3, NaviType.EnemyDropItem, Materials.EraserCrumbs),
            "ケシゴロンは、けしくずを落としていく。三つあれば、読めるらしい。", "三つそろった。先生がわすれないうちに、とどけよう。")
        {
            // Both ends are set to Talk, and neither script calls Enter, since the player is
            // already speaking with Washi.
            StartsBy = QuestStartType.Talk, EndsBy = QuestFinishType.Talk,
            Start = new TalkScript(isOverField: true)
                .Say(Washi, "大事な メモを、まちがえて\nけしてしまいました。")
                .Say(Washi, "ですが、けしくずは\nおぼえて おりますぞ。"),
            End = new TalkScript(isOverField: true)
                .Say(Washi, "どれ、つなげて 読みますぞ。\n……「けしくずを、あつめる」。")
                .Say(Washi, "もう あつまって おりますな。\nさすがは、わしの メモですぞ。"),
            Reminders =
            [
                (QuestState.Questing, Staff.Washi, "けしくずは、東の丘ですぞ。\n……何に 使うのでしたかな。"),
            ],
        },
    ];
}
