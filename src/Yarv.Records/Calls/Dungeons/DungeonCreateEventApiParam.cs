/*
 * Holds the request of the /dungeon/create-event call: one dungeon id.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonCreateEventApiParam
{
    [Key(1)] public int DungeonId { get; set; }
}
