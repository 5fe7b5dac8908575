/*
 * Defines Dan's story about wearing an apron to see him, with one quest, his closing talk and his
 * reminders before and after the target is met.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>はじめての弟子: an apron to be worn.</summary>
sealed class FirstPupil() : Story(Number, Staff.Dan, "はじめての弟子",
    "工作は、ふくからだ！ エプロンをきて、おれのところへ来い！")
{
    public const int Number = 7;

    public override int[] After => [FirstWork.Number];
    public override List<GeneralItem> Rewards => [Amount(Materials.Button, 2)];

    /// <summary>
    /// The first id is the garment to wear and the last one the person to whom the player is led.
    /// Staff.Dan is used for targets and reminders, while the plain Dan from Speaker is used in
    /// scripts; the two are not interchangeable.
    /// </summary>
    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(7001, "だんの一番弟子", Led(TargetType.EquippedTalkNpc, Clothes.Apron, 1, NaviType.Npc, Staff.Dan),
            "エプロンの作り方は、売店で売っている。よごれは、ついていない。", "だんさんが、もう泣いている。けいじばんへ行こう。")
        {
            End = new TalkScript(isOverField: true).Enter(Dan)
                .Say(Dan, "にあう！ まっさらな エプロンは、\nこれから 作る 人の しるしだ！")
                .Say(Dan, "よごれは、自分で つけるんだ。\nおれのは、十年もの！")
                .Say(Dan, "……一度、あらわれかけた。\nひっしで 守ったぞ！"),
            Reminders =
            [
                (QuestState.Questing, Staff.Dan, "エプロンは どうした？\n「パーティ」で 着がえてこい！"),
                (QuestState.Clearable, Staff.Dan, "……な、泣いてない！\n目に ボンドが 入っただけだ！"),
            ],
        },
    ];
}
