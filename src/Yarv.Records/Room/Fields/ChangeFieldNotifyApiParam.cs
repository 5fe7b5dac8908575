using System.Collections.Generic;

namespace Yarv.Proto.Game2room;

/// <summary>Moves a player, or in a dungeon the whole party, to another field.</summary>
[Model]
public partial class ChangeFieldNotifyApiParam
{
    [Key(1)] public int FieldId { get; set; }

    /// <summary>x, then y.</summary>
    [Key(2, Fixed = true)] public List<float> Pos { get; set; }

    [Key(3)] public int UserId { get; set; }
}
