namespace Yarv.WebAPI.Model;

[Model]
public partial class MedalGachaDrawApiParam
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public UserMedal? UserMedal { get; set; }

    /// <summary>The frame count at the draw, as eight hexadecimal digits.</summary>
    [Key(3)] public string Token { get; set; }
}
