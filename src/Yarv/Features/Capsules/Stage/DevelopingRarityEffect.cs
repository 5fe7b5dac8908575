using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows one of several effects, by rarity.</summary>
public sealed class DevelopingRarityEffect : BehaviourBase
{
    [Stored] public MeshRenderer[] Rarities = [];

    public void SetRarity(int rare)
    {
        for (var i = 0; i < Rarities.Length; i++)
            Rarities[i].Object.Active = i == rare;
    }
}
