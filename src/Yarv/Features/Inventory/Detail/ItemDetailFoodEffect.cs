/*
 * Fills three rows for a food: what it heals, how much it feeds, and one further effect. The last
 * row takes the first case that applies, so the order of the branches sets their priority.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a food does.</summary>
public sealed class ItemDetailFoodEffect : Component
{
    [Stored] public ItemDetailParameter HpHeal;
    [Stored] public ItemDetailParameter HungerPoint;

    /// <summary>All else: a sentence, or that there is nothing.</summary>
    [Stored] public ItemDetailParameter BuffUi;

    [Stored] public Sprite HpIcon;
    [Stored] public Sprite SpIcon;

    public void Setup(MasterFood food)
    {
        var (hp, sp, unit) = (food.RecoverHpVal, food.RecoverSpVal, food.IsRecoveryRate ? "％" : "");
        // With hp 0 and sp 30 the first row tells of SP; with both at 0 it shows HP with 0.
        var isForSp = sp > 0 && hp == 0;
        HpHeal.SetIcon(isForSp ? SpIcon : HpIcon);
        HpHeal.SetLabel(isForSp ? "SP回復" : "HP回復");
        HpHeal.SetValue($"{(isForSp ? sp : hp)}{unit}");
        HungerPoint.SetValue($"＋{food.HungryPoint}％");

        // The branches below don't all set icon and value, so those of the previous food have to
        // go first.
        BuffUi.DisableIcon();
        BuffUi.SetValue("");
        if (food.FoodEffects is [var effect, ..] && MasterDataManager.I.MasterDataEnchant.Get(effect.EnchantId) is { } enchant)
        {
            BuffUi.SetLabel(WithBreaks(food.Desc));
            BuffUi.SetIconAsync(AssetPath.EnchantIcon.Of(enchant.IconId));
        }
        else if (sp > 0 && hp > 0)
        {
            // The first row shows HP here, so SP moves to this one.
            BuffUi.SetLabel($"SP{sp}{unit}回復");
            BuffUi.SetIcon(SpIcon);
        }
        else if (food.IsRecoveryAll)
            BuffUi.SetLabel(WithBreaks(food.Desc));
        else
        {
            BuffUi.SetLabel("効果");
            BuffUi.SetValue("ー");
        }
    }

    /// <summary>
    /// Turns a backslash followed by n, two characters in the text, into a real line break.
    /// </summary>
    static string WithBreaks(string text) => text.Replace("\\n", "\n");
}
