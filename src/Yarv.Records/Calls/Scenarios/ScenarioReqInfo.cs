namespace Yarv.WebAPI.Model;

/// <summary>What it takes to open a scenario.</summary>
[Model]
public partial class ScenarioReqInfo
{
    [Key(1)] public ScenarioLockType Type { get; set; }
    [Key(2)] public int CurrentNum { get; set; }

    /// <summary>0 when there is nothing to count.</summary>
    [Key(3)] public int ReqNum { get; set; }

    [Key(4)] public string ReqTitle { get; set; }
}
