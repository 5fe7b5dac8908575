/*
 * Asks who another player is, takes in the answer, and tells the rooms the values of this player's
 * own character. Send puts the question to the room it is given, and OnReceive hands the answer to
 * the user manager. ConvertUserCharacter builds a character with the gear, skills and job from
 * such an answer. SendMainCharaParam needs no question and puts itself off until the main room can
 * send.
 */
using System.Numerics;
using Sunderbow.MsgPack;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.MMO.Room.API;

/// <summary>Who a player is, and what his character looks like.</summary>
public static class InfoPc
{
    /// <summary>Asks about a player.</summary>
    /// <returns>False before this player is in the field himself: then nobody answers.</returns>
    public static bool Send(Client sender, int userId) =>
        MmoManager.IsSendable(sender) && sender.SendReliable(new InfoPcApi { Param = { UserId = userId } });

    /// <summary>Tells what others may read about the character that the player has now. It waits for the room.</summary>
    public static void SendMainCharaParam(Character mainChara)
    {
        var manager = MmoManager.I;
        if (!MmoManager.IsSendable(manager.MainRoom))
        {
            // Runs the whole method again later, so the status is worked out when it is sent and
            // not now. The character stays the one given here.
            manager.Run(manager.WaitSendableAction(() => SendMainCharaParam(mainChara)));
            return;
        }

        if (mainChara == null || mainChara.DataSet.UserCharacter is not { } character)
            return;
        Status.GetDisplayStatus(character, out var status);
        // Rank is found by the attack evaluation, and is 0 if no rank fits.
        var api = new InfoPcApi
        {
            Param =
            {
                CharaId = character.Id,
                Hp = status.BaseParams.GetValue(BaseParamType.Hp),
                Sp = status.BaseParams.GetValue(BaseParamType.Sp),
                Atk = status.BaseParams.GetValue(BaseParamType.Atk),
                Def = status.BaseParams.GetValue(BaseParamType.Def),
                Rank = MasterDataManager.I.MasterCharacterRanks.FindByStrength(BattleUtility.GetAtkEvaluation(status))?.Id ?? 0,
            },
        };
        manager.MainRoom.SendUnreliable(api);
        manager.SubRoom.SendUnreliable(api);
    }

    public static void OnReceive(Client sender, TqMsgPackReader reader) => UserManager.I.AddPopNetUser(reader.ReadModel<Response>());

    /// <summary>
    /// A slot with −1 stays null, while 500 gives a piece with 500 as both Id and EquipmentId. Jobs
    /// and super skills get one entry each, and the job is marked as enabled.
    /// </summary>
    public static UserCharacter ConvertUserCharacter(InfoPcApiResponse infoPc) => new()
    {
        BaseCharaId = infoPc.BaseCharaId,
        PlayerCharaId = infoPc.PlayerCharaId,
        Weapon = Piece(infoPc.WeaponId),
        Head = Piece(infoPc.HeadId),
        Body = Piece(infoPc.BodyId),
        AvatarWeapon = Piece(infoPc.AvatarWeaponId),
        AvatarHead = Piece(infoPc.AvatarHeadId),
        AvatarBody = Piece(infoPc.AvatarBodyId),
        SkillIds = infoPc.Skills,
        Jobs = [new UserCharacterJob { PlayerCharacterJobId = infoPc.JobId, IsEnabled = 1 }],
        EquippedSuperSkills = [new UserSuperSkill { SuperSkillId = infoPc.SuperSkillId }],
    };

    /// <summary>0 is a piece, too.</summary>
    static UserEquipment? Piece(int id) => id == -1 ? null : new UserEquipment { Id = id, EquipmentId = id };

    public sealed class Response : InfoPcApiResponse
    {
        public Vector2 Position => Pos.ToVector();
    }
}
