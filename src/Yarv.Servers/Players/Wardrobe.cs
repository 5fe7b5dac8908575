using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Who of the player's characters wears which piece. What each wears counts; the pieces only tell who has them.</summary>
sealed class Wardrobe(Player player)
{
    static readonly Place[] Places =
    [
        new(false, null, equip => equip.WeaponId, (equip, id) => equip.WeaponId = id),
        new(false, ItemSubCategory.Head, equip => equip.HeadId, (equip, id) => equip.HeadId = id),
        new(false, ItemSubCategory.Body, equip => equip.BodyId, (equip, id) => equip.BodyId = id),
        new(true, null, equip => equip.AvatarWeaponId, (equip, id) => equip.AvatarWeaponId = id),
        new(true, ItemSubCategory.Head, equip => equip.AvatarHeadId, (equip, id) => equip.AvatarHeadId = id),
        new(true, ItemSubCategory.Body, equip => equip.AvatarBodyId, (equip, id) => equip.AvatarBodyId = id),
    ];

    PlayerState State => player.State;
    WorldData World => player.Game.World;

    /// <summary>Puts on what the wish names in the places for looks, or in the real ones; 0 takes a piece off.</summary>
    /// <returns>All characters that wear something else than before.</returns>
    public List<OwnedCharacter> Dress(OwnedCharacter character, UserCharaEquip wish, bool isAvatar)
    {
        HashSet<OwnedCharacter> changed = [];
        foreach (var place in Places.Where(place => place.IsAvatar == isAvatar))
        {
            var id = place.Get(wish);
            if (id == place.Get(character.Equip))
                continue;
            if (id != 0 && !IsInvisible(Check(character, place, id)))
                changed.UnionWith(TakeOff(id));
            place.Set(character.Equip, id);
            changed.Add(character);
        }

        DropUnfit(character);
        TellPieces();
        return [.. changed];
    }

    /// <summary>The character has such a piece on, be it only for its looks.</summary>
    public bool Wears(long characterId, int equipmentId) => State.Characters.Find(owned => owned.Id == characterId) is { } character
        && Places.Any(place => State.Equipments.Exists(piece => piece.EquipmentId == equipmentId && piece.Id == place.Get(character.Equip)));

    /// <summary>Takes a piece off its wearer, because it is used up or becomes something else.</summary>
    /// <returns>Who had it.</returns>
    public List<OwnedCharacter> Free(long pieceId)
    {
        var wearers = TakeOff(pieceId);
        foreach (var wearer in wearers)
            DropUnfit(wearer);
        TellPieces();
        return wearers;
    }

    /// <summary>Takes off what a character's job can't use, and what is to be seen of a weapon of another type than it holds.</summary>
    public void DropUnfit(OwnedCharacter character)
    {
        if (WeaponTypeOf(character.Equip.WeaponId) is > 0 and var held && !player.Characters.UsableWeapons(character).Contains(held))
            character.Equip.WeaponId = 0;
        if (WeaponTypeOf(character.Equip.AvatarWeaponId) != WeaponTypeOf(character.Equip.WeaponId))
            character.Equip.AvatarWeaponId = 0;
    }

    /// <summary>Has every piece name its wearer. Those that make a place look empty serve everybody and name nobody.</summary>
    public void TellPieces()
    {
        foreach (var piece in State.Equipments)
            piece.EquipedCharaId = IsInvisible(piece)
                ? 0
                : State.Characters.Find(owned => Places.Any(place => place.Get(owned.Equip) == piece.Id))?.Id ?? 0;
    }

    /// <summary>Who wears something that was made for an event, with what it gives.</summary>
    public List<UserCharacterActiveBonusGroup> FindBonuses(int eventId) =>
    [
        .. State.Characters.Select(owned => new UserCharacterActiveBonusGroup
        {
            UserCharaId = owned.Id,
            ActiveBonusGroupIds =
            [
                .. Places.Where(static place => !place.IsAvatar).Select(place => Find(place.Get(owned.Equip))).OfType<UserEquipment>()
                    .Select(piece => World.Equipments[piece.EquipmentId]).Where(piece => piece.EventId == eventId)
                    .SelectMany(piece => World.EventBonuses[piece.EquipmentBonusGroupId]).Select(static bonus => bonus.Id),
            ],
        }).Where(static found => found.ActiveBonusGroupIds.Count > 0),
    ];

    /// <summary>0 for bare hands.</summary>
    public int WeaponTypeOf(long pieceId) => Find(pieceId) is { } piece ? World.Equipments[piece.EquipmentId].WeaponType : 0;

    static bool IsInvisible(UserEquipment piece) => Enum.IsDefined((InvisibleFashion)piece.EquipmentId);

    UserEquipment? Find(long pieceId) => pieceId == 0 ? null : State.Equipments.Find(piece => piece.Id == pieceId);

    List<OwnedCharacter> TakeOff(long pieceId)
    {
        List<OwnedCharacter> wearers = [];
        foreach (var owned in State.Characters)
            foreach (var place in Places.Where(place => place.Get(owned.Equip) == pieceId))
            {
                place.Set(owned.Equip, 0);
                wearers.Add(owned);
            }

        return wearers;
    }

    UserEquipment Check(OwnedCharacter character, Place place, long pieceId)
    {
        var piece = Find(pieceId) ?? throw new Refusal(StatusCode.ErrEquipmentNotExist, "その装備は、もう持っていません。");
        var master = World.Equipments[piece.EquipmentId];
        if (piece.IsFashion != place.IsAvatar || (master.WeaponType > 0 ? null : (ItemSubCategory?)master.Type) != place.Kind)
            throw new Refusal(StatusCode.ErrEquipmentNotExist, "その装備は、そこには着けられません。");
        if (master.WeaponType > 0 && !player.Characters.UsableWeapons(character).Contains(master.WeaponType))
            throw new Refusal(StatusCode.ErrEquipmentNotExist, "いまのジョブでは使えない武器です。");
        if (master.GenderLimit != 0 && master.GenderLimit != player.Characters.GenderOf(character))
            throw new Refusal(StatusCode.ErrEquipmentNotExist, "このキャラクターには合わない服です。");
        return piece;
    }

    /// <param name="Kind">Null for weapons.</param>
    sealed record Place(bool IsAvatar, ItemSubCategory? Kind, Func<UserCharaEquip, long> Get, Action<UserCharaEquip, long> Set);
}
