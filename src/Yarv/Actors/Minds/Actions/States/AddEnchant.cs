using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Puts an enchant on the character, and if asked on those that are parts of its body.</summary>
public sealed class AddEnchant : CharacterAction
{
    [Stored] public int EnchantId;
    [Stored] public bool IsChilds;

    protected override void OnEnter(Character chara)
    {
        if (!IsOwner(chara))
            return;
        using var all = TemporaryListPool<Character>.Get;
        if (IsChilds)
            chara.GetAll(Scope.Children, all.List);
        else
            all.List.Add(chara);
        foreach (var one in all.List)
            one.EnchantController?.Add(EnchantId);
    }
}
