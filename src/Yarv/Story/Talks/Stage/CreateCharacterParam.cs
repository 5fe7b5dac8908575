using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Whom a talk wants on its stage, and how.</summary>
/// <param name="UserCharacter">The player's own character, in his present job; null for the one of the tables.</param>
/// <param name="EquipHead">−1 for what he wears by nature.</param>
/// <param name="EquipBody">−1 for what he wears by nature.</param>
/// <param name="Material">Null for the usual paper.</param>
public sealed record CreateCharacterParam(
    int BaseCharacterId, TargetPosition Target, bool IsLeft, UserCharacter? UserCharacter = null, int EquipHead = -1, int EquipBody = -1,
    Material? Material = null, Material? FacialMaterial = null);
