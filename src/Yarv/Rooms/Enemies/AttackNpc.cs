/*
 * Carries an enemy's attack from the client that syncs it to the others. Send packs skill, place,
 * destination and cast time; OnReceive finds the enemy by its SyncId and queues the attack with
 * its AI controller instead of carrying it out at once.
 */
using System.Numerics;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>An enemy attacks.</summary>
public static class AttackNpc
{
    public static void Send(Character sendTargetNpc)
    {
        if (sendTargetNpc.IsSync && MmoManager.IsSendable(MmoManager.I.MainRoom))
            MmoManager.I.MainRoom.SendUnreliable(new AttackNpcApi { Param = new Parameter(sendTargetNpc) });
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var attack = reader.ReadModel<Parameter>();
        if (CharacterManager.I.FindCharacterFromSyncID(attack.SyncId, TeamID.Enemy, out var enemy, true)
            && enemy.Controller is BattleAIController mind)
            mind.EnqueueReceiveModels(attack);
    }

    public sealed class Parameter : AttackNpcApiParam
    {
        public Parameter()
        {
        }

        internal Parameter(Character chara)
        {
            (SyncId, SkillId) = (chara.SyncId, chara.StateParam.SkillId);
            Pos = chara.Transform.LocalPosition.AsVector2().ToList();
            base.MovePos = chara.MoveSetPoint.ToList();
            CastTimeBase = chara.GetSkillCastTimer;
            // CastTime is the moment at which the cast ends, not a length: 1200 ms begun at 5000
            // gives 6200. A base below 1 gives 0.
            CastTime = CastTimeBase < 1 ? 0 : TimeManager.I.GetNowTimeMilliSec() + CastTimeBase;
            Flags = chara.IsLeft ? 1 : 0;
        }

        public Vector2 Position => Pos.ToVector();

        /// <summary>
        /// Hides the list of the base class, which is what travels, hence base.MovePos in the
        /// constructor.
        /// </summary>
        public new Vector2 MovePos => base.MovePos.ToVector();

        public bool IsDirLeft => (Flags & 1) != 0;
    }
}
