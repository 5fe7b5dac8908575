/*
 * Fills a row with the faces of the characters who can hold a weapon, or shows a text if nobody
 * can.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Who of the player's characters can hold a type of weapon.</summary>
public sealed class WeaponUsers : Component
{
    /// <summary>The row of faces.</summary>
    [Stored] public RectTransform IconRoot;
    [Stored] public CharacterIcon CharacterIconObject;
    [Stored] public SceneObject NonCharacterText;

    readonly List<CharacterIcon> icons = [];
    readonly List<int> weaponTypes = [];

    public void Show(IReadOnlyList<UserCharacter> characters, ItemSubCategory weapon)
    {
        var users = characters.Where(character => CanHold(character, weapon)).ToList();
        // The pool only grows: after five users, a call with two keeps five icons and switches
        // three off below.
        while (icons.Count < users.Count)
            icons.Add(Instantiate(CharacterIconObject, IconRoot));
        for (var i = 0; i < icons.Count; i++)
        {
            icons[i].Object.Active = i < users.Count;
            if (i < users.Count)
                icons[i].SetUp(users[i]);
        }

        NonCharacterText.Active = users.Count == 0;
    }

    bool CanHold(UserCharacter character, ItemSubCategory weapon)
    {
        character.GetEquippableWeaponTypes(weaponTypes);
        // Turns the subcategory into a weapon type counted from 1: Sword itself gives 1, the value
        // after it 2.
        return weaponTypes.Contains(weapon - ItemSubCategory.Sword + 1);
    }
}
