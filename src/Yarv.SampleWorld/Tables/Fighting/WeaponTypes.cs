/*
 * Lists the weapon types and makes a row of each, with attack type 2 for bow and rod and 1 for the
 * rest.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The six types of weapons.</summary>
static class WeaponTypes
{
    /// <summary>
    /// Weaknesses.Shares gives its percentages in this order.
    /// </summary>
    public static readonly IReadOnlyList<WeaponType> All =
        [WeaponType.Sword, WeaponType.Glove, WeaponType.LargeSword, WeaponType.Spear, WeaponType.Bow, WeaponType.Rod];

    public static IEnumerable<MasterWeaponType> Rows => All.Select(type => new MasterWeaponType
    {
        Id = (int)type,
        AttackType = type is WeaponType.Bow or WeaponType.Rod ? 2 : 1,
        CriticalRate = 500,
    });
}
