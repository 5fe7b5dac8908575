/*
 * Gives a base character its own name and size, so 100 in Scale keeps the size unchanged.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class MasterNpc
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public int BaseCharacterId { get; set; }
    [Key(3)] public string Name { get; set; }

    /// <summary>In percent.</summary>
    [Key(4)] public int Scale { get; set; }
}
