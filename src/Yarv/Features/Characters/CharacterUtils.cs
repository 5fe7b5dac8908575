using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What screens show of a character without having it before them.</summary>
public static class CharacterUtils
{
    /// <summary>The weapon that counts: the one in the hand, or what the character is born to.</summary>
    public static WeaponType GetWeaponTypeOrDefault(UserCharacter character) =>
        TypeOf(character.Weapon?.EquipmentId ?? CharacterDataSet.GetDefaultEquipmentId(character, EquipPositionType.Weapon));

    /// <summary>None for bare hands.</summary>
    public static WeaponType GetCurrentWeaponType(UserCharacter character) => TypeOf(character.Weapon?.EquipmentId ?? 0);

    /// <summary>The one that the weapon in the hand brings. Each type of weapon has its own.</summary>
    public static UserSuperSkill? GetCurrentWeaponEquippedSuperSkill(UserCharacter character) =>
        GetCurrentWeaponType(character) is not WeaponType.None and var type ? FindSuperSkill(character, type) : null;

    public static UserSuperSkill? FindSuperSkill(UserCharacter character, WeaponType type) =>
        character.EquippedSuperSkills?.Find(skill => skill.WeaponType == type);

    /// <summary>Whether the skill can be used with a weapon; no skill can without one.</summary>
    public static bool IsValidSuperSkill(UserSuperSkill skill, UserEquipment? weapon) =>
        weapon is not null && (skill.WeaponType == WeaponType.None || skill.WeaponType == TypeOf(weapon.EquipmentId));

    /// <summary>
    /// Puts a super skill in the place of the one that the weapon in the hand had. Those for any weapon are meant for this one from now on.
    /// </summary>
    public static void EquipSuperSkill(UserCharacter character, UserSuperSkill skill)
    {
        if (skill.WeaponType == WeaponType.None && character.Weapon is not null)
            skill = new()
            {
                Id = skill.Id, SuperSkillId = skill.SuperSkillId, AbilityId = skill.AbilityId, Level = skill.Level,
                WeaponType = GetCurrentWeaponType(character),
            };
        var equipped = character.EquippedSuperSkills ??= [];
        if (equipped.FindIndex(other => other.WeaponType == skill.WeaponType) is >= 0 and var place)
            equipped[place] = skill;
        else
            equipped.Add(skill);
    }

    /// <summary>Weapon, head, body or super skills aren't the same.</summary>
    public static bool IsNeedChangeEquipUserModel(UserCharacter a, UserCharacter b) =>
        a.Id != b.Id || CheckEquipmentDifference(a.Weapon, b.Weapon) || CheckEquipmentDifference(a.Head, b.Head)
        || CheckEquipmentDifference(a.Body, b.Body) || !SameSkills(a, b);

    /// <summary>What is worn for its looks isn't the same.</summary>
    public static bool IsNeedChangeAvatarUserModel(UserCharacter a, UserCharacter b) =>
        a.Id != b.Id || CheckEquipmentDifference(a.AvatarWeapon, b.AvatarWeapon) || CheckEquipmentDifference(a.AvatarHead, b.AvatarHead)
        || CheckEquipmentDifference(a.AvatarBody, b.AvatarBody);

    public static bool CheckEquipmentDifference(UserEquipment? a, UserEquipment? b) => (a?.Id, a?.EquipmentId) != (b?.Id, b?.EquipmentId);

    /// <summary>The characters have different jobs, or another level in it.</summary>
    public static bool IsChangedJobUserModel(UserCharacter a, UserCharacter b)
    {
        var (before, after) = (CurrentJob(a), CurrentJob(b));
        return (before?.PlayerCharacterJobId, before?.Level) != (after?.PlayerCharacterJobId, after?.Level);
    }

    /// <summary>A body that shows the one would have to change for the other.</summary>
    public static bool IsNeedChangeModel(UserCharacter a, UserCharacter b) =>
        IsNeedChangeEquipUserModel(a, b) || IsNeedChangeAvatarUserModel(a, b) || IsChangedJobUserModel(a, b);

    public static int GetFaceIconId(MasterBaseCharacter character) => character.IconId != 0 ? character.IconId : character.TextureId;

    /// <summary>Shows somebody from head to foot, as soon as the picture has come.</summary>
    public static void LoadCard(AssetHolder<Texture> holder, RawImage image, int templateId, int textureId)
    {
        image.Enabled = false;
        var names = AssetPath.Character.DeckBG;
        holder.Load(names.Of(templateId, textureId), picture =>
        {
            if (image != null)
                (image.Texture, image.Enabled) = (picture, true);
        });
    }

    static UserCharacterJob? CurrentJob(UserCharacter character) => character.Jobs?.Find(static job => job.IsEnabled > 0);

    static WeaponType TypeOf(int equipmentId) =>
        (WeaponType)(MasterDataManager.I.GetMasterDataEquipment(equipmentId)?.WeaponType ?? 0);

    static bool SameSkills(UserCharacter a, UserCharacter b) => (a.EquippedSuperSkills ?? []).Select(static skill => (skill.Id, skill.SuperSkillId))
        .SequenceEqual((b.EquippedSuperSkills ?? []).Select(static skill => (skill.Id, skill.SuperSkillId)));

    /// <summary>The sign of a character's strength. Each call loads it into an image and returns its number, for the next call.</summary>
    public static class RankIcon
    {
        const int LowestIcon = 1;

        public static int LoadAsync(AssetHolder<Sprite> holder, Image? iconImage, Character chara, int prevRankIconId)
        {
            var status = new Status(false);
            if (chara.DataSet.UserCharacter is { } model)
                Status.GetDisplayStatus(model, out status);
            return LoadAsync(holder, iconImage, status, prevRankIconId);
        }

        /// <param name="rank">As the rooms tell of others; 0 for one that isn't known yet.</param>
        public static int LoadAsync(AssetHolder<Sprite> holder, Image? iconImage, int rank, int prevRankIconId) =>
            LoadAsyncIconId(holder, iconImage, MasterDataManager.I.MasterCharacterRanks.Get(rank)?.IconId ?? LowestIcon, prevRankIconId);

        public static int LoadAsync(AssetHolder<Sprite> holder, Image? iconImage, UserCharacter character, int prevRankIconId)
        {
            Status.GetDisplayStatus(character, out var status);
            return LoadAsync(holder, iconImage, status, prevRankIconId);
        }

        public static int LoadAsync(AssetHolder<Sprite> holder, Image? iconImage, Status status, int prevRankIconId)
        {
            var icon = MasterDataManager.I.MasterCharacterRanks.FindByStrength(BattleUtility.GetAtkEvaluation(status))?.IconId ?? LowestIcon;
            return LoadAsyncIconId(holder, iconImage, icon, prevRankIconId);
        }

        public static int LoadAsyncIconId(AssetHolder<Sprite> holder, Image? iconImage, int rankIconId, int prevRankIconId)
        {
            if (iconImage == null)
                return rankIconId;
            if (rankIconId > 0 && rankIconId == prevRankIconId)
            {
                iconImage!.Enabled = true;
                return rankIconId;
            }

            iconImage!.Enabled = false;
            holder.Release();
            holder.Load(AssetPath.RankIcon.Of(rankIconId), sprite =>
            {
                if (iconImage == null)
                    return;
                iconImage!.Sprite = sprite;
                iconImage.Enabled = true;
            });
            return rankIconId;
        }
    }
}
