/*
 * Sends the state of an enemy that this client syncs, and takes in the states that others report.
 * Send first flushes the hits waiting in HpNpc, then builds a Parameter from the character, its AI
 * controller and the Vistrel data. OnReceive queues the status with the enemy's AI controller, or
 * passes it to InfoNpc, which asks for the enemy and keeps the status for its spawn.
 */
using System.Numerics;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>How an enemy is. Only the client that steers it reports.</summary>
public static class StatusNpc
{
    /// <returns>What was sent, or null.</returns>
    public static Parameter? Send(Character sendTargetNpc)
    {
        var room = MmoManager.I.MainRoom;
        // All three must hold; the pattern also supplies the AI controller from which the node and
        // the target are read.
        if (!sendTargetNpc.IsSync || !MmoManager.IsSendable(room) || sendTargetNpc.Controller is not BattleAIController mind)
            return null;
        HpNpc.Flush(sendTargetNpc.SyncId);
        var status = new Parameter(sendTargetNpc, mind);
        room.SendUnreliable(new StatusNpcApi { Param = status });
        return status;
    }

    /// <summary>One that isn't here is asked about. Those of the neighbouring room come when it is the player's own.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var status = reader.ReadModel<Parameter>();
        if (!sender.IsMain)
            return;
        if (!CharacterManager.I.FindCharacterFromSyncID(status.SyncId, TeamID.Enemy, out var enemy, true))
        {
            // An enemy without hit points isn't asked about, or a late status would bring a dead
            // one back.
            if (status.Hp > 0)
                InfoNpc.Send(status);
        }
        else if (enemy.Controller is BattleAIController mind)
            mind.EnqueueReceiveModels(status);
    }

    public sealed class Parameter : StatusNpcApiParam
    {
        /// <summary>
        /// Each flag is a bit of its own, so that they can be joined in one number: left and
        /// grounded without the third gives 1 + 2 = 3.
        /// </summary>
        const int DirLeftFlag = 1;
        const int GroundedFlag = 2;
        const int VistrelActFlag = 4;

        public Parameter()
        {
        }

        internal Parameter(Character chara, BattleAIController mind)
        {
            SyncId = chara.SyncId;
            // Needs the user's model to be loaded; the id tells receivers which player reports.
            OwnerId = UserManager.I.MyUserModel!.Id;
            (Hp, State, SkillId) = (chara.Hp, (int)chara.CurrentStateType, chara.StateParam.SkillId);
            (Node, TargetId) = (mind.GetActiveNodeName(), mind.GetTargetID);
            Pos = chara.GetSyncPositonData().AsVector2().ToList();
            base.Velocity = chara.MoveController.Velocity.ToList();
            Enchants = chara.EnchantController.GetAllEnchants();

            var graph = BattleSceneManager.I.VistrelDataManager;
            (VistrelTargetSyncId, VistrelActCheckNum) = (graph.GetTargetSyncID(SyncId), graph.GetActionInt(SyncId));
            Flags = (chara.IsLeft ? DirLeftFlag : 0)
                | (chara.StateParam.IsGround ? GroundedFlag : 0)
                | (graph.GetActionFlg(SyncId) ? VistrelActFlag : 0);
        }

        public Vector2 Position => Pos.ToVector();

        /// <summary>
        /// Hides the list of the base class, which is what travels, and builds the vector from it
        /// at each call.
        /// </summary>
        public new Vector2 Velocity => base.Velocity.ToVector();

        public bool IsDirLeft => (Flags & DirLeftFlag) != 0;

        public bool IsGrounded => (Flags & GroundedFlag) != 0;

        public bool VistrelActFlg => (Flags & VistrelActFlag) != 0;
    }
}
