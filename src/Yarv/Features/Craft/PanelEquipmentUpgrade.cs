using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Shows how a piece of equipment grows. It has no template yet, so nothing opens it.</summary>
public sealed class PanelEquipmentUpgrade : PanelBase
{
    /// <param name="piece">Null for a piece that isn't the player's.</param>
    /// <param name="upgradable">The player may let it grow here.</param>
    public void Setup(MasterEquipment master, UserEquipment? piece, bool upgradable)
    {
    }
}
