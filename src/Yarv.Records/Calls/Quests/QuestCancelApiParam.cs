/*
 * Holds the id of the quest to cancel.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestCancelApiParam
{
    [Key(1)] public int QuestId { get; set; }
}
