namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterMessage
{
    [Key(1)] public int Id { get; set; }

    /// <summary>"\n" in it stands for a line break until the table is loaded.</summary>
    [Key(2)] public string? Japanese { get; set; }
}
