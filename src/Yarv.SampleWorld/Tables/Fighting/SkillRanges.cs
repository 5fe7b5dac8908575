using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Where skills look for targets. The first six are the areas in which the weapon types aim.</summary>
static class SkillRanges
{
    const int Chase = 150;

    public static IEnumerable<MasterSkillRange> Rows => WeaponTypes.All.Select(type => Area((int)type, 0, 1600, 600))
        .Concat(PupilSkills.Ranges)
        .Concat(PartnerSkills.Ranges)
        .Concat(MonsterSkills.Ranges);

    /// <summary>A rectangle before the character, in hundredths of a unit.</summary>
    public static MasterSkillRange Area(int id, int ahead, int width, int height) =>
        new() { Id = id, OffsetX = ahead, Width = width, Height = height, ChaseX = Chase, ChaseY = Chase };
}
