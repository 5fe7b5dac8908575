/*
 * Tells other players of skills and bullets, and takes in theirs. SendSkill and SendBullet each
 * fill a Parameter and leave it to the private Send, which gives the same message to the main room
 * and, if that can send, the sub room. Without a main room that can send, nothing goes out at all.
 * OnReceive hands an attack to the network controller of the attacker's main character.
 */
using System.Numerics;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>A player's character uses a skill or shoots.</summary>
public static class AttackPc
{
    /// <summary>
    /// The numbers travel as AttackType, so a changed one would be misread by other clients.
    /// </summary>
    public enum AttackTypes
    {
        Normal = 0,
        Skill = 1,
        Item = 2,
        Bullet = 3,
    }

    /// <summary>Tells a skill from the one before, whichever characters and states they came from: others hear each in two rooms.</summary>
    static int skillCount;

    public static void SendSkill(Character chara, MasterSkill skill, Vector2 pos)
    {
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom) || chara == null)
            return;

        // The sign is turned: a modified cost of 30 goes out as −30.
        var useSp = -chara.EnchantController.ModifyUseSp(skill);
        chara.EnchantController.GetSkillEffectValues(out var effectValues);
        // CastTime is the moment the cast ends, CastTimeBase its length. A skill with an SP cost
        // in the master data goes reliably, while one without may get lost.
        Send(new Parameter
        {
            UserId = (int)chara.SyncId,
            AttackType = (int)AttackTypes.Skill,
            Pos = pos.ToList(),
            AttackId = skill.Id,
            CastTimeBase = skill.CastTime,
            CastTime = TimeManager.I.GetNowTimeMilliSec() + skill.CastTime,
            AttackCount = ++skillCount,
            UseSp = useSp,
            EffectValues = chara.CharacterType == CharacterControlType.User ? effectValues : null,
        }, isReliable: skill.Sp > 0);
    }

    public static void SendBullet(BulletBase bullet)
    {
        if (!MmoManager.IsSendable(MmoManager.I.MainRoom) || bullet == null)
            return;
        var rotation = bullet.SyncRotate;
        // UserId is the shooter's id cast to int, by which OnReceive looks up the user.
        Send(new Parameter
        {
            UserId = (int)bullet.GetShooterSyncID(),
            SyncId = bullet.GetShooterSyncID(),
            AttackType = (int)AttackTypes.Bullet,
            Pos = bullet.Transform.Position.AsVector2().ToList(),
            Rotate = [rotation.X, rotation.Y, rotation.Z, rotation.W],
            AttackId = bullet.Model.Id,
            TargetSyncId = bullet.GetTargetSyncID(),
            Speed = bullet.SyncSpeed,
            LifeTime = bullet.SyncLifeTime,
            HitId = bullet.GetHitId(),
        }, isReliable: false);
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var attack = reader.ReadModel<Parameter>();
        if (UserManager.I.FindNetWorkUser(attack.UserId, out var other) && other.MainChara.Controller is NetworkController controller)
            controller.SetUp(attack);
    }

    static void Send(Parameter attack, bool isReliable)
    {
        var api = new AttackPcApi { Param = attack };
        MmoManager.I.MainRoom.Send(api, isReliable);
        if (MmoManager.IsSendable(MmoManager.I.SubRoom))
            MmoManager.I.SubRoom.Send(api, isReliable);
    }

    public sealed class Parameter : AttackPcApiParam
    {
        public Vector2 Position => Pos.ToVector();

        /// <summary>
        /// Null, or a list that hasn't exactly four numbers, gives the identity, which is no turn.
        /// </summary>
        public Quaternion Rotation => Rotate is [var x, var y, var z, var w] ? new Quaternion(x, y, z, w) : Quaternion.Identity;
    }
}
