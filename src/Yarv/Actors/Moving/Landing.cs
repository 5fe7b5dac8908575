using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>For scenes that begin when somebody has come to rest.</summary>
static class Landing
{
    /// <summary>Seconds until who hangs on a rope, or is thrown about, is put on his feet: he can't help himself meanwhile.</summary>
    const double Longest = 3;

    /// <summary>Until the character stands on the ground, or has fallen or left.</summary>
    public static IEnumerator WaitUntilStanding(this Character? character)
    {
        for (var left = Longest; left > 0 && IsMoving(character); left -= Clock.Delta)
            yield return null;
        if (IsMoving(character))
            character!.SetState(CharacterStateType.Idle);
    }

    static bool IsMoving(Character? character) =>
        character != null && character.Object.ActiveInTree && !character.IsDead()
        && !(character.IsGround && character.CurrentStateType == CharacterStateType.Idle);
}
