namespace Yarv.WebAPI.Model;

[Model]
public partial class GachaDrawApiParam
{
    [Key(1)] public int Id { get; set; }
    [Key(2, Name = "currentGold")] public int CurrentGold { get; set; }
    [Key(3, Name = "currentTicket")] public int CurrentTicket { get; set; }

    /// <summary>The frame count at the draw, as eight hexadecimal digits.</summary>
    [Key(4)] public string Token { get; set; }
}
