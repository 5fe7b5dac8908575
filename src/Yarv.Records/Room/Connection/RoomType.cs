/*
 * Kinds of room, told by RoomInfo and JoinRoomApiResponse; Test is negative, so the number must
 * stay signed.
 */
namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum RoomType
{
    Undefined = 0,
    SchoolYard = 1,
    ClubRoom = 2,
    Dungeon = 3,
    Field = 4,
    Tutorial = 5,
    Event = 6,
    Test = -1,
}
