/*
 * Sorts scenario changes into three steps; 0, the default of the type, names none of them.
 */
namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum ScenarioUpdateType
{
    Start = 1,
    Update = 2,
    Finish = 3,
}
