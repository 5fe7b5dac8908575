namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonInviteApiResponse
{
    /// <summary>At least one of them plays now.</summary>
    [Key(1)] public bool Success { get; set; }
}
