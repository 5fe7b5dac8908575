namespace Yarv.WebAPI.Model;

/// <summary>The birthday without its day.</summary>
[Model]
public partial class UserSettingInputBirthdayApiParam
{
    [Key(1)] public int Year { get; set; }
    [Key(2)] public int Month { get; set; }
}
