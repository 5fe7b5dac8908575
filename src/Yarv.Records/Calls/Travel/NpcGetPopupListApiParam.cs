using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Asks for the marks over people and quest boards.</summary>
[Model]
public partial class NpcGetPopupListApiParam
{
    [Key(1)] public List<int> NpcIds { get; set; }

    /// <summary>The character being played.</summary>
    [Key(2)] public long UserCharacterId { get; set; }

    [Key(3)] public List<int> BoardIds { get; set; }
}
