using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Begins or ends what scenery of the field gives off.</summary>
public sealed class PlayAnimationEventObject2Particles : EventStep
{
    [Stored] public int GroupId;
    [Stored] public bool IsDraw;

    /// <summary>By their places in the record of the scenery.</summary>
    [Stored] public int[] ParticleIndexs = [];

    protected override void Do()
    {
        foreach (var scenery in StageManager.I.GetPlacementObjects<EventAnimationObject>())
            scenery.EnabledParticles(GroupId, ParticleIndexs, IsDraw);
    }
}
