/*
 * Reports changes of hit points to the rooms and takes in those of other players. The public Send
 * methods differ in how they build the Parameter, and SendCommon then sends one message to the
 * main room and, if that can send, the sub room. OnReceive passes a change to the network
 * controller only if it concerns the character which that user controls at the moment.
 */
using System;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>A player's character has lost or won hit points.</summary>
public static class HpPc
{
    public static void Send(ParameterEffectData data, BaseObject target, bool isReliable) =>
        SendCommon(() => new Parameter(data, target), isReliable);

    /// <summary>Tells what a heal that many get means for one of them.</summary>
    public static void Send(HealData heal, int value, BaseObject target, bool isReliable) =>
        SendCommon(() => new Parameter(heal, target) { Value = value }, isReliable);

    /// <param name="value">Negative for a loss.</param>
    public static void Send(int value, BaseObject target, bool isReliable) =>
        SendCommon(() => new Parameter(target) { Value = value }, isReliable);

    /// <summary>Only the character that is shown counts: a heal comes for each hidden member of the deck, too.</summary>
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var change = reader.ReadModel<Parameter>();
        if (UserManager.I.FindNetWorkUser(change.UserId, out var other) && other.ControlCharaID == change.CharaId
            && other.MainChara.Controller is NetworkController controller)
            controller.SetUp(change);
    }

    /// <summary>
    /// Takes a function and not a finished Parameter, so that nothing is built while the main room
    /// can't send.
    /// </summary>
    static void SendCommon(Func<Parameter> create, bool isReliable)
    {
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom))
            return;
        var api = new UpdatePcHpApi { Param = create() };
        MmoManager.I.MainRoom.Send(api, isReliable);
        if (MmoManager.IsSendable(MmoManager.I.SubRoom))
            MmoManager.I.SubRoom.Send(api, isReliable);
    }

    public sealed class Parameter : UpdatePcHpApiParam
    {
        /// <summary>
        /// Bits of Flags, which can be set together: 3 means both.
        /// </summary>
        const int DamageReactionFlag = 1;
        const int DamageEffectFlag = 2;

        /// <summary>
        /// The other constructors rule out the implicit one, so it is written out.
        /// </summary>
        public Parameter()
        {
        }

        /// <summary>
        /// CharaId is 0 for a target that isn't a Character.
        /// </summary>
        internal Parameter(BaseObject target)
        {
            UserId = (int)target.SyncId;
            CharaId = target is Character chara ? chara.DataSet.UserCharacterId : 0;
        }

        /// <summary>
        /// A damage of 120 goes out as −120, while a heal keeps its sign. Data of another kind
        /// leaves Type and Value at their defaults. For a heal that many get, Send overwrites Value
        /// afterwards with what this target receives.
        /// </summary>
        internal Parameter(ParameterEffectData data, BaseObject target) : this(target)
        {
            if (data is HealData)
                (Type, Value) = ((int)ParameterEffectType.HealData, data.Value);
            else if (data is DamageData damage)
            {
                (Type, Value) = ((int)ParameterEffectType.DamageData, -data.Value);
                (Efficacy, Flags) = ((int)data.HitEfficacy, damage.HasDamageEffect ? DamageEffectFlag : 0);
                Args = BattleSceneManager.IsRushRunning ? damage.Args : null;
            }

            (ColorType, HitEffect) = ((int)data.FontColorType, data.HitEffect);
            // 0 means that there is no attacker.
            AttackerSyncId = data.Attacker == null ? 0 : data.Attacker.SyncId;
            GimmickTypes = data.Gimmicks.Count > 0 ? [.. data.Gimmicks] : null;
            (Effect, EffectValue) = ((int)data.Effect, data.EffectValue);
            (EnchantId, EnchantValue) = (data.Enchant.Id, (int)data.Enchant.Value);
        }

        public bool IsDamageReaction => (Flags & DamageReactionFlag) != 0;

        public bool IsHasDamageEffect => (Flags & DamageEffectFlag) != 0;
    }
}
