using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Items or food, which lie on one stack.</summary>
public sealed class ItemMaterialData(GeneralItem item, long stackId, int posNum) : MaterialData(item, posNum)
{
    public override IEnumerable<UserGeneralItem> GetCraftMaterialData(int amount) => Item.Amount * amount > 0 ? [Give(stackId, Item.Amount * amount)] : [];
}
