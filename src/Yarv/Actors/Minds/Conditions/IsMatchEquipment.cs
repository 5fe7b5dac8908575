/*
 * Looks up the player character on the target object and compares the worn head and body ids with
 * two lists, then holds the outcome against Expected.
 */
using System.Collections.Generic;
using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>A player wears certain clothes, or doesn't.</summary>
public sealed class IsMatchEquipment : Condition
{
    [Stored] public FsmSceneObject Target = new();
    [Stored] public FsmBool Expected = new();

    /// <summary>Head or body is enough.</summary>
    [Stored] public FsmBool Either = new();

    /// <summary>None for any.</summary>
    [Stored] public List<int> ArmorHeadIds = [];

    [Stored] public List<int> ArmorBodyIds = [];

    public override bool Validate() => Matches() == Expected.Value;

    /// <summary>
    /// An empty list accepts anything, so with Either set one empty list is enough. Wearing nothing
    /// counts as id 0.
    /// </summary>
    static bool Fits(List<int> ids, UserEquipment? worn) => ids.Count == 0 || ids.Contains(worn?.EquipmentId ?? 0);

    bool Matches()
    {
        // No target or no player counts as no match, which fulfils the condition when Expected is
        // false.
        if (Target.Value == null || Target.Value.Get<Character>() is not { DataSet.UserCharacter: { } player })
            return false;
        var (head, body) = (Fits(ArmorHeadIds, player.Head), Fits(ArmorBodyIds, player.Body));
        return Either.Value ? head || body : head && body;
    }
}
