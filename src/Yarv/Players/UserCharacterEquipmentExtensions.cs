using System.Collections.Generic;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a character of the player wears, and what it may carry.</summary>
public static class UserCharacterEquipmentExtensions
{
    /// <summary>The kind of job with which a pupil comes.</summary>
    internal const int BaseJob = 1;

    static MasterDataManager Masters => MasterDataManager.I;

    /// <summary>What is seen in that place. −1 for nothing.</summary>
    /// <param name="isAvatar">What is worn for its looks hides the rest.</param>
    public static int CurrentEquipmentId(this UserCharacter? character, EquipPositionType position, bool isAvatar) =>
        isAvatar && character.GetEquippedEquipmentId(position, true) is not -1 and var look ? look : character.GetEquippedEquipmentId(position, false);

    /// <summary>What is worn in exactly that place. −1 for nothing.</summary>
    /// <param name="isAvatar">The place for looks, or the real one.</param>
    public static int GetEquippedEquipmentId(this UserCharacter? character, EquipPositionType position, bool isAvatar) =>
        character?.GetEquipment(position, isAvatar)?.EquipmentId ?? -1;

    /// <summary>The piece that is worn in exactly that place.</summary>
    public static UserEquipment? GetEquipment(this UserCharacter character, EquipPositionType position, bool isAvatar) => (position, isAvatar) switch
    {
        (EquipPositionType.Head, false) => character.Head,
        (EquipPositionType.Body, false) => character.Body,
        (EquipPositionType.Weapon, false) => character.Weapon,
        (EquipPositionType.Head, true) => character.AvatarHead,
        (EquipPositionType.Body, true) => character.AvatarBody,
        (EquipPositionType.Weapon, true) => character.AvatarWeapon,
        _ => null,
    };

    public static void SetEquipment(this UserCharacter character, EquipPositionType position, bool isAvatar, UserEquipment? piece)
    {
        switch (position, isAvatar)
        {
            case (EquipPositionType.Head, false):
                character.Head = piece;
                break;
            case (EquipPositionType.Body, false):
                character.Body = piece;
                break;
            case (EquipPositionType.Weapon, false):
                character.Weapon = piece;
                break;
            case (EquipPositionType.Head, true):
                character.AvatarHead = piece;
                break;
            case (EquipPositionType.Body, true):
                character.AvatarBody = piece;
                break;
            case (EquipPositionType.Weapon, true):
                character.AvatarWeapon = piece;
                break;
        }
    }

    /// <summary>What the character wears by nature.</summary>
    public static MasterEquipment? DefaultEquipmentMaster(this UserCharacter? character, EquipPositionType position, CharacterDataSet data) =>
        character is null ? null : Masters.GetMasterDataEquipment(position switch
        {
            EquipPositionType.Head => data.DefaultHeadId,
            EquipPositionType.Body => data.DefaultBodyId,
            EquipPositionType.Weapon => data.DefaultWeaponId,
            _ => 0,
        });

    public static MasterEquipment? CurrentOrDefaultEquipmentMaster(
        this UserCharacter? character, EquipPositionType position, CharacterDataSet data, bool isAvatar) =>
        Masters.GetMasterDataEquipment(character.CurrentEquipmentId(position, isAvatar)) ?? character.DefaultEquipmentMaster(position, data);

    public static WeaponType GetEquippedWeaponType(this UserCharacter? character) =>
        (WeaponType)(Masters.GetMasterDataEquipment(character?.Weapon?.EquipmentId ?? 0)?.WeaponType ?? 0);

    /// <summary>Fills the list with what the character's job allows, or what it is born to.</summary>
    public static void GetEquippableWeaponTypes(this UserCharacter? character, List<int> weaponTypes)
    {
        weaponTypes.Clear();
        if (character is null)
            return;
        if (character.TryGetPlayerCharacterJob(out var job))
        {
            if (job.WeaponType1 > 0)
                weaponTypes.Add(job.WeaponType1);
            if (job.WeaponType2 > 0)
                weaponTypes.Add(job.WeaponType2);
        }
        else if (Masters.MasterDataPlayerCharas.Get(character.PlayerCharaId) is { } master)
            weaponTypes.Add(master.WeaponType);
    }

    /// <summary>−1 without one.</summary>
    public static int GetBaseJobId(this UserCharacter? character) =>
        character?.Jobs?.Find(static j => Masters.MasterPlayerCharacterJobs.Get(j.PlayerCharacterJobId) is { JobType: BaseJob })?.PlayerCharacterJobId ?? -1;
}
