using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the small stage has for draws: cards for one prize or for eleven, and a light for each element.</summary>
public sealed class GachaStage : Component
{
    [Stored] public GachaStoneSlab Slab1;
    [Stored] public GachaStoneSlab Slab11;

    /// <summary>In the order of <see cref="ElementType"/>.</summary>
    [Stored] public SceneObject[] ElementHaloParticles = [];

    public GachaStoneSlab GetTargetSlab(int resultCount) => resultCount == 1 ? Slab1 : Slab11;

    public void SetupElementHalo(ElementType type)
    {
        for (var i = 0; i < ElementHaloParticles.Length; i++)
            ElementHaloParticles[i].Active = i == (int)type;
    }

    public void SetActiveElementHalo(bool isActive)
    {
        foreach (var halo in ElementHaloParticles)
            halo.Active = isActive;
    }
}
