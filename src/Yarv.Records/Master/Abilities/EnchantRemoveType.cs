using System;

namespace Yarv.WebAPI.Model;

/// <summary>What ends an enchant.</summary>
[Flags]
public enum EnchantRemoveType
{
    None = 0,

    /// <summary>Gone when the battle is over.</summary>
    Battle = 1,

    /// <summary>Gone when its time has run out.</summary>
    Duration = 2,

    /// <summary>The number of damage flags is the number of hits after which the time has run out.</summary>
    Damage1 = 4,

    Damage2 = 8,
    Damage3 = 16,
    Damage4 = 32,
    Damage5 = 64,

    /// <summary>Its time also runs while the character waits in the party.</summary>
    DeckElapse = 128,

    /// <summary>Lasts as long as the skill points.</summary>
    SpLack = 256,
}
