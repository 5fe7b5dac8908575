/*
 * Offers a weekly event after LetterMap: GetCore three times, ended by a talk with Chiyo, for
 * medals and a box.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>前夜祭のカプセル: pays one more, in a box.</summary>
sealed class RolledCapsules() : Story(Number, Staff.Chiyo, "前夜祭のカプセル",
    "ちょうちんが、カプセルをころがしたの。わすれものが、ひろってかくしたわ。三つ、おねがい！")
{
    public const int Number = 41;

    public override QuestCategory Category => QuestCategory.Event;
    public override int[] After => [LetterMap.Number];
    public override ScenarioResetType? Returns => ScenarioResetType.Weekly;
    /// <summary>
    /// Rewards stays empty, so a first run differs from later ones only in Gold: 10 at first, then
    /// the 0 of LaterGold.
    /// </summary>
    public override List<GeneralItem> RewardsEachTime => [Amount(Keepsakes.FestivalMedal, 5), Amount(Capsules.Box)];

    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(41001, "前夜祭のカプセル", Wanted(TargetType.GetCore, 0, 3),
            "わすれものの十ぴきに一ぴきが、カプセルをかくしている。しずめると、ころんと出る。", "三つそろった。またころがる前に、けいじばんへ。")
        {
            // Neither Start nor StartCall is set, so StartId is 0, while EndId becomes 410011.
            End = new TalkScript(isOverField: true).Enter(Chiyo)
                .Say(Chiyo, "ありがとう！ もう一つは、\nこの ハコの 中よ。")
                .Say(Chiyo, "四角いから、ころがらないの。\n……さいしょから、こうすれば。"),
        },
    ];
}
