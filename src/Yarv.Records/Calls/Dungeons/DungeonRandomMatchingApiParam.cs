/*
 * Holds the request of the random matching call: one dungeon id.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonRandomMatchingApiParam
{
    [Key(1)] public int DungeonId { get; set; }
}
