namespace Yarv.WebAPI.Model;

/// <summary>Gives a piece of equipment in exchange for items.</summary>
[Model]
public partial class ItemSwapItemApiParam
{
    [Key(1)] public UserGeneralItem Item { get; set; }
}
