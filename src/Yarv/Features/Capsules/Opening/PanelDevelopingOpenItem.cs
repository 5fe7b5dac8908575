/*
 * Shows an item with its name, usage, description and amount. The shorter Setup looks the texts up
 * by category and passes them to the longer one, which callers with texts of their own can use
 * directly. Play then unfolds the window and runs the count and the particle flight side by side,
 * both towards the item icon on the loader's stage.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A number of things of one kind: materials, stamps, capsules, or something that is only counted.</summary>
public sealed class PanelDevelopingOpenItem : ResultWindow
{
    const double FlightTime = 1;
    /// <summary>
    /// ParticleFlight splits the eased time into 10 lengths, and this is how many of them the
    /// starts are spread over. With 4 particles the last one travels while 7 to 6 lengths are left,
    /// and the first one during the final length.
    /// </summary>
    const float FlightSpread = 8;

    [Stored] public Label ItemName;
    [Stored] public Label Description;
    [Stored] public Label UseType;
    [Stored] public Label ItemCount;

    UserItem? userItem;
    DevelopingResourceLoader resources = null!;

    static MessageManager Messages => MessageManager.I;

    /// <summary>Its texts come from the tables.</summary>
    public void Setup(UserItem item, DevelopingResourceLoader loader)
    {
        // Null texts mean that the id has no row. Stamps give their name twice and values give
        // empty strings, just to pass the null check in the other Setup, which puts the real texts
        // in their place.
        var (category, tables) = (ItemRules.GetItemCategory(item.ItemId), MasterDataManager.I);
        var (name, description) = category switch
        {
            ItemCategory.Stamp => (tables.MasterDataStamp.Get(item.ItemId)?.Name, tables.MasterDataStamp.Get(item.ItemId)?.Name),
            ItemCategory.StarCore => (tables.MasterCores.Get(item.ItemId)?.Name, tables.MasterCores.Get(item.ItemId)?.Description),
            ItemCategory.Food => (tables.GetMasterFood(item.ItemId)?.Name, tables.GetMasterFood(item.ItemId)?.Desc),
            ItemCategory.Equipment => (tables.GetMasterDataEquipment(item.ItemId)?.Name, tables.GetMasterDataEquipment(item.ItemId)?.Desc),
            ItemCategory.Value => ("", ""),
            _ => (tables.GetMasterDataItem(item.ItemId)?.Name, tables.GetMasterDataItem(item.ItemId)?.Desc),
        };
        Setup(item, category, name, description, loader);
    }

    /// <param name="name">Without a name or a description nothing is counted, and the texts stay empty.</param>
    public void Setup(UserItem item, ItemCategory category, string? name, string? description, DevelopingResourceLoader loader)
    {
        (userItem, resources) = (item, loader);
        ItemCount.Transform.Parent!.Object.Active = false;
        (ItemName.Text, UseType.Text, Description.Text) = ("", "", "");
        if (name is null || description is null)
            return;

        ItemName.Text = category == ItemCategory.Value ? ItemRules.GetValueItemName(item.Type) : name;
        // Divide cuts at the first written-out line break: "A\nB\nC" gives the usage "A" and the
        // text "B\nC", whose remaining mark WithBreaks turns into a real break. Without such a
        // mark the usage is empty and its box is hidden below.
        var (usage, text) = category switch
        {
            ItemCategory.Value => (ItemRules.GetValueItemUsage(item.Type), ItemRules.GetValueItemDesc(item.Type)),
            ItemCategory.Stamp => (Messages.Get(MessageKey.STAMP_USAGE), Messages.Get(MessageKey.STAMP_DESC)),
            _ => Divide(description),
        };
        (UseType.Text, Description.Text) = (usage, WithBreaks(text));
        UseType.Transform.Parent!.Object.Active = usage != "";
        // A single item stands at its final number from the start; larger amounts begin at 0 and
        // are counted up by Steps.
        ItemCount.Text = item.Amount == 1 ? "1" : "0";
        ItemCount.Transform.Parent!.Object.Active = true;
    }

    public Routine Play() => Run(Steps());

    /// <summary>The first line says what it is used for, if there are more.</summary>
    static (string Usage, string Text) Divide(string description) =>
        description.Split("\\n", 2) is [var usage, var text] ? ($"{Messages.Get(MessageKey.COREMACHINE_USETYPE)} ： {usage}", text) : ("", description);

    IEnumerator Steps()
    {
        if (userItem is null)
            yield break;
        yield return Unfold(Window);
        var icon = resources.Stage.ItemIconRenderer.Transform;
        var counting = Run(CountUp.Run(ItemCount, userItem.Amount, () => resources.ItemCountSound, icon.Parent));
        var flight = Run(ParticleFlight.Gather(resources.Stage.ItemParticle, icon.Position + Vector3.UnitZ, FlightTime, FlightSpread));
        // For medals Play ends here without awaiting count or flight, so whoever waits for it goes
        // on sooner.
        if (userItem.Type == ItemSubCategory.Medal)
            yield break;
        yield return counting;
        yield return flight;
    }
}
