using System.Collections;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>Food, and what it is good for.</summary>
public sealed class PanelDevelopingOpenFood : ResultWindow
{
    const double LookTime = 0.5;
    const double CountSpeed = 20;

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
        ItemCount.Transform.Parent!.Object.Active = amount > 1;
    }

    public Routine Play(bool isNew) => Run(Steps(isNew));

    IEnumerator Steps(bool isNew)
    {
        yield return Unfold(Window);
        if (isNew)
            yield return PopUp(NewImage);
        yield return Wait.Seconds(LookTime);
        if (itemAmount > 1)
            yield return CountUp.Run(ItemCount, itemAmount, System.Math.Min(1, itemAmount / CountSpeed), () => resources.ItemCountSound);
    }
}
