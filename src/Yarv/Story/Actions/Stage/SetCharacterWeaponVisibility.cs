using Engine;
using Vistrel.Actions.YarvCharacter;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Lets a character put its weapon away, or take it out.</summary>
public sealed class SetCharacterWeaponVisibility : EventCharacterStep
{
    [Stored] public FsmBool Visibility = new();

    protected override void Do(Character actor)
    {
        if (actor is not Human { EquipController.CurrentWeapon: { } weapon })
            return;
        EventManager.I.Remember(weapon, Visibility.Value ? null : () => weapon.SetActive(true));
        weapon.SetActive(Visibility.Value);
    }
}
