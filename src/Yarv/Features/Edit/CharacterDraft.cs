using System;
using System.Collections.Generic;
using System.Linq;
using Sunderbow.MsgPack;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A character as the servers know it, and as the player is changing it. What has to be sent is the difference between both. The marks on the
/// player's pieces follow each change: a piece that is given back belongs to its former wearer again.
/// </summary>
public sealed class CharacterDraft
{
    static readonly (EquipPositionType Position, bool IsAvatar)[] Places =
    [
        (EquipPositionType.Weapon, false), (EquipPositionType.Head, false), (EquipPositionType.Body, false),
        (EquipPositionType.Weapon, true), (EquipPositionType.Head, true), (EquipPositionType.Body, true),
    ];

    readonly Dictionary<long, long> savedWearers;
    readonly Dictionary<int, int> baseCharacters;
    readonly Dictionary<long, UserCharacter> changed = [];

    public CharacterDraft(CharaGetApiResponse answer)
    {
        Saved = answer.UserCharacter;
        Edited = Copy(Saved);
        Pieces = answer.UserEquipments ?? [];
        Abilities = answer.UserCharacterAbilities;
        savedWearers = Pieces.ToDictionary(static piece => piece.Id, static piece => piece.EquipedCharaId);
        baseCharacters = (answer.UserEquipedBaseCharas ?? []).DistinctBy(static one => one.UserCharaId)
            .ToDictionary(static one => one.UserCharaId, static one => one.BaseCharaId);
    }

    public UserCharacter Saved { get; private set; }

    public UserCharacter Edited { get; private set; }

    /// <summary>All equipment of the player.</summary>
    public IReadOnlyList<UserEquipment> Pieces { get; }

    /// <summary>What the character can in its job. Some of it only counts with certain weapons. Null until the servers have told.</summary>
    public IReadOnlyList<UserCharacterAbility>? Abilities { get; set; }

    /// <summary>The newest records of all characters that saving has changed.</summary>
    public IReadOnlyCollection<UserCharacter> Changed => changed.Values;

    public bool IsChanged => GetRequests().Any();

    /// <summary>Makes a place look empty, and serves everybody at once.</summary>
    public static bool IsInvisible(UserEquipment piece) => Enum.IsDefined((InvisibleFashion)piece.EquipmentId);

    /// <summary>The player's own record of what the character wears in a place.</summary>
    public UserEquipment? FindWorn(EquipPositionType position, bool isAvatar) =>
        Edited.GetEquipment(position, isAvatar) is { } worn ? Pieces.FirstOrDefault(piece => piece.Id == worn.Id) : null;

    /// <summary>Puts a piece on, or takes off what is worn there. What is seen of a weapon goes along with the last weapon of its type.</summary>
    public void Wear(EquipPositionType position, bool isAvatar, UserEquipment? piece)
    {
        Put(Edited, position, isAvatar, piece);
        MarkWearers();
    }

    /// <summary>The character as it would be with another piece.</summary>
    public UserCharacter TryOn(EquipPositionType position, bool isAvatar, UserEquipment? piece)
    {
        var trial = Copy(Edited);
        Put(trial, position, isAvatar, piece);
        return trial;
    }

    /// <summary>Equips a super skill for the weapon in the hand, or takes that one off.</summary>
    public void Equip(UserSuperSkill? skill) => Equip(Edited, skill);

    public UserCharacter TryOn(UserSuperSkill? skill)
    {
        var trial = Copy(Edited);
        Equip(trial, skill);
        return trial;
    }

    /// <summary>What the servers have to be told, one call after the other: an answer can make the next call needless.</summary>
    public IEnumerable<CharaEquipApiParam> GetRequests()
    {
        if (CharacterUtils.IsNeedChangeEquipUserModel(Saved, Edited))
            yield return CreateRequest(false);
        if (CharacterUtils.IsNeedChangeAvatarUserModel(Saved, Edited))
            yield return CreateRequest(true);
    }

    /// <summary>Takes an answer. Unsaved changes stay.</summary>
    public void Accept(IEnumerable<UserCharacter> records)
    {
        foreach (var record in records)
        {
            changed[record.Id] = record;
            foreach (var piece in Pieces)
                if (Wears(record, piece))
                    savedWearers[piece.Id] = record.Id;
                else if (savedWearers[piece.Id] == record.Id)
                    savedWearers[piece.Id] = 0;
            if (record.Id == Edited.Id)
                Saved = record;
        }

        if (!IsChanged)
            Discard();      // the answer also has the values that follow from what is worn
        else
            MarkWearers();
    }

    /// <summary>Forgets what isn't saved.</summary>
    public void Discard()
    {
        Edited = Copy(Saved);
        MarkWearers();
    }

    /// <summary>0 for a piece that nobody wears.</summary>
    public int GetWearerBaseCharaId(UserEquipment piece) =>
        piece.EquipedCharaId == Edited.Id ? Edited.BaseCharaId : baseCharacters.GetValueOrDefault((int)piece.EquipedCharaId);

    static bool Wears(UserCharacter character, UserEquipment piece) =>
        !IsInvisible(piece) && Places.Any(place => character.GetEquipment(place.Position, place.IsAvatar)?.Id == piece.Id);

    static void Put(UserCharacter character, EquipPositionType position, bool isAvatar, UserEquipment? piece)
    {
        character.SetEquipment(position, isAvatar, piece);
        if (character.AvatarWeapon is { } look
            && MasterDataManager.I.GetMasterDataEquipment(look.EquipmentId)?.WeaponType != (int)CharacterUtils.GetCurrentWeaponType(character))
            character.AvatarWeapon = null;
    }

    static void Equip(UserCharacter character, UserSuperSkill? skill)
    {
        if (skill is not null)
            CharacterUtils.EquipSuperSkill(character, skill);
        else if (CharacterUtils.GetCurrentWeaponEquippedSuperSkill(character) is { } equipped)
            character.EquippedSuperSkills.Remove(equipped);
    }

    static UserCharacter Copy(UserCharacter character) => UserCharacter.Create(new TqMsgPackReader(character.Pack()));

    CharaEquipApiParam CreateRequest(bool isAvatar)
    {
        var wish = new UserCharaEquip();
        if (isAvatar)
            (wish.AvatarWeaponId, wish.AvatarHeadId, wish.AvatarBodyId) =
                (Edited.AvatarWeapon?.Id ?? 0, Edited.AvatarHead?.Id ?? 0, Edited.AvatarBody?.Id ?? 0);
        else
            (wish.WeaponId, wish.HeadId, wish.BodyId) = (Edited.Weapon?.Id ?? 0, Edited.Head?.Id ?? 0, Edited.Body?.Id ?? 0);
        return new CharaEquipApiParam
        {
            UserCharaId = Edited.Id, UserCharaEquips = wish, UserSuperSkills = Edited.EquippedSuperSkills, IsAvatar = isAvatar,
        };
    }

    void MarkWearers()
    {
        foreach (var piece in Pieces)
            piece.EquipedCharaId = Wears(Edited, piece) ? Edited.Id : savedWearers[piece.Id] is var former && former != Edited.Id ? former : 0;
    }
}
