namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonSearchApiParam
{
    [Key(1)] public int DungeonId { get; set; }

    /// <summary>As the player typed it.</summary>
    [Key(2)] public string PartyNumber { get; set; }
}
