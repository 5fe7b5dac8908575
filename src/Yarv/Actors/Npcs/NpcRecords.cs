using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

static class NpcRecords
{
    /// <summary>The record of somebody whom no player owns. It wears what its body comes with.</summary>
    public static UserCharacter Describe(int baseCharaId, List<int> skillIds) => new()
    {
        BaseCharaId = baseCharaId, SkillIds = skillIds, EquippedSuperSkills = [], SuperSkills = [], Abilities = [], Jobs = [],
    };
}
