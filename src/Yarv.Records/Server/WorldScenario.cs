using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>When a scenario is offered.</summary>
[Model]
public partial class WorldScenario
{
    /// <summary>A <see cref="MasterScenario"/>.</summary>
    [Key(1)] public int ScenarioId { get; set; }

    /// <summary>Scenarios that must be cleared first.</summary>
    [Key(2)] public List<int> Cleared { get; set; }

    /// <summary>The least step of the tutorial.</summary>
    [Key(3)] public int TutorialStatus { get; set; }
}
