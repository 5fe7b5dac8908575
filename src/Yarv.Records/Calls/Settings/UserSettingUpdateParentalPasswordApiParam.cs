namespace Yarv.WebAPI.Model;

/// <summary>Turns the parental lock on. The server compares the two entries.</summary>
[Model]
public partial class UserSettingUpdateParentalPasswordApiParam
{
    [Key(1, Secret = true)] public string Password { get; set; }
    [Key(2, Secret = true)] public string ConfirmPassword { get; set; }
}
