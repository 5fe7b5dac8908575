/*
 * Names the quest to start and the NPC involved.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestStartApiParam
{
    [Key(1)] public int NpcId { get; set; }
    [Key(2)] public int QuestId { get; set; }
}
