using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a piece of equipment does during an event.</summary>
public sealed class ItemDetailEquipmentSlayerAttack : Component
{
    /// <summary>The heading.</summary>
    [Stored] public Label LabelText;

    [Stored] public ItemDetailParameter SlayerAttack;

    /// <summary>Shows itself only when there is something to tell.</summary>
    /// <param name="isSlayerSeason">The event is on.</param>
    public void Setup(bool isSlayerSeason, MasterEquipment master)
    {
        LabelText.Text = isSlayerSeason ? "イベントボーナス" : "効力切れ";
        var (text, icon) = EnchantUtils.FindEventBonus(master) ?? default;
        Object.Active = icon != 0 && text != "";
        if (!Object.Active)
            return;
        SlayerAttack.LabelText.Text = text;
        SlayerAttack.SetIconAsync(AssetPath.SkillInfoIcon.Of(icon));
    }
}
