/*
 * Wraps an ability with what it takes to unlock it: other abilities at a given level, and a grade.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class UserCharacterAbilityForDisplay
{
    [Key(1)] public UserCharacterAbility Ability { get; set; }
    [Key(2)] public List<AbilityUnlockCondition> UnlockConditions { get; set; }

    /// <summary>The grade that the character needs for it.</summary>
    [Key(3)] public int ReqGrade { get; set; }

    [Key(4)] public AbilityLockState LockState { get; set; }
    /// <summary>
    /// The job that LockState compares with the current one.
    /// </summary>
    [Key(5)] public int PlayerCharaJobId { get; set; }
}
