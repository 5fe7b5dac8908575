/*
 * Reports changes of enemies' hit points to the room, and hands those received to the enemy's AI
 * controller. One change at a time waits in a static slot. A further hit that matches it is merged
 * into it, while any other hit sends it off and takes the slot. The SendInTime routine empties the
 * slot when its time is up, and StatusNpc.Send empties it earlier through Flush.
 */
using System.Collections;
using Engine;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>An enemy has lost or won hit points. Quick hits of one attack travel together.</summary>
public static class HpNpc
{
    /// <summary>Seconds in which further hits may join.</summary>
    const double WaitTime = 0.3;

    static Parameter? waiting;
    static Routine? sending;
    static double sendTime;

    /// <summary>
    /// Static state would outlive a reload, so the waiting change and its routine are dropped.
    /// sendTime needs no reset, as it is set anew with each waiting change.
    /// </summary>
    static HpNpc() => World.OnReload(static () => (waiting, sending) = (null, null));

    public static void Send(ParameterEffectData data, BaseObject target) => SendCommon(target, new Parameter(data, target));

    /// <param name="value">Negative for a loss.</param>
    public static void Send(int value, BaseObject target) => SendCommon(target, new Parameter(target, value));

    /// <summary>Others don't know yet how the enemy is.</summary>
    public static bool IsWaitingTarget(long syncId) => waiting?.SyncId == syncId;

    /// <summary>Sends now what waits for that enemy, so that no status comes before it.</summary>
    internal static void Flush(long syncId)
    {
        if (IsWaitingTarget(syncId))
            SendWaiting();
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var change = reader.ReadModel<Parameter>();
        if (CharacterManager.I.FindCharacterFromSyncID(change.SyncId, TeamID.Enemy, out var enemy)
            && enemy.Controller is BattleAIController mind)
            mind.SetUp(change);
    }

    /// <summary>A deadly hit doesn't wait.</summary>
    static void SendCommon(BaseObject target, Parameter change)
    {
        if (!target.IsSync)
            return;
        // A new change holds exactly one signed value. With 50 hit points, -50 gives 0 and goes
        // out at once, while -30 leaves 20 and may wait.
        if (target.Hp + change.Values[0] <= 0)
        {
            // Earlier hits on this enemy go first, to keep their order. A change that waits for
            // another enemy stays in the slot.
            Flush(change.SyncId);
            SendConfirm(change);
            return;
        }

        // Merging leaves sendTime as the first hit set it, so a long series of hits can't put off
        // the sending.
        if (waiting?.TryAdd(change) == true)
            return;
        SendWaiting();
        (waiting, sendTime) = (change, Clock.Time + WaitTime);
        // A routine that still runs is kept, since it reads waiting and sendTime afresh in each
        // frame and so serves the new change too.
        if (sending is not { Waiting: true })
            sending = MmoManager.I.Run(SendInTime());
    }

    static IEnumerator SendInTime()
    {
        while (waiting is not null)
        {
            if (Clock.Time >= sendTime)
                SendWaiting();
            else
                yield return null;
        }
    }

    static void SendWaiting()
    {
        if (waiting is { } change)
            SendConfirm(change);
        // The slot is emptied even if no room could take the change; it isn't tried again.
        waiting = null;
    }

    static void SendConfirm(Parameter change)
    {
        if (MmoManager.IsSendable(MmoManager.I.MainRoom))
            MmoManager.I.MainRoom.SendUnreliable(new UpdateNpcHpApi { Param = change });
    }

    /// <summary>One value for each hit, with what its element has added.</summary>
    public sealed class Parameter : UpdateNpcHpApiParam
    {
        public Parameter()
        {
        }

        internal Parameter(BaseObject target, int value, int elementValue = 0) =>
            (SyncId, Values, ElementValues) = (target.SyncId, [value], [elementValue]);

        internal Parameter(ParameterEffectData data, BaseObject target)
            : this(target, data is HealData heal ? heal.CalcHealValue(target) : data.Value)
        {
            // The first constructor has stored the plain value; damage replaces it with a negative
            // one. Damage of 120 with 30 from the element gives Values [-120] and ElementValues
            // [30].
            if (data is DamageData damage)
            {
                (Values, ElementValues) = ([-damage.Value], [damage.ElementDamageValue]);
                Element = damage.ElementDamageValue > 0 ? (int)damage.Element : 0;
                (BreakValue, HitbackValue, StaggValue) = (damage.BreakValue, damage.HitBack, damage.Stagger);
                Args = BattleSceneManager.IsRushRunning ? [damage.Args] : null;
            }

            AttackerSyncId = data.Attacker == null ? 0 : data.Attacker.SyncId;
            (SkillId, Effect, EffectValue) = (data.SkillId, (int)data.Effect, data.EffectValue);
            (EnchantId, EnchantValue) = (data.Enchant.Id, (int)data.Enchant.Value);
        }

        /// <summary>Takes over another hit of the same attack.</summary>
        public bool TryAdd(Parameter other)
        {
            // Everything that is sent only once per message must match, or a hit would be credited
            // to the wrong attacker, skill, effect or enchant. Element isn't compared: the last
            // one that isn't 0 wins.
            if ((SyncId, AttackerSyncId, SkillId, Effect, EnchantId)
                != (other.SyncId, other.AttackerSyncId, other.SkillId, other.Effect, other.EnchantId))
                return false;

            // Hits stay separate here, so -10 and -15 become [-10, -15], whereas the break,
            // hitback and stagger values below are summed.
            Values.AddRange(other.Values);
            ElementValues.AddRange(other.ElementValues);
            Args?.AddRange(other.Args ?? []);
            if (other.Element != 0)
                Element = other.Element;
            BreakValue += other.BreakValue;
            HitbackValue += other.HitbackValue;
            StaggValue += other.StaggValue;
            EffectValue += other.EffectValue;
            EnchantValue += other.EnchantValue;
            return true;
        }
    }
}
