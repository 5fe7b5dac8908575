using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The player's recipes for what his quests ask for.</summary>
sealed class WantedRecipes(WorldData world)
{
    public List<int> Main { get; } = [];

    public List<int> Side { get; } = [];

    /// <param name="kind">Of recipes.</param>
    public QuestNaviState MarkOf(ItemSubCategory kind) =>
        (Has(Main, kind) ? QuestNaviState.Main : QuestNaviState.None) | (Has(Side, kind) ? QuestNaviState.Side : QuestNaviState.None);

    bool Has(List<int> recipes, ItemSubCategory kind) => recipes.Exists(id => world.Recipes[id].Type == kind);
}
