namespace Yarv.WebAPI.Model;

[Model]
public partial class UserSettingInputBirthdayApiResponse
{
    [Key(1)] public bool Success { get; set; }

    /// <summary>The player may use the chat.</summary>
    [Key(2)] public bool CanMessage { get; set; }
}
