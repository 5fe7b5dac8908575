using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using Sunderbow.MsgPack;
using Yarv.MMO.Room.API;

namespace Yarv.MMO.Room;

/// <summary>A room of the game. What it sends goes to the class that is named after the operation.</summary>
public sealed class Client : MmoClient
{
    static readonly FrozenDictionary<int, Action<Client, TqMsgPackReader>> Handlers =
        new Dictionary<int, Action<Client, TqMsgPackReader>>
        {
            [0] = ServerError.OnReceive,
            [1] = JoinRoom.OnReceive,
            [2] = GetNextRoom.OnReceive,
            [4] = SyncTime.OnReceive,
            [5] = CloseEventRoom.OnReceive,
            [11] = EnterField.OnReceive,
            [12] = ChangeField.OnReceive,
            [13] = StatusGimmick.OnReceive,
            [14] = GetReward.OnReceive,
            [15] = EnterMap.OnReceive,
            [17] = StatusQuest.OnReceive,
            [21] = InfoPc.OnReceive,
            [22] = StatusPc.OnReceive,
            [23] = AttackPc.OnReceive,
            [24] = HpPc.OnReceive,
            [25] = DeadPc.OnReceive,
            [26] = RevivePcNotify.OnReceive,
            [27] = ExecuteRevive.OnReceive,
            [28] = MealPc.OnReceive,
            [29] = GetGoldReviveRemains.OnReceive,
            [32] = StatusNpc.OnReceive,
            [33] = InfoNpc.OnReceive,
            [34] = HpNpc.OnReceive,
            [35] = DeadNpc.OnReceive,
            [36] = AttackNpc.OnReceive,
            [41] = EnvironmentNotify.OnReceive,
            [42] = LeaveRoom.OnReceive,
            [43] = Chat.OnReceive,
            [44] = AbilityNotify.OnReceive,
            [45] = CoreCompletedNotify.OnReceive,
            [46] = EnchantNotify.OnReceive,
            [47] = HonoraryTitleNotify.OnReceive,
            [48] = FollowerNotify.OnReceive,
            [49] = TickerNotify.OnReceive,
            [52] = UseFastTravel.OnReceive,
            [53] = CreateMeetingNumber.OnReceive,
            [54] = SearchMeetingNumber.OnReceive,
            [62] = ReloadInfo.OnReceive,
            [63] = FlushData.OnReceive,
            [71] = StatusDungeon.OnReceive,
            [72] = ReadyDungeonNotify.OnReceive,
            [73] = StartDungeonNotify.OnReceive,
            [75] = UpdateRoomDisclosureScope.OnReceive,
            [76] = GetDungeonRewards.OnReceive,
            [77] = FinishDungeon.OnReceive,
            [78] = WaveNotify.OnReceive,
            [79] = StatusWave.OnReceive,
            [80] = RushNotify.OnReceive,
            [81] = RushPointNotify.OnReceive,
        }.ToFrozenDictionary();

    /// <inheritdoc/>
    protected override void Dispatch(int operation, TqMsgPackReader reader)
    {
        if (Handlers.TryGetValue(operation, out var handler))
            handler(this, reader);
    }
}
