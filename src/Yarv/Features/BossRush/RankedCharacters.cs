/*
 * Turns ranking entries into UserCharacter objects, with Make filling what both kinds of entry
 * share and the overload for party members adding id, grade, head and body.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>As much of a character as rankings tell.</summary>
static class RankedCharacters
{
    public static UserCharacter ToCharacter(this RushRankUser user) => Make(user.BaseCharaId, user.PlayerCharaJobId, user.EquipmentId);

    public static UserCharacter ToCharacter(this RushRankUserCharacter ranked)
    {
        // Make knows only the weapon, so the other pieces are added afterwards.
        var character = Make(ranked.BaseCharaId, ranked.PlayerCharaJobId, ranked.WeaponId);
        (character.PlayerCharaId, character.Grade) = (ranked.PlayerCharaId, ranked.Grade);
        (character.Head, character.Body) = (Piece(ranked.HeadId), Piece(ranked.BodyId));
        return character;
    }

    static UserCharacter Make(int baseCharaId, int jobId, int weaponId) => new()
    {
        BaseCharaId = baseCharaId,
        IsActivate = 1,
        Weapon = Piece(weaponId),
        Jobs = jobId == 0 ? [] : [new UserCharacterJob { PlayerCharacterJobId = jobId, IsEnabled = 1 }],
    };

    /// <summary>
    /// Id 0 means nothing is worn and becomes null, not a piece with id 0.
    /// </summary>
    static UserEquipment? Piece(int id) => id == 0 ? null : new UserEquipment { EquipmentId = id };
}
