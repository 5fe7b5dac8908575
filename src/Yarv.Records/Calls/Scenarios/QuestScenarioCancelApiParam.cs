/*
 * Holds the id of the scenario to cancel.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestScenarioCancelApiParam
{
    [Key(1)] public int ScenarioId { get; set; }
}
