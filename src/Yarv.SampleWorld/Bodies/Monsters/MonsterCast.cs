using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The monsters that are cut from card.</summary>
public static class MonsterCast
{
    public static readonly IReadOnlyList<MonsterMotions> All =
    [
        new PinChickMotions(), new BrushTanukiMotions(), new StampMushroomMotions(), new BandRabbitMotions(), new StickyNoteMotions(),
        new PaperCrowMotions(), new TapeSnailMotions(), new GlueFrogMotions(), new SharpenerLizardMotions(),
        new MaskKingMotions(), new FlameMotions(isLower: false), new FlameMotions(isLower: true),
        .. BeastCast.All,
    ];

    public static MonsterMotions? Find(int monster) => All.FirstOrDefault(motions => motions.Monster == monster);
}
