using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a piece of equipment is worth, and what it can grow to.</summary>
public sealed class ItemDetailEquipmentParameters : Component
{
    /// <summary>Attack or defence.</summary>
    [Stored] public ItemDetailParameter StrengthUI;

    [Stored] public ItemDetailParameter ElementUI;

    /// <summary>From fire on.</summary>
    [Stored] public Sprite[] ElementIconSprites = [];

    /// <summary>Of values that can't rise any more.</summary>
    [Stored] public Color LevelMaxColor = new(0.95f, 0.95f, 0.05f);

    /// <param name="user">Null for a piece that has never grown.</param>
    public void Setup(MasterEquipment master, UserEquipment? user)
    {
        var isWeapon = master.WeaponType > 0;
        var (now, best) = (user is null ? EquipmentValues.Plain(master) : EquipmentValues.Of(master, user), EquipmentValues.Of(master, null));
        Show(StrengthUI, isWeapon ? "攻撃" : "防御", isWeapon ? now.Atk : now.Def, isWeapon ? best.Atk : best.Def);

        var (kind, value, most) = isWeapon ? ("属性攻撃", now.ElementAtk, best.ElementAtk) : ("属性カット", now.ElementCut, best.ElementCut);
        var element = isWeapon ? master.ElementType : BattleUtility.GetArmorResistElement(master.ElementType);
        if (element == ElementType.None || value == 0)
        {
            ElementUI.DisableIcon();
            ElementUI.SetLabel(kind);
            ElementUI.SetValue("ー");
            ElementUI.SetMaxValue("");
            return;
        }

        Show(ElementUI, element.ToJapanese() + kind, value, most);
        ElementUI.SetIcon(ElementIconSprites[(int)element - 1]);
    }

    void Show(ItemDetailParameter row, string label, int value, int most)
    {
        row.DisableIcon();
        row.SetLabel(label);
        row.SetValue(value.ToString(), value >= most ? LevelMaxColor : null);
        row.SetMaxValue($"/{most}");
    }
}
