using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>A machine in the list: what can come out of it, and the ways to turn it.</summary>
public sealed class GachaCard : Component
{
    [Stored] public Label NameText;
    [Stored] public Label DescriptionText;

    /// <summary>Until when the machine stands there.</summary>
    [Stored] public Label LimitText;

    [Stored] public RectTransform PrizeRoot;
    [Stored] public GachaDrawButton DrawButtonBase;

    public bool IsMedalMode { get; private set; }

    /// <returns>The loads of its pictures.</returns>
    public IEnumerable<IWaitable> Setup(ModelGacha gacha)
    {
        (NameText.Text, DescriptionText.Text, IsMedalMode) = (gacha.Name, gacha.Description, gacha.IsMedalMode);
        LimitText.ShowLimit(gacha.EndAt, LimitText.Colour);
        List<IWaitable> loads = [];
        foreach (var prize in gacha.ItemList)
            loads.Add(IconButton.CreateIcon(PrizeRoot, icon =>
            {
                icon.SetUpIcon(prize, IconButtonMode.DungeonReward);
                icon.InvisibleName();
                icon.SetClickAction(() => PanelItemDetail.Show(prize));
            }));
        foreach (var model in gacha.GachaButtonList)
        {
            var button = Instantiate(DrawButtonBase, DrawButtonBase.Transform.Parent);
            button.Object.Active = true;
            loads.Add(button.Setup(model));
        }

        return loads;
    }
}
