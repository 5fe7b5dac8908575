namespace Yarv.WebAPI.Model;

/// <summary>Turns the parental lock off.</summary>
[Model]
public partial class UserSettingResetParentalPasswordApiParam
{
    [Key(1, Secret = true)] public string Password { get; set; }
}
