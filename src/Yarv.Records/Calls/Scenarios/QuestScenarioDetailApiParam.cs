/*
 * Holds the id of the scenario whose quests are asked for.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class QuestScenarioDetailApiParam
{
    [Key(1)] public int ScenarioId { get; set; }
}
