using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets a part of the character be struck or stood on, or not.</summary>
public sealed class EnabledCollider : CharacterAction
{
    /// <summary>That of the part.</summary>
    [Stored] public string ObjectName = "";

    /// <summary>Together with all below it.</summary>
    [Stored] public bool IsChild;

    [Stored] public bool IsEnable;

    protected override void OnEnter(Character chara)
    {
        var part = chara.SearchTransform(ObjectName);
        if (part == null)
            return;
        using var colliders = TemporaryListPool<Collider2D>.Get;
        part!.GetAll(IsChild ? Scope.Children : Scope.Self, colliders.List);
        foreach (var collider in colliders.List)
            collider.Enabled = IsEnable;
    }
}
