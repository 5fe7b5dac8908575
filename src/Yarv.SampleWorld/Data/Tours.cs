using System.Collections.Generic;
using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>Where three of the residents are to be met, and what they do there.</summary>
static class Tours
{
    public static IEnumerable<WorldTour> Rows =>
    [
        new Tour(Fields.SchoolYard, 22)
            .Rest(4).Run(34).Greet(0).Rest(5).Run(52).Jump().Jump().Rest(6).Run(70).Rest(3).Greet(1).Rest(4).Run(40).Strike(3).Rest(5).Run(22)
            .Of(1),
        new Tour(Fields.EastHill, 1)       // out of the monsters' sight, who would never get tired of somebody who never falls
            .Rest(2).Run(5).Strike(3).Rest(1).Strike(2).Rest(3).Run(2).Jump().Rest(4).Greet(2).Rest(2).Run(5).Rest(6).Run(1)
            .Of(2),
        new Tour(Fields.Pond, 6)
            .Rest(8).Run(24).Greet(3).Rest(9).Run(12).Jump().Rest(5).Run(20).Strike(3).Rest(4).Run(6)
            .Of(3),
    ];
}
