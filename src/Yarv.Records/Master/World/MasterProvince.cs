namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterProvince
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string Name { get; set; }
    [Key(3)] public string NameInEnglish { get; set; }

    /// <summary>The background that the camera shows behind the province.</summary>
    [Key(4)] public int BgId { get; set; }

    /// <summary>1 for an ordinary province, 2 for an event field.</summary>
    [Key(5)] public int Type { get; set; }
}
