/*
 * Carries the ids that a talk request sends: the NPC's and the played character's.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class NpcTalkApiParam
{
    [Key(1)] public int NpcId { get; set; }

    /// <summary>The character being played.</summary>
    [Key(2)] public long UserCharacterId { get; set; }
}
