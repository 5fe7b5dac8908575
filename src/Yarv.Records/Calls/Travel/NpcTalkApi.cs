using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/npc/talk")]
public partial class NpcTalkApi : ProtoGenApi<NpcTalkApiResponse>;

[Model]
public partial class NpcTalkApiParam
{
    [Key(1)] public int NpcId { get; set; }

    /// <summary>The character being played.</summary>
    [Key(2)] public long UserCharacterId { get; set; }
}

/// <summary>What someone does when the player talks to them: play a scene, offer or take a quest, or say a line.</summary>
[Model]
public partial class NpcTalkApiResponse
{
    /// <summary>The scene to play; 0 for none.</summary>
    [Key(1)] public int EventId { get; set; }

    [Key(2)] public string? Message { get; set; }
    [Key(3)] public UserOpenQuest? UserOpenQuest { get; set; }
    [Key(4)] public MasterScenario? MasterScenario { get; set; }
    [Key(5)] public MasterOpenQuest? MasterOpenQuest { get; set; }
    [Key(6)] public List<byte[]> Tickets { get; set; }
}
