/*
 * Carries the open quest after a target was reported; it may be null.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestApplyCurrentStateApiResponse
{
    [Key(1)] public UserOpenQuest? UserOpenQuest { get; set; }
}
