/*
 * Routes each message of a room server to the static OnReceive of one class. MmoClient.ReceiveAll
 * reads the operation code and calls Dispatch, which looks the code up in a table that is built
 * once and shared by all clients. The handler gets this client and the reader, which then stands
 * on the model, so the handler itself chooses the type to read. It runs inside the try of
 * ReceiveAll: an exception costs that one message, is logged, and the loop goes on.
 */
using System;
using System.Collections.Frozen;
using System.Collections.Generic;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room;

/// <summary>A room of the game. What it sends goes to the class that is named after the operation.</summary>
public sealed class Client : MmoClient
{
    /// <summary>
    /// Answers are keyed by the code of their api class and notices by their RoomNotice value, so
    /// both share one range of numbers. Two entries with the same code would not throw: the index
    /// initializer lets the later one replace the earlier.
    /// </summary>
    static readonly FrozenDictionary<int, Action<Client, TqMsgPackReader>> Handlers =
        new Dictionary<int, Action<Client, TqMsgPackReader>>
        {
            [On(RoomNotice.ServerError)] = ServerError.OnReceive,
            [On<JoinRoomApi>()] = JoinRoom.OnReceive,
            [On<GetNextRoomApi>()] = GetNextRoom.OnReceive,
            [On<SyncTimeApi>()] = SyncTime.OnReceive,
            [On<CloseEventRoomApi>()] = CloseEventRoom.OnReceive,
            [On(RoomNotice.Ping)] = Ping.OnReceive,

            [On<EnterMapApi>()] = EnterMap.OnReceive,
            [On<EnterFieldApi>()] = EnterField.OnReceive,
            [On(RoomNotice.ChangeField)] = ChangeField.OnReceive,
            [On(RoomNotice.StatusGimmick)] = StatusGimmick.OnReceive,
            [On(RoomNotice.GetReward)] = GetReward.OnReceive,
            [On(RoomNotice.StatusQuest)] = StatusQuest.OnReceive,
            [On(RoomNotice.Environment)] = EnvironmentNotify.OnReceive,

            [On<InfoPcApi>()] = InfoPc.OnReceive,
            [On<StatusPcApi>()] = StatusPc.OnReceive,
            [On<AttackPcApi>()] = AttackPc.OnReceive,
            [On<UpdatePcHpApi>()] = HpPc.OnReceive,
            [On(RoomNotice.DeadPc)] = DeadPc.OnReceive,
            [On(RoomNotice.Leave)] = LeaveRoom.OnReceive,
            [On<RevivePcNotifyApi>()] = RevivePcNotify.OnReceive,
            [On(RoomNotice.ExecuteRevive)] = ExecuteRevive.OnReceive,
            [On<GetGoldReviveRemainsApi>()] = GetGoldReviveRemains.OnReceive,
            [On<MealPcApi>()] = MealPc.OnReceive,
            [On<ChatNotifyApi>()] = Chat.OnReceive,

            [On<InfoNpcApi>()] = InfoNpc.OnReceive,
            [On<StatusNpcApi>()] = StatusNpc.OnReceive,
            [On<AttackNpcApi>()] = AttackNpc.OnReceive,
            [On<UpdateNpcHpApi>()] = HpNpc.OnReceive,
            [On(RoomNotice.DeadNpc)] = DeadNpc.OnReceive,

            [On(RoomNotice.Ability)] = AbilityNotify.OnReceive,
            [On(RoomNotice.CoreCompleted)] = CoreCompletedNotify.OnReceive,
            [On(RoomNotice.Enchant)] = EnchantNotify.OnReceive,
            [On(RoomNotice.HonoraryTitle)] = HonoraryTitleNotify.OnReceive,
            [On(RoomNotice.Follower)] = FollowerNotify.OnReceive,
            [On(RoomNotice.Ticker)] = TickerNotify.OnReceive,

            [On<UseFastTravelApi>()] = UseFastTravel.OnReceive,
            [On<CreateMeetingNumberApi>()] = CreateMeetingNumber.OnReceive,
            [On<SearchMeetingNumberApi>()] = SearchMeetingNumber.OnReceive,
            [On<ReloadInfoApi>()] = ReloadInfo.OnReceive,
            [On<FlushDataApi>()] = FlushData.OnReceive,

            [On(RoomNotice.StatusDungeon)] = StatusDungeon.OnReceive,
            [On(RoomNotice.ReadyDungeon)] = ReadyDungeonNotify.OnReceive,
            [On(RoomNotice.StartDungeon)] = StartDungeonNotify.OnReceive,
            [On<UpdateRoomDisclosureScopeApi>()] = UpdateRoomDisclosureScope.OnReceive,
            [On<GetDungeonRewardsApi>()] = GetDungeonRewards.OnReceive,
            [On<FinishDungeonApi>()] = FinishDungeon.OnReceive,
            [On(RoomNotice.Wave)] = WaveNotify.OnReceive,
            [On(RoomNotice.StatusWave)] = StatusWave.OnReceive,
            [On(RoomNotice.Rush)] = RushNotify.OnReceive,
            [On(RoomNotice.RushPoint)] = RushPointNotify.OnReceive,
        }.ToFrozenDictionary();

    /// <inheritdoc/>
    protected override void Dispatch(int operation, TqMsgPackReader reader)
    {
        // An operation without an entry is passed over without a log. Its unread model does no
        // harm, since the next message gives the reader a new source.
        if (Handlers.TryGetValue(operation, out var handler))
            handler(this, reader);
    }

    /// <summary>
    /// Creates an empty call only to ask for its code, hence the new() constraint. This happens
    /// while the table is built, not for each message.
    /// </summary>
    static int On<TCall>() where TCall : ProtoGenTqxApi, new() => new TCall().GetOperationCode();

    /// <summary>
    /// The number of the enum member is the operation code itself, so renumbering RoomNotice
    /// changes which handler a message reaches.
    /// </summary>
    static int On(RoomNotice notice) => (int)notice;
}
