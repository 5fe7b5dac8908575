using System.Text.RegularExpressions;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Puts the names of things into texts that name them by id, such as "[item:200000001]" or "[enemy:12]".</summary>
static partial class TextReferences
{
    /// <summary>What can't be found becomes empty.</summary>
    public static string Resolve(string text)
    {
        if (!text.Contains('['))
            return text;
        text = Items().Replace(text, static match => Read(match) is { } id ? ItemName(id) : "");
        return Enemies().Replace(text, static match => Read(match) is { } id ? MasterDataManager.I.MasterEnemys.Get(id)?.Name ?? "" : "");
    }

    /// <remarks>Whatever the word says, the id alone tells the kind. An amount in brackets may follow it.</remarks>
    [GeneratedRegex(@"\[(?:item|recipe|food|equipment):([^\](\n]*).*?\]")]
    private static partial Regex Items();

    [GeneratedRegex(@"\[enemy:(.*?)\]")]
    private static partial Regex Enemies();

    static int? Read(Match reference) => MasterDataManager.IsValid && int.TryParse(reference.Groups[1].ValueSpan, out var id) ? id : null;

    static string ItemName(int id) => ItemRules.GetItemCategory(id) switch
    {
        ItemCategory.Item => MasterDataManager.I.MasterDataItems.Get(id)?.Name,
        ItemCategory.Recipe => MasterDataManager.I.MasterDataRecipes.Get(id)?.Name,
        ItemCategory.Equipment => MasterDataManager.I.MasterDataEquipments.Get(id)?.Name,
        ItemCategory.Food => MasterDataManager.I.MasterFoods.Get(id)?.Name,
        _ => null,
    } ?? "";
}
