using System.Collections;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Puts one of the player's weapons into a character's hands, for good.</summary>
public sealed class SetCharacterWeapon : EventFlow
{
    [Stored] public FsmCharacter Character = new();

    /// <summary>0 for none.</summary>
    [Stored] public FsmInt WeaponId = new();

    protected override bool CanBeSkipped => false;

    protected override IEnumerator Play()
    {
        if (Character.Value is Human human)
            yield return EventManager.SetCharacterWeapon(human, WeaponId.Value);
    }
}
