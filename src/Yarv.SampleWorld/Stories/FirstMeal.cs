/*
 * Defines Chiyo's cooking story: its one quest is met by grilling a fish once, and her closing
 * talk teaches the stew recipe.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.SampleWorld.Speaker;
using static Yarv.SampleWorld.StoryQuest;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>はじめての料理</summary>
sealed class FirstMeal() : Story(Number, Staff.Chiyo, "はじめての料理",
    "文化祭でお店を出したいの。ためしに、工作室の「アイテム」で魚を焼いてみて！")
{
    public const int Number = 3;

    public override int[] After => [FirstFish.Number];
    /// <summary>
    /// The stew recipe is named here and again in the talk's Teach, so replace it in both places,
    /// or the talk announces another recipe than the story gives.
    /// </summary>
    public override List<GeneralItem> Rewards => [Amount(Foods.Pudding), Amount(Recipes.Stew)];

    public override IReadOnlyList<StoryQuest> Quests =>
    [
        new(3001, "おなかのすく午後", Wanted(TargetType.CraftRecipe, Recipes.GrilledFish, 1),
            "工作室の「アイテム」で、アカペンを焼こう。いいにおいがする。インクのにおいではない。", "さめないうちに、けいじばんへ。")
        {
            // The blush is put on just before Chiyo's last line and stays until the script ends.
            End = new TalkScript(isOverField: true).Enter(Chiyo)
                .Say(Chiyo, "おいしい！ おれいに、わたしの\nとっておきを 教えるね。")
                .Teach(Recipes.Stew)
                .Say(Chiyo, "お店の メニューにも\n「焼きアカペン」と 書こうっと。")
                .Cover(Chiyo, FaceSheet.Blush).Say(Chiyo, "……書く ペンを、\n焼いちゃった。"),
        },
    ];
}
