/*
 * Declares the call that fetches the marks for people and quest boards in one request, with
 * separate id lists for the two; the reply keeps them apart in the same way.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/npc/get-popup-list")]
public partial class NpcGetPopupListApi : ProtoGenApi<NpcGetPopupListApiResponse>;

/// <summary>Asks for the marks over people and quest boards.</summary>
[Model]
public partial class NpcGetPopupListApiParam
{
    [Key(1)] public List<int> NpcIds { get; set; }

    /// <summary>The character being played.</summary>
    [Key(2)] public long UserCharacterId { get; set; }

    [Key(3)] public List<int> BoardIds { get; set; }
}

[Model]
public partial class NpcGetPopupListApiResponse
{
    /// <summary>
    /// Match entries by NpcId and not by position, since nothing here ties their order to the
    /// request.
    /// </summary>
    [Key(1)] public List<NpcPopup> NpcPopups { get; set; }
    [Key(2)] public List<BoardPopup> BoardPopups { get; set; }
}
