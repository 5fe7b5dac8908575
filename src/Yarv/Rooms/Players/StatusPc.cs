using System;
using System.Collections.Generic;
using System.Numerics;
using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>How a player's character is: where it stands, what it does, how it feels.</summary>
public static class StatusPc
{
    /// <summary>They come several times a second from each player around, so the next ones are read into those that are done with.</summary>
    static readonly Stack<Parameter> Done = new();

    /// <summary>Where the player stood on the ground at the last report; null after a journey.</summary>
    static Vector2? prevSendPos;

    /// <summary>Also to the neighbouring room, if the player is in it.</summary>
    public static void Send(Client sender, Parameter req, bool isReliable = false)
    {
        if (req.CharaId <= 0 || !MmoManager.IsSendable(sender))
            return;
        var api = new StatusPcApi { Param = req };
        sender.Send(api, isReliable);
        if (sender.IsMain && MmoManager.IsSendable(MmoManager.I.SubRoom))
            MmoManager.I.SubRoom.SendUnreliable(api);
    }

    /// <summary>The player was moved: the way there doesn't count as walked.</summary>
    public static void ClearSendPos() => prevSendPos = null;

    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var status = reader.ReadModel(Done.TryPop(out var former) ? former : new Parameter());
        if (UserManager.I.FindUser(status.UserId) is not NetworkUser other)
        {
            AskAbout(sender, status);
            GiveBack(status);
            return;
        }

        if (sender.IsMain)
            other.IsReceiveMainRoom = true;
        else
            other.IsReceiveSubRoom = true;
        if (sender.IsMain || !other.IsReceiveMainRoom)
            other.EnqueueReceiveModels(sender, status);
        else
            GiveBack(status);       // both rooms tell the same
    }

    /// <summary>Nobody needs this status any more. Whoever isn't sure just forgets it.</summary>
    public static void GiveBack(Parameter status) => Done.Push(status);

    /// <summary>Who isn't known yet may come, if there is room for another one.</summary>
    static void AskAbout(Client sender, Parameter status)
    {
        var users = UserManager.I;
        if (users.IsCreatedUser(status.UserId))
            return;
        var isFull = users.Users.Count + users.GetReservationUsersCount() >= users.CurrentLimitUserNum;
        if (isFull && !users.CheckReservationUsers(status.UserId))
            return;
        if (InfoPc.Send(sender, status.UserId))
            users.AddReservationUsers(status.UserId, status.CharaId);
    }

    public sealed class Parameter : StatusPcApiParam
    {
        [Flags]
        public enum Flag
        {
            DirLeft = 1,
            Grounded = 2,
            Throw = 4,
            Crouch = 8,
            StandingSlope = 16,
            StandingThrow = 32,
        }

        public Vector2 Position => Pos.ToVector();

        public new Vector2 Velocity => base.Velocity.ToVector();

        public bool IsDirLeft => Has(Flag.DirLeft);

        public bool IsGrounded => Has(Flag.Grounded);

        /// <summary>Falls through a platform.</summary>
        public bool IsThrow => Has(Flag.Throw);

        public bool IsCrouch => Has(Flag.Crouch);

        public bool IsStandingSlope => Has(Flag.StandingSlope);

        /// <summary>Stands on a platform that it can fall through.</summary>
        public bool IsStandingThrow => Has(Flag.StandingThrow);

        /// <summary>Describes the player's own character.</summary>
        public void SetUp(Human chara)
        {
            if (chara.Controller is not UserController controller)
                return;

            UserId = controller.UserID;
            (Level, State, CharaId) = (chara.Level, (int)chara.CurrentStateType, chara.DataSet.UserCharacterId);
            (Hp, MaxHp, Sp, MaxSp) = (chara.Hp, chara.MaxHp, chara.Sp, chara.MaxSp);

            var position = chara.GetPosition2D();
            Pos = position.ToList();
            MovingDistance = TakeDistance(position, chara.IsGround);
            base.Velocity = (chara.CurrentStateType == CharacterStateType.Jump
                ? chara.MoveController.Velocity with { Y = chara.MoveController.MaxJumpVelocity }
                : chara.MoveController.Velocity).ToList();

            var chip = chara.StageHitCheck.CenterMapChip;
            Flags = (int)((chara.IsLeft ? Flag.DirLeft : 0)
                | (chara.StateParam.IsGround ? Flag.Grounded : 0)
                | (chara.IsThrough ? Flag.Throw : 0)
                | (chara.StateParam.Trigger.Crouch ? Flag.Crouch : 0)
                | (chip is { IsSlope: true } ? Flag.StandingSlope : 0)
                | (chip is { IsPassGround: true } ? Flag.StandingThrow : 0));

            (SkillId, UseItemId) = (chara.StateParam.SkillId, chara.UseItemSkillId);
            (AttackCount, TargetId) = (chara.NormalAttackComboCount, chara.TargetController.TargetObjectSyncID);
            Enchants = chara.EnchantController.GetAllEnchants();
            View = UserManager.I.MyUser.GetOuterViewRect().ToList();
            OnlineStatus = UserManager.I.MyUser.OnlineStatus;
        }

        /// <summary>In the air nothing counts until the player lands.</summary>
        static float TakeDistance(Vector2 position, bool isGround)
        {
            if (!isGround)
                return 0;
            var way = Vector2.Abs(position - (prevSendPos ?? position));
            prevSendPos = position;
            return way.X + way.Y;
        }

        bool Has(Flag flag) => ((Flag)Flags & flag) != 0;
    }
}
