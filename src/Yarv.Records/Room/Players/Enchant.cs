using System;

namespace Yarv.Proto.Game2room;

/// <summary>A status effect that a character carries.</summary>
[Model]
public partial class Enchant
{
    /// <summary>A <see cref="WebAPI.Model.MasterEnchant"/>.</summary>
    [Key(1)] public int Id { get; set; }

    [Key(2)] public DateTime Expires { get; set; }

    /// <summary>Replaces the master value; 0 keeps it.</summary>
    [Key(3)] public int EffectValue { get; set; }
}
