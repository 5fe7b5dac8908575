using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Whole pieces of equipment. The player picks those that he gives away.</summary>
public sealed class EquipMaterialData(GeneralItem item, List<UserEquipment> pieces) : MaterialData(item, pieces.Count)
{
    public IReadOnlyList<UserEquipment> Pieces => pieces;

    public IReadOnlyList<long> SelectedUserIds { get; set; } = [];

    public override IEnumerable<UserGeneralItem> GetCraftMaterialData(int amount) => SelectedUserIds.Select(id => Give(id, 1));
}
