/*
 * Ways of collecting, where an unset value is None, not Any, which is -1.
 */
namespace Yarv.WebAPI.Model;

/// <summary>How something is collected.</summary>
[ModelEnum]
public enum CollectionType
{
    Any = -1,
    None = 0,
    All = 1,
    PlantFelling = 2,
    MetalMining = 3,
    HightPlace = 4,
    Telepathy = 5,
    Fishing = 6,
    TreasureBox = 7,
}
