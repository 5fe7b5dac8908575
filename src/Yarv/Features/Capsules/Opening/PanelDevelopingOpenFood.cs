/*
 * Shows a food with its effects: Setup fills the texts, and Play leaves the unfolding, the mark
 * for new things and the counting to the base class's Count.
 */
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>Food, and what it is good for.</summary>
public sealed class PanelDevelopingOpenFood : ResultWindow
{
    [Stored] public Label ItemName;
    [Stored] public Image NewImage;
    [Stored] public ItemDetailFoodEffect ItemDetailFood;
    [Stored] public Label ItemCount;

    DevelopingResourceLoader resources = null!;
    int itemAmount;

    public void Setup(int foodId, int amount, DevelopingResourceLoader loader)
    {
        (itemAmount, resources) = (amount, loader);
        NewImage.Object.Active = false;
        ItemCount.Transform.Parent!.Object.Active = false;
        if (MasterDataManager.I.GetMasterFood(foodId) is not { } food)
            return;
        ItemName.Text = food.Name;
        ItemDetailFood.Setup(food);
        ItemCount.Text = "0";
        // Count runs the number up from 2 upwards only, so a single food would stand at "0" if
        // this were visible.
        ItemCount.Transform.Parent!.Object.Active = amount > 1;
    }

    public Routine Play(bool isNew) => Run(Count(isNew ? NewImage : null, ItemCount, itemAmount, resources));
}
