namespace Yarv.WebAPI.Model;

/// <summary>How a quest moved its scenario on.</summary>
[Model]
public partial class ScenarioUpdateInfo
{
    [Key(1)] public ScenarioUpdateType State { get; set; }
    [Key(2)] public string Title { get; set; }
}
