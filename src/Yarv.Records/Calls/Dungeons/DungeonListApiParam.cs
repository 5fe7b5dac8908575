/*
 * Holds the request of the dungeon list call: group and bonus event ids.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class DungeonListApiParam
{
    [Key(1)] public int GroupId { get; set; }
    [Key(2)] public int BonusEventId { get; set; }
}
