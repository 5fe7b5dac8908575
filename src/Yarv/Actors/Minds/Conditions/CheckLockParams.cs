/*
 * Looks through LockTypes for the first lock that is on; IsNot turns the answer round.
 */
using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>Something keeps the character from one of these.</summary>
public sealed class CheckLockParams : CharacterCondition
{
    [Stored] public List<LockType> LockTypes = [];

    /// <summary>Nothing does.</summary>
    [Stored] public bool IsNot;

    protected override bool Validate(Character chara)
    {
        var locks = chara.StateParam.Locks;
        // Move has a lock of its own; every other type asks for the skill lock.
        foreach (var type in LockTypes)
            if (type == LockType.Move ? locks.ForbiddenMove != 0 : locks.ForbiddenSkill)
                return !IsNot;
        // With nothing locked, or an empty list, the answer is yes only if IsNot is set.
        return IsNot;
    }
}
