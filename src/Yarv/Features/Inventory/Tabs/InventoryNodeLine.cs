using Engine;

namespace Yarv;

/// <summary>A row of the inventory. The list uses its rows again.</summary>
public sealed class InventoryNodeLine : Component
{
    /// <summary>So many things stand side by side.</summary>
    public const int Length = 5;

    [Stored] public InventoryItemButton[] Nodes = [];

    /// <param name="id">Index of the row.</param>
    /// <param name="content">Null for a row without things.</param>
    public void UpdateItems(int id, InventoryContent? content)
    {
        for (var i = 0; i < Length; i++)
            if (id * Length + i is var index && index < content?.Count)
                content.Show(Nodes[i], index);
            else
                Nodes[i].Clear();
    }
}
