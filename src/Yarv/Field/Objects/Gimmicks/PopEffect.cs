namespace Yarv;

/// <summary>Plays when something appears because of a switch or an event.</summary>
static class PopEffect
{
    public static void Show(PlacementObject thing)
    {
        if (EffectManager.IsValid)
            EffectManager.I.Create(Effects.Appears, thing.Transform, effect =>
            {
                effect.SetSortingLayerID(SortingLayerID.MiddlePlacementObject);
                effect.SetSortingOrder(100);
            });
    }
}
