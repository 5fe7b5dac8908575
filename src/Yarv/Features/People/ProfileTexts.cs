using System;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What profiles say, also about what isn't there.</summary>
static class ProfileTexts
{
    /// <summary>From so many days on, nobody counts them.</summary>
    const int LastLoginLimit = 100;

    static string None => MessageManager.I.Get(MessageKey.NONE);

    public static string NameOf(UserEquipment? piece) =>
        piece is not null && MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId) is { } row ? row.Name : None;

    /// <summary>The super skill that goes with the weapon in the hand.</summary>
    public static string NameOfSuperSkill(UserCharacter character) =>
        character.EquippedSuperSkills?.Find(skill => CharacterUtils.IsValidSuperSkill(skill, character.Weapon)) is { } equipped
        && MasterDataManager.I.MasterDataSkills.Get(equipped.SuperSkillId) is { } row ? row.Name : None;

    public static string TitleOf(int titleId) =>
        MasterDataManager.I.MasterHonoraryTitleList.Get(titleId)?.Name ?? MessageManager.I.Get(MessageKey.DEFAULT_HONORARYTITLE);

    public static string DescribeLogin(TimeSpan ago) => ago switch
    {
        { Days: >= LastLoginLimit } => $"{LastLoginLimit}日以上前",
        { Days: >= 1 } => $"{ago.Days}日前",
        { Hours: >= 1 } => $"{ago.Hours}時間前",
        { Minutes: >= 1 } => $"{ago.Minutes}分前",
        _ => "1分以内",
    };

    /// <summary>As much of a character as a list of players tells.</summary>
    public static UserCharacter ToCharacter(this UserFollow user) => new()
    {
        BaseCharaId = user.BaseCharaId,
        IsActivate = 1,
        Weapon = user.EquipmentId == 0 ? null : new UserEquipment { EquipmentId = user.EquipmentId },
        Jobs = user.PlayerCharacterJobId == 0 ? [] : [new UserCharacterJob { PlayerCharacterJobId = user.PlayerCharacterJobId, IsEnabled = 1 }],
    };

    /// <summary>What others know of a player, to be changed by whoever shows it.</summary>
    public static User ToStranger(this User user) => new()
    {
        Id = user.Id, Name = user.Name, AppealComment = user.AppealComment, HonoraryTitleId = user.HonoraryTitleId, LastLogin = user.LastLogin,
    };

    public static User ToUser(this UserFollow user) => new()
    {
        Id = user.UserId, Name = user.Name, AppealComment = user.AppealComment, HonoraryTitleId = user.HonoraryTitleId, LastLogin = user.LastLogin,
    };
}
