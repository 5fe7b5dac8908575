/*
 * Checks how ItemManager keeps its stacks when items come from rooms, draws and server answers.
 * Additions made in the game count at once, while a server answer sets the amounts instead of
 * adding to them. The callback is recorded in told as pairs of id and amount, so the tests see
 * both the stacks and what was announced.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ItemManagerTests : EngineTest
{
    const int Wood = 201000100;
    /// <summary>
    /// The category is the part of the id above the last eight digits, so ids built like this are
    /// sorted into the right kind of stack.
    /// </summary>
    const int Bread = (int)ItemCategory.Food * 100_000_000 + 1;
    const int Paper = (int)ItemCategory.Recipe * 100_000_000 + 1;
    const int Book = Paper + 1;

    readonly ItemManager items = new();
    readonly List<(int, int)> told = [];

    public ItemManagerTests()
    {
        MasterDataManager.CreateObject().MasterDataRecipes.Set(
            [new() { Id = Paper, RecipeCategory = 1, UsageCount = 2 }, new() { Id = Book, RecipeCategory = 2, UsageCount = 5 }]);
        items.AddItemCallBack += (id, amount) => told.Add((id, amount));
    }

    [Fact]
    public void What_the_room_gives_and_the_servers_tell_is_one_stack()
    {
        items.AddItemData([new() { Id = Wood, Num = 2 }]);
        items.AddItemData([new() { Id = Wood, Num = 1 }]);
        UserItem[] answer = [new() { Id = 70, ItemId = Wood, Amount = 3 }];
        // The server's 3 is the same three pieces, so it replaces the stack and is not announced
        // again. Were it added, taking 2 away would leave 4 and not 1. The callback gets the new
        // total: 2, then 3 after one more piece.
        items.UpdateItemData(answer);
        items.SubGeneralItem(new UserGeneralItem { Category = ItemCategory.Item, TypeId = Wood, Amount = 2 });
        Assert.Equal(1, items.GetAmount(Wood));
        Assert.Equal([(Wood, 2), (Wood, 3)], told);
        items.SubGeneralItem(new UserGeneralItem { Category = ItemCategory.Item, TypeId = Wood, Amount = 1 });
        Assert.Empty(items.UserItems);
    }

    /// <summary>
    /// Paper has a usage count of 2 and stays at 2 after the second copy. Book has 5 and reaches
    /// 10. An id without master data gives nothing.
    /// </summary>
    [Theory]
    [InlineData(Paper, 2)]
    [InlineData(Book, 10)]
    [InlineData(Book + 1, 0)]
    public void A_second_recipe_brings_more_uses_unless_it_is_paper(int id, int uses)
    {
        items.AddItemData([new() { Id = id, Num = 1 }, new() { Id = id, Num = 1 }]);
        Assert.Equal(uses, items.GetAmount(id));
    }

    [Fact]
    public void The_last_bite_takes_the_food_away()
    {
        TimeManager.CreateObject();
        items.UpdateFoodData([new() { Id = 5, FoodId = Bread, Amount = 2 }]);
        // The stack is read anew on each turn, and each bite announces the new total. After the
        // last one the late answer with amount 0 must neither bring the stack back nor announce
        // anything.
        for (var left = 1; left >= 0; left--)
        {
            items.SubFoodData(items.UserFoods[0]);
            Assert.Equal(left, items.GetAmount(Bread));
        }

        items.UpdateFoodData([new() { Id = 5, FoodId = Bread, Amount = 0 }]);       // the servers remember the empty stack
        Assert.Empty(items.UserFoods);
        Assert.Equal([(Bread, 2), (Bread, 1), (Bread, 0)], told);
    }

    /// <summary>Food can be eaten in a dungeon right after the draw, before any list of the servers names it.</summary>
    [Fact]
    public void What_a_draw_brings_is_there_at_once_and_the_servers_tell_of_the_same_stack()
    {
        TimeManager.CreateObject();
        foreach (var prize in (int[])[Bread, Bread + 1, Bread, Wood, Paper])
            items.AddItemData(ItemIds.Amount(prize, 3));
        Assert.Equal([6, 3, 3, 6], new[] { Bread, Bread + 1, Wood, Paper }.Select(items.GetAmount));
        // These answers must take over the stacks made by the draw and not stand beside them:
        // Bread + 1 goes from 3 to 5 and gets Id 8. Bread stays in front although the answer names
        // it last.
        items.UpdateFoodData([new() { Id = 8, FoodId = Bread + 1, Amount = 5 }, new() { Id = 7, FoodId = Bread, Amount = 6 }]);
        Assert.Equal([(7, 6), (8, 5)], items.UserFoods.Select(static food => (food.Id, food.Amount)));
    }

    [Fact]
    public void An_answer_without_a_list_changes_nothing()
    {
        items.UpdateItemsData(new CraftMakeApiResponse
        {
            UserItems = [new() { Id = 1, ItemId = Wood, Amount = 4 }], UserFoods = [new() { FoodId = Bread, Amount = 1 }],
        });
        // Hands the manager its own list, so an update that cleared its list before reading the
        // answer would lose the wood.
        items.UpdateItemsData(new ItemSwapItemApiResponse { UserItems = items.UserItems });
        // Null means the answer says nothing, so Wood stays at 4. An empty list is an answer, so
        // no Bread is left.
        items.UpdateItemsData(new ShopBuyApiResponse { UserItems = null!, UserFoods = [] });
        Assert.Equal((4, 0), (items.GetAmount(Wood), items.GetAmount(Bread)));
    }
}
