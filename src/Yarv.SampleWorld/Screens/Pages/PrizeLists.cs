/*
 * Writes the prizes and their chances into a page. Fill replaces two marks in its text, each with
 * the list of the first row that has a draw of that sort, and a page without the marks keeps its
 * text. List pairs names with weights, and the NameOf methods go from prize to item to table until
 * they find a name.
 */
using System.Linq;
using System.Text;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The prizes of the draws with their chances, for the page that tells them. They come from the weights by which the servers draw.</summary>
public sealed class PrizeLists
{
    readonly MasterTables tables = new();

    /// <summary>Puts the lists into the page where it names them.</summary>
    public byte[] Fill(byte[] page) => Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(page)
        .Replace("{prizes}", List(Gachas.Rows.First(static row => row.Gacha is not null)))
        .Replace("{medalPrizes}", List(Gachas.Rows.First(static row => row.MedalGacha is not null))));

    string List(WorldGacha row)
    {
        var names = row.Gacha?.ItemList.Select(NameOf) ?? row.MedalGacha!.ItemList.Select(prize => NameOf(prize.Item));
        var all = row.Weights.Sum();
        // Zip pairs by position and ends with the shorter one, so weights must stand in the order
        // of the prizes. A weight of 5 among 200 gives 2.5%.
        return string.Concat(names.Zip(row.Weights)
            .OrderByDescending(static prize => prize.Second)
            .Select(prize => $"<li>{prize.First}（{100m * prize.Second / all:0.##}%）</li>\n"));
    }

    /// <summary>
    /// A prize with a job is named after the pupil whose first job it is, and Single throws unless
    /// exactly one fits.
    /// </summary>
    string NameOf(GachaItem prize) => prize.Job is { } job
        ? Pupils.All.Single(pupil => Jobs.FirstOf(pupil.Id) == job.JobId).Name
        : NameOf(prize.Item);

    string NameOf(GeneralItem prize) => prize.Type == ItemSubCategory.Money
        ? $"{prize.Amount}オンブー"
        : NameOf(prize.Category, prize.Id) + (prize.Amount > 1 ? $" ×{prize.Amount}" : "");

    string NameOf(ItemCategory category, int id) => category switch
    {
        ItemCategory.Item => tables.Item.Single(row => row.Id == id).Name,
        ItemCategory.Food => tables.Food.Single(row => row.Id == id).Name,
        ItemCategory.Equipment => tables.Equipment.Single(row => row.Id == id).Name,
        ItemCategory.Recipe => ItemRules.GetRecipeName(tables.Recipe.Single(row => row.Id == id)),
        ItemCategory.Stamp => $"スタンプ「{tables.Stamp.Single(row => row.Id == id).Name}」",
        ItemCategory.StarCore => tables.Core.Single(row => row.Id == id).Name,
        _ => throw new WorldException($"A prize of the kind {category} has no name for its page."),
    };
}
