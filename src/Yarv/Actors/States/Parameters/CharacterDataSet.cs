/*
 * Gathers the records behind one character and flattens them into the ids used for its looks.
 * Either Setup stores the records first and then calls SummarizeCommonParams, which takes the base
 * record's values and lays the job's over them. The static getters answer similar questions
 * straight from a UserCharacter, without a set. Equipment is looked up in what the character
 * wears, then in the defaults of its job and base record.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The records that say what a character is, and the looks that follow from them. Looks don't follow later changes.</summary>
public sealed class CharacterDataSet
{
    public MasterBaseCharacter? MasterBaseCharacter { get; set; }

    /// <summary>Only for characters that players can own.</summary>
    public MasterPlayerCharacter? MasterPlayerCharacter { get; set; }

    /// <summary>
    /// Only Setup and Copy change it; null for a character without a job.
    /// </summary>
    public MasterPlayerCharacterJob? MasterPlayerCharacterJob { get; private set; }

    /// <summary>None for enemies, NPCs and other characters that nobody owns.</summary>
    public UserCharacter? UserCharacter { get; set; }

    /// <summary>The model.</summary>
    public int TemplateId { get; set; }

    public int TextureId { get; set; }

    /// <summary>The set of common animations.</summary>
    public int MotionType { get; set; }

    public HairPhysics HairPhysics { get; set; }

    public int WaitMotionId { get; set; }

    public int DefaultWeaponId { get; set; }

    public int DefaultHeadId { get; set; }

    public int DefaultBodyId { get; set; }

    /// <summary>
    /// 0 for characters that nobody owns, as with the ids below.
    /// </summary>
    public long UserCharacterId => UserCharacter?.Id ?? 0;

    public int PlayerCharaId => UserCharacter?.PlayerCharaId ?? 0;

    /// <summary>0 for characters that nobody owns.</summary>
    public int BaseCharacterId => UserCharacter?.BaseCharaId ?? 0;

    /// <summary>
    /// Null, not an empty list, when nobody owns the character.
    /// </summary>
    public List<int>? SkillIds => UserCharacter?.SkillIds;

    /// <summary>
    /// Only the first entry counts. A missing owner, a missing list and an empty list all give 0.
    /// </summary>
    public int EquippedSuperSkillId => UserCharacter?.EquippedSuperSkills?.FirstOrDefault()?.SuperSkillId ?? 0;

    /// <summary>A piece that the character wears when it has no other; -1 for a place without any.</summary>
    public static int GetDefaultEquipmentId(UserCharacter userCharacter, EquipPositionType type)
    {
        GetMasterData(userCharacter, out var baseCharacter, out var job);
        // Jobs are asked only about head and body; a weapon gets 0 here and so falls to the base
        // record.
        var id = type switch
        {
            EquipPositionType.Head => job?.DefaultHeadId ?? 0,
            EquipPositionType.Body => job?.DefaultBodyId ?? 0,
            _ => 0,
        };
        // A job whose DefaultHeadId is 0 leaves the choice to the base record, and without that
        // record the answer is -1.
        return id > 0 ? id : baseCharacter?.GetDefaultEquipmentId(type) ?? -1;
    }

    public static int GetTextureId(UserCharacter userCharacter)
    {
        GetMasterData(userCharacter, out var baseCharacter, out var job);
        // An existing job wins even if its texture is 0, since only null passes on to the base
        // record.
        return job?.TextureId ?? baseCharacter?.TextureId ?? 0;
    }

    public static int GetTemplateId(UserCharacter userCharacter)
    {
        GetMasterData(userCharacter, out var baseCharacter, out var job);
        return job?.TemplateId ?? baseCharacter?.TemplateId ?? 0;
    }

    public static int GetIconId(UserCharacter userCharacter)
    {
        GetMasterData(userCharacter, out var baseCharacter, out var job);
        return job?.IconId ?? baseCharacter?.IconId ?? 0;
    }

    /// <summary>
    /// An icon id of 0 or less means there is none, and the texture id stands in.
    /// </summary>
    public static int GetFaceIconId(UserCharacter userCharacter) =>
        GetIconId(userCharacter) is > 0 and var id ? id : GetTextureId(userCharacter);

    /// <summary>
    /// Either result may be null. Whether a job was found is told by job itself, as the result of
    /// the try call is not passed on.
    /// </summary>
    public static void GetMasterData(UserCharacter userCharacter, out MasterBaseCharacter? baseCharacter, out MasterPlayerCharacterJob? job)
    {
        baseCharacter = MasterDataManager.I.MasterDataBaseCharas.Get(userCharacter.BaseCharaId);
        userCharacter.TryGetPlayerCharacterJob(out job);
    }

    public void Setup(UserCharacter userCharacter)
    {
        var tables = MasterDataManager.I;
        UserCharacter = userCharacter;
        MasterPlayerCharacter = tables.MasterDataPlayerCharas.Get(userCharacter.PlayerCharaId);
        // The player record's base id goes first; the user character's own id serves when there is
        // no player record. GetMasterData uses only the latter.
        MasterBaseCharacter = tables.MasterDataBaseCharas.Get(MasterPlayerCharacter?.BaseCharaId ?? userCharacter.BaseCharaId);
        userCharacter.TryGetPlayerCharacterJob(out var job);
        MasterPlayerCharacterJob = job;
        // Must come last, as it reads the base record and the job set above.
        SummarizeCommonParams();
    }

    /// <summary>A character that nobody owns.</summary>
    public void Setup(MasterBaseCharacter baseCharacter, MasterPlayerCharacterJob? playerCharacterJob)
    {
        // A set may be used again: without an owner the id properties return 0, and default
        // equipment comes from the base record alone.
        UserCharacter = null;
        MasterPlayerCharacter = null;
        MasterBaseCharacter = baseCharacter;
        MasterPlayerCharacterJob = playerCharacterJob;
        SummarizeCommonParams();
    }

    /// <summary>Lets go of the records. The job and the looks stay.</summary>
    public void Clear()
    {
        UserCharacter = null;
        MasterBaseCharacter = null;
        MasterPlayerCharacter = null;
    }

    /// <summary>
    /// Looks are taken as src holds them, not worked out again from the records, so values set from
    /// outside come along. A new property has to be added here too.
    /// </summary>
    public void Copy(CharacterDataSet src)
    {
        MasterBaseCharacter = src.MasterBaseCharacter;
        MasterPlayerCharacter = src.MasterPlayerCharacter;
        MasterPlayerCharacterJob = src.MasterPlayerCharacterJob;
        UserCharacter = src.UserCharacter;
        TemplateId = src.TemplateId;
        TextureId = src.TextureId;
        MotionType = src.MotionType;
        HairPhysics = src.HairPhysics;
        WaitMotionId = src.WaitMotionId;
        DefaultWeaponId = src.DefaultWeaponId;
        DefaultHeadId = src.DefaultHeadId;
        DefaultBodyId = src.DefaultBodyId;
    }

    /// <summary>
    /// For an owned character the job is asked before the base record; for others only the base
    /// record is.
    /// </summary>
    public int GetDefaultEquipmentId(EquipPositionType type) =>
        UserCharacter is { } owned ? GetDefaultEquipmentId(owned, type) : MasterBaseCharacter?.GetDefaultEquipmentId(type) ?? -1;

    /// <param name="isAvatar">What is worn for its looks, instead of what counts.</param>
    /// <returns>-1 for an empty place.</returns>
    public int GetEquippedEquipmentId(EquipPositionType type, bool isAvatar) => UserCharacter?.GetEquippedEquipmentId(type, isAvatar) ?? -1;

    /// <param name="isDefault">Fills an empty place with what counts, then with the default.</param>
    public MasterEquipment? GetEquippedEquipment(EquipPositionType type, bool isDefault, bool isAvatar)
    {
        var id = GetEquippedEquipmentId(type, isAvatar);
        // Say the avatar's head is -1 and the head that counts is 1200: with isDefault the result
        // is piece 1200. Were that -1 as well, the default would follow.
        if (id == -1 && isDefault && isAvatar)
            id = GetEquippedEquipmentId(type, false);
        if (id == -1 && isDefault)
            id = GetDefaultEquipmentId(type);
        // Only -1 sets off the fallbacks. An id of 0 skips them and ends here as null, like a
        // default of -1.
        return id < 1 ? null : MasterDataManager.I.MasterDataEquipments.Get(id);
    }

    void SummarizeCommonParams()
    {
        // Without a base record the looks keep their earlier values, and the job is not consulted
        // either.
        if (MasterBaseCharacter is not { } body)
            return;
        TemplateId = body.TemplateId;
        TextureId = body.TextureId;
        MotionType = body.MotionType;
        HairPhysics = body.HairPhysics;
        WaitMotionId = body.WaitMotionId;
        DefaultWeaponId = body.DefaultWeaponId;
        DefaultHeadId = body.DefaultHeadId;
        DefaultBodyId = body.DefaultBodyId;

        if (MasterPlayerCharacterJob is not { } job)
            return;
        // The job replaces the values even where its own are 0. MotionType and DefaultWeaponId are
        // not touched, so they remain those of the base record.
        TemplateId = job.TemplateId;
        TextureId = job.TextureId;
        HairPhysics = (HairPhysics)job.HairPhysics;
        WaitMotionId = job.WaitMotionId;
        DefaultHeadId = job.DefaultHeadId;
        DefaultBodyId = job.DefaultBodyId;
    }
}
