namespace Yarv.WebAPI.Model;

[Model]
public partial class UserSettingResetParentalPasswordApiResponse
{
    [Key(1)] public bool Success { get; set; }
    [Key(2)] public StatusCode StatusCode { get; set; }

    /// <summary>Tells the player why it failed.</summary>
    [Key(3)] public string StatusMessage { get; set; }
}
