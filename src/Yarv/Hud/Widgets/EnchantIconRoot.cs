/*
 * Fills a fixed row of icon slots from enchants or from plain ids, and clears the slots left over.
 * Both ways end in Show, which compares with the id noted for the slot and loads or clears an
 * image only on a change.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>The row of signs for all that has a hold on the character that is played.</summary>
public sealed class EnchantIconRoot : Component
{
    [Stored] public LoadAsyncImage[] IconImages = [];

    /// <summary>
    /// The id in each slot, 0 for empty. OnCreated gives it its size and has to run before
    /// UpdateIcons.
    /// </summary>
    int[] shown = [];

    public void UpdateIcons(IReadOnlyList<EnchantEntity> enchants)
    {
        var next = 0;
        // Skipped enchants leave no gap, and those beyond the last slot aren't shown.
        foreach (var enchant in enchants)
            if (next < IconImages.Length && enchant is { IconId: > 0, IsEnabledEffect: true, RemainingTime: > 0 })
                Show(next++, enchant.IconId);
        for (; next < IconImages.Length; next++)
            Show(next, 0);
    }

    public void UpdateIcons(IReadOnlyList<int> iconIds)
    {
        for (var i = 0; i < IconImages.Length; i++)
            Show(i, i < iconIds.Count ? iconIds[i] : 0);
    }

    protected override void OnCreated() => shown = new int[IconImages.Length];

    /// <param name="id">0 for none.</param>
    void Show(int slot, int id)
    {
        if (shown[slot] == id)
            return;
        shown[slot] = id;
        if (id == 0)
            IconImages[slot].Cleanup();
        else
            IconImages[slot].LoadAsync(AssetPath.EnchantIcon.Of(id));
    }
}
