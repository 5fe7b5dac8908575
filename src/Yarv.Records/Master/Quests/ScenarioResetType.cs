namespace Yarv.WebAPI.Model;

/// <summary>How often a scenario can be played anew.</summary>
[ModelEnum]
public enum ScenarioResetType
{
    None = 0,
    Daily = 1,
    Weekly = 2,
}
