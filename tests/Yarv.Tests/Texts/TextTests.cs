/*
 * Checks texts that are put together from master data, such as item names, the presents notice and
 * quest calls, along with the reader of built-in texts and the wording of remaining time. The
 * constructor fills the master tables with a few rows, and the expected strings are made of their
 * names and patterns. An id without a row leads to a fallback name.
 */
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class TextTests : ServiceTest
{
    readonly MasterDataManager masters = MasterDataManager.CreateObject();
    readonly MessageManager messages = MessageManager.CreateObject();

    public TextTests()
    {
        masters.MasterMessages.Set(
        [
            new() { Id = (int)MessageKey.MONEY, Japanese = "オンブー" },
            new() { Id = (int)MessageKey.MONEY_COUNT, Japanese = "{0}オンブー" },
            new() { Id = (int)MessageKey.CORE_COUNT, Japanese = "{0}を{1}個" },
        ]);
        masters.MasterDataItems.Set([new() { Id = 200000001, Name = "木の枝" }, new() { Id = 200000002, Name = "とてもとても長い名前の木の枝" }]);
        masters.MasterCores.Set([new() { Id = 400000001, Name = "カプセル" }]);
        // Category 1 is named as レシピ and 2 as 石板. CraftItemId matters to the quest for a recipe,
        // which names the item that is made and not the recipe.
        masters.MasterDataRecipes.Set(
        [
            new() { Id = 500000001, Name = "帽子", RecipeCategory = 1, CraftItemId = 200000001 },
            new() { Id = 500000002, Name = "剣", RecipeCategory = 2, CraftItemId = 200000002 },
        ]);
        masters.MasterNpcs.Set([new MasterNpc { Id = 7, Name = "先生" }]);
    }

    [Fact]
    public void Built_in_texts_end_with_the_first_line_without_a_number()
    {
        var texts = new MessagesObject();
        // The later row for 10009 wins, its written \n becomes a line break, and its text stops at
        // the next comma. Row 5 has no third column and gives an empty text. The blank line has no
        // number, so reading stops there and 6 is never reached.
        texts.SetTextAsset("ID,note,text\r\n10009,x,一\\n二\r\n5,short\r\n10009,x,三\\n四,五\r\n\r\n6,x,後");

        Assert.Equal(("三\n四", "", ""), (texts.GetText(10009), texts.GetText(5), texts.GetText(6)));
    }

    [Theory]
    [InlineData(200000001, 3, "木の枝")]
    [InlineData(400000001, 1, "カプセル")]
    [InlineData(400000001, 3, "カプセルを3個")]
    [InlineData(500000001, 1, "帽子のレシピ")]
    [InlineData(500000002, 1, "剣の石板")]
    [InlineData(200000009, 1, "不明なアイテム")]
    [InlineData(700000001, 1, "不明なアイテム")]
    public void Items_are_named_by_their_kind(int id, int amount, string name) => Assert.Equal(name, messages.GetItemName(id, amount));

    [Fact]
    public void The_notice_of_presents_lists_ten()
    {
        var money = new GeneralItem { Type = ItemSubCategory.Money, Id = 100000001, Amount = 5 };
        var branch = new GeneralItem { Type = ItemSubCategory.Item, Id = 200000001, Amount = 1 };
        Assert.Equal(("5オンブー", "木の枝"), (messages.GetItemName(money), messages.GetItemName(branch)));

        // Twelve presents go in and ten are listed: one line of money and nine branches. The last
        // line counts the two that are left.
        var text = messages.GetSendPresentBoxMessage([money, .. Enumerable.Repeat(branch, 11)]);

        Assert.Contains("\n\nオンブー ×5\n木の枝\n", text);
        Assert.Equal(9, text.Split("木の枝").Length - 1);
        Assert.EndsWith("\nその他2アイテム", text);
    }

    [Theory]
    [InlineData(TargetType.CollectItem, 200000001, 0, "<color=#ff0000>木の枝</color>を集めよう！")]
    [InlineData(TargetType.AllEnemy, 0, 0, "敵を3体倒そう！")]
    [InlineData(TargetType.TalkNpc, 8, 0, "<color=#0000ff>不明なNPC</color>に話しかけよう！")]
    [InlineData(TargetType.CraftRecipe, 500000001, 0, "<color=#ff0000>木の枝</color>を作ろう！")]
    [InlineData(TargetType.DeliverItem, 200000001, QuestFinishType.Talk, "<color=#ff0000>木の枝</color>を<color=#0000ff>先生</color>に渡そう！")]
    [InlineData(TargetType.DeliverItem, 200000002, QuestFinishType.BoardTalk, "<color=#ff0000>とてもとても長い名前の木の枝</color>を\n掲示板に納品しよう！")]
    [InlineData(TargetType.DeliverItem, 200000001, QuestFinishType.Phone, "クエストの設定がおかしいようです")]
    [InlineData(TargetType.CraftItem, 200000001, 0, "")]
    public void Quests_call_for_their_targets(TargetType type, int value, QuestFinishType finish, string text) =>
        Assert.Equal(text, messages.GetTitleMessage(type, value, 3, new MasterOpenQuest { FinishType = finish, FinishNpcId = 7 }));

    /// <summary>
    /// Only whole units of the largest kind count, so 5400 seconds, an hour and a half, give 1時間.
    /// Less than a minute has a wording of its own, and a time that is past or forty years away
    /// gives no text.
    /// </summary>
    [Theory]
    [InlineData(-1, "")]
    [InlineData(30, "1分以内")]
    [InlineData(60, "1分")]
    [InlineData(3600, "1時間")]
    [InlineData(5400, "1時間")]
    [InlineData(86400, "1日")]
    [InlineData(40 * 365 * 86400L, "")]
    public void Remaining_time_is_told_in_its_largest_unit(long seconds, string text)
    {
        TimeManager.CreateObject();
        Assert.Equal(text, MessageManager.GetLimitTimeText(Time.Clock.AddSeconds(seconds)));
    }
}
