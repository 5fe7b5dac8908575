using System;

namespace Yarv;

/// <summary>What of a character has to be made anew.</summary>
[Flags]
public enum PreviewParts
{
    None = 0,
    Weapon = 1,
    Armor = 2,

    /// <summary>The character himself, whose job has changed.</summary>
    Body = 4,

    Equipment = Weapon | Armor,
}
