using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The small monsters that are cut from card.</summary>
public static class MonsterCast
{
    public static readonly IReadOnlyList<MonsterMotions> All =
    [
        new PinChickMotions(), new BrushTanukiMotions(), new StampMushroomMotions(), new BandRabbitMotions(), new StickyNoteMotions(),
        new PaperCrowMotions(), new TapeSnailMotions(), new GlueFrogMotions(), new SharpenerLizardMotions(),
    ];

    public static MonsterMotions? Find(int monster) => All.FirstOrDefault(motions => motions.Monster == monster);
}
