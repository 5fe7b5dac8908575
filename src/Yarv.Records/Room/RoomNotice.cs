namespace Yarv.Proto.Game2room;

/// <summary>What a room tells unasked. What clients begin or ask for has its number at the call.</summary>
public enum RoomNotice
{
    ServerError = 0,
    ChangeField = 12,
    StatusGimmick = 13,
    GetReward = 14,
    StatusQuest = 17,
    DeadPc = 25,
    ExecuteRevive = 27,
    DeadNpc = 35,
    Environment = 41,
    Leave = 42,
    Ability = 44,
    CoreCompleted = 45,
    Enchant = 46,
    HonoraryTitle = 47,
    Follower = 48,
    Ticker = 49,
    StatusDungeon = 71,
    ReadyDungeon = 72,
    StartDungeon = 73,
    Wave = 78,
    StatusWave = 79,
    Rush = 80,
    RushPoint = 81,
    Ping = 100,
}
