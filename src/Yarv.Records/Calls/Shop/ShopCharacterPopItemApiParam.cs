namespace Yarv.WebAPI.Model;

/// <summary>Tells that the player has petted the shopkeeper, who may bring out new goods.</summary>
[Model]
public partial class ShopCharacterPopItemApiParam
{
    [Key(1)] public int ShopId { get; set; }
}
