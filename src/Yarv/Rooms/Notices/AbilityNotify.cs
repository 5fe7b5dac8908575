using Sunderbow.MsgPack;
using Yarv.Proto.Game2room;

namespace Yarv.MMO.Room.API;

/// <summary>Abilities of one of the player's characters have risen, or its grade.</summary>
public static class AbilityNotify
{
    public static void OnReceive(Client sender, TqMsgPackReader reader)
    {
        var notice = reader.ReadModel<AbilityNotifyApiParam>();
        var user = UserManager.I.MyUser;
        user.Run(user.UpdateGrades());
        if (user.GetAbilityController(user.FindCharacter(notice.CharaId)) is not { } abilities)
            return;
        foreach (var level in notice.LevelUpAbilities)
            abilities.OnRecieveLevelUp(level);
    }
}
