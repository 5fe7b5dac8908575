/*
 * Answers the calls about a player's characters: listing them, dressing them, changing jobs,
 * breaking limits and showing abilities. The handlers find a character by its id through
 * player.Characters, let that or player.Wardrobe make the change, and then turn the result into
 * records for the client. Records are made after the change, since they have to show its outcome.
 */
using System.Collections.Generic;
using System.Linq;
using Sunderbow.MsgPack;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What characters wear, can do and are.</summary>
static class CharacterCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((CharaListApi _, Player player) =>
        {
            // Notes how many characters there were when the list was last asked for.
            player.State.ListedCharacters = player.State.Characters.Count;
            return new CharaListApiResponse { UserCharacters = player.Characters.WithStrangers() };
        });
        calls.Add((CharaGetApi call, Player player) => new CharaGetApiResponse
        {
            UserCharacter = player.Characters.ToRecord(player.Characters[call.Param.UserCharaId]),
            UserEquipments = player.State.Equipments,
            UserEquipedBaseCharas = [.. player.State.Characters.Select(owned => new UserEquipedBaseChara
            {
                UserCharaId = (int)owned.Id, BaseCharaId = player.Game.World.PlayerCharacters[owned.PlayerCharaId].BaseCharaId,
            })],
            UserCharacterAbilities = player.Characters.UsableAbilities(player.Characters[call.Param.UserCharaId]),
        });
        calls.Add((CharaEquipApi call, Player player) => new CharaEquipApiResponse { UserCharacters = Equip(player, call.Param) });
        calls.Add((CharaChangeJobApi call, Player player) => new CharaChangeJobApiResponse { UserCharacters = [ChangeJob(player, call.Param)] });
        calls.Add((CharaChangeLimitBreakApi call, Player player) =>
        {
            var character = player.Characters[call.Param.UserCharaId];
            // Has to run before ToRecord below, so that the record shows the new level. The item
            // it returns is the one material entry in the answer.
            var used = player.Characters.BreakLimit(character, call.Param.PlayerCharacterJobId, call.Param.AfterLimitBreakLevel);
            return new CharaChangeLimitBreakApiResponse { UserCharacters = [player.Characters.ToRecord(character)], UserMaterialItems = [used] };
        });
        // Ids that come twice are answered once. The list is built up front because ListAbilities
        // goes through it twice.
        calls.Add((AbilityListApi call, Player player) => ListAbilities(player, [.. (call.Param.UserCharaIds ?? []).Distinct()]));
        calls.Add((AbilityUpdatePrevLevelListApi call, Player player) =>
        {
            var (abilities, rows) = (player.Characters[call.Param.UserCharaId].Abilities, player.Game.World.Abilities);
            // Sets the previous level to the present one, only for abilities of the types asked
            // for. Those without a row in the world data are passed over, and a missing list of
            // types changes nothing. The answer holds all abilities of the character, changed or
            // not.
            foreach (var ability in abilities)
                if (rows.TryGetValue(ability.AbilityId, out var row) && (call.Param.AbilityTypes ?? []).Contains(row.Type))
                    ability.PrevLevel = ability.AbilityLevel;
            return new AbilityUpdatePrevLevelListApiResponse { Success = true, UserCharacterAbilities = abilities };
        });
    }

    /// <summary>The character itself first, then all that have lost a piece to it.</summary>
    static List<UserCharacter> Equip(Player player, CharaEquipApiParam wish)
    {
        var character = player.Characters[wish.UserCharaId];
        // Without a list of equipment, an empty one is handed to Dress. It returns the characters
        // that changed, which Equip needs for its answer.
        var changed = player.Wardrobe.Dress(character, wish.UserCharaEquips ?? new UserCharaEquip(), wish.IsAvatar);
        // Null leaves the super skills as they are, whereas an empty list is still handed on.
        if (wish.UserSuperSkills is { } skills)
            player.Characters.EquipSuperSkills(character, skills);
        // The dressed character is put in front, and Distinct then drops it from its later place
        // if Dress named it too.
        return [.. changed.Prepend(character).Distinct().Select(player.Characters.ToRecord)];
    }

    static UserCharacter ChangeJob(Player player, CharaChangeJobApiParam wish)
    {
        var character = player.Characters[wish.UserCharaId];
        // Packing and reading back gives a separate copy. The change of job below then happens to
        // the copy, and the player's own character stays as it was.
        if (!wish.ExeFlg)
            character = OwnedCharacter.Create(new TqMsgPackReader(character.Pack()));       // only to look at
        player.Characters.ChangeJob(character, wish.PlayerCharacterJobId);
        // A mere preview changes nothing the player owns, so the pieces are told only after a real
        // change.
        if (wish.ExeFlg)
            player.Wardrobe.TellPieces();
        return player.Characters.ToRecord(character);
    }

    static AbilityListApiResponse ListAbilities(Player player, List<long> characterIds) => new()
    {
        UserCharacterAbilityArray = [.. characterIds.Select(id => player.Characters.ShowAbilities(player.Characters[id]))],
        AbilityGainExpTypeCondDescs = [],
        UserCharacters = [.. characterIds.Select(id => player.Characters.ToRecord(player.Characters[id]))],
    };
}
