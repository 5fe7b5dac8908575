/*
 * Holds the id of the quest board to fetch.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestBoardApiParam
{
    [Key(1)] public int BoardId { get; set; }
}
