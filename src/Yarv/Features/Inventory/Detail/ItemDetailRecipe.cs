using System;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a recipe takes, and what the player has of it.</summary>
[Template("ItemDetailRecipe")]
public sealed class ItemDetailRecipe : MaskedWindow
{
    /// <summary>No card has room for more.</summary>
    const int MostMaterials = 5;

    static readonly Color Short = new(0.74f, 0.23f, 0.28f);

    [Stored] public Label NeedMoney;
    [Stored] public Label PosMoney;
    [Stored] public RectTransform MaterialIconRoot;

    /// <summary>Copied for each material.</summary>
    [Stored] public MaterialIcon MaterialIconTemplate;

    [Stored] public SceneObject NonMaterialText;

    /// <summary>Told of a material that was tapped.</summary>
    public Action<GeneralItem>? OnClickHowToGet { get; set; }

    public void SetupRecipe(MasterRecipe recipe)
    {
        var money = UserManager.I.MyUserModel?.Money ?? 0;
        (NeedMoney.Text, PosMoney.Text) = (recipe.Money.ToString("#,0"), money.ToString("#,0"));
        PosMoney.Colour = money < recipe.Money ? Short : NeedMoney.Colour;
        NonMaterialText.Active = recipe.Materials is null or [];
        foreach (var material in recipe.Materials?.Take(MostMaterials) ?? [])
        {
            var icon = Instantiate(MaterialIconTemplate, MaterialIconRoot);
            icon.Object.Active = true;
            icon.Setup(material, material.Amount, CountUsable(material), OnClickHowToGet);
        }
    }

    public void OnClickClose() => Close();

    /// <summary>Equipment that somebody wears or likes isn't used up.</summary>
    static int CountUsable(GeneralItem material)
    {
        var items = GlobalDataManager.I.ItemManager;
        return material.Category == ItemCategory.Equipment
            ? items.GetEquips(material.Id).Count(static piece => piece is { EquipedCharaId: 0, IsLock: 0 })
            : items.GetAmount(material.Id);
    }
}
