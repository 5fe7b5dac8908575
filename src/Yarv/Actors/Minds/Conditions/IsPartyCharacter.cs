using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A character is in the player's party, or isn't.</summary>
public sealed class IsPartyCharacter : Condition
{
    /// <summary>That of its base character.</summary>
    [Stored] public int CharacterId;

    /// <summary>The one that the player plays counts, not the whole party.</summary>
    [Stored] public bool IsMainChara;

    [Stored] public bool TransAtExist = true;

    public override bool Validate() => CommonEventAction.CheckPartyCharacter(CharacterId, IsMainChara) == TransAtExist;
}
