namespace Yarv.WebAPI.Model;

/// <summary>Turns a piece of equipment into one that is worn for its looks only.</summary>
[Model]
public partial class CraftChangeToFashionApiParam
{
    [Key(1)] public long FashionUserEquipmentId { get; set; }
    [Key(2)] public UserGeneralItem MaterialItem { get; set; }
}
