/*
 * Names the notices that rooms send to members; every value is written out, so reordering entries
 * changes no number.
 */
namespace Yarv.Servers;

/// <summary>The operations that only the rooms begin.</summary>
enum RoomNotice
{
    ChangeField = 12,
    StatusGimmick = 13,
    GetReward = 14,
    DeadPc = 25,
    ExecuteRevive = 27,
    DeadNpc = 35,
    Leave = 42,
    Ability = 44,
    HonoraryTitle = 47,
    StatusDungeon = 71,
    ReadyDungeon = 72,
    StartDungeon = 73,
    Wave = 78,
    StatusWave = 79,
}
