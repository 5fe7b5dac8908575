namespace Yarv.WebAPI.Model;

/// <summary>The tabs of the adventure notebook.</summary>
[ModelEnum]
public enum ScenarioDisplayType
{
    Non = 0,
    Main = 1,
    Chara = 2,
    Sub = 3,
    Event = 4,
}
