namespace Yarv.WebAPI.Model;

/// <summary>A picture that can be sent in the chat.</summary>
[Model]
public partial class MasterStamp
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int ImgId { get; set; }
    [Key(3)] public int GroupId { get; set; }
    [Key(4)] public StampCategory StampCategory { get; set; }
    [Key(5)] public string Name { get; set; }
}
