/*
 * Holds the request of the dungeon create call: one dungeon id.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonCreateApiParam
{
    [Key(1)] public int DungeonId { get; set; }
}
