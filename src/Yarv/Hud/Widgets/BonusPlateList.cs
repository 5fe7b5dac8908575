/*
 * Shows event bonuses as plates, either as a row of icons for the played character or as a column
 * with texts for worn equipment. Both ways hide the old plates, look up the bonuses and ask the
 * shared template, whose callback may run at once or after loading. Show then fills plates by
 * index, reusing those made before. Release ends the subscription to the bonus expiry and drops
 * callbacks that still wait.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The signs of what a running event gives to the character that is played, in a row.</summary>
public sealed class BonusPlateList
{
    const float Width = 40;
    const float Height = 40;

    readonly List<BonusPlate> plates = [];
    readonly WaitedTemplate template = new("BonusPlate");

    /// <summary>The event gives something to one of the party.</summary>
    public bool IsDrawable
    {
        get
        {
            foreach (var bonus in GlobalDataManager.I.CharaBonuses.Values)
                if (bonus.Bonuses.Count > 0)
                    return true;
            return false;
        }
    }

    /// <summary>Has the template ready if it will be needed at once.</summary>
    public IEnumerator Setup()
    {
        // Comes first, because IsDrawable reads the bonuses of the characters.
        GlobalDataManager.I.UpdateCharaBonuses();
        if (!IsDrawable)
            yield break;
        var isReady = false;
        // Failure also counts as ready, or the loop below would wait forever.
        template.Get(_ => isReady = true, () => isReady = true);
        while (!isReady)
            yield return null;
    }

    /// <summary>Shows what the running event gives for pieces that are worn, one below the other, until the event ends.</summary>
    /// <param name="isBottomUp">The first stands lowest.</param>
    public void Setup(IReadOnlyList<int> equipmentIds, Transform parent, Vector2 anchoredPosition, bool isBottomUp)
    {
        Hide();
        // Removed before it is added again, so repeated calls leave a single subscription, and
        // none when there are no bonuses.
        GlobalDataManager.I.ExpireBonusAction -= Hide;
        var bonuses = GlobalDataManager.I.FindEquipmentBonuses(equipmentIds);
        if (bonuses.Count == 0)
            return;
        GlobalDataManager.I.ExpireBonusAction += Hide;
        template.Get(asset =>
        {
            // The parent may have been destroyed while the template was loading.
            if (parent == null)
                return;
            // Another call may have shown plates since the first Hide, and more of them than this
            // one fills.
            Hide();
            for (var i = 0; i < bonuses.Count; i++)
                Show(i, bonuses[i], asset, parent, anchoredPosition + new Vector2(0, isBottomUp ? i * Height : -i * Height), isIconOnly: false);
        });
    }

    public void UpdateView(Transform parent, Vector2 anchoredPosition)
    {
        Hide();
        if (LocalPlayer.MainChara() is not { } character
            || !GlobalDataManager.I.CharaBonuses.TryGetValue(character.DataSet.UserCharacterId, out var bonus) || bonus.Bonuses.Count == 0)
            return;
        template.Get(asset =>
        {
            // Drops the answer if the player has changed characters meanwhile, since the bonuses
            // were looked up for the former one.
            if (parent == null || LocalPlayer.MainChara() != character)
                return;
            for (var i = 0; i < bonus.Bonuses.Count; i++)
                Show(i, bonus.Bonuses[i], asset, parent, anchoredPosition + new Vector2(i * Width, 0), isIconOnly: true);
        });
    }

    public void Release()
    {
        // The manager may already be gone when this runs.
        if (GlobalDataManager.IsValid)
            GlobalDataManager.I.ExpireBonusAction -= Hide;
        template.Release();
    }

    void Hide()
    {
        foreach (var plate in plates)
            if (plate != null)
                plate.Object.Active = false;
    }

    void Show(int index, Bonus bonus, SceneObject asset, Transform parent, Vector2 place, bool isIconOnly)
    {
        // Callers count up from 0, so index is at most one past the last plate. The parent matters
        // only for a new plate; a reused one stays where it was created.
        if (index == plates.Count)
            plates.Add(EngineObject.Instantiate(asset, parent).Get<BonusPlate>()!);
        var plate = plates[index];
        plate.Setup(isIconOnly, bonus.IconId, bonus.Desc);
        (plate.Rect.AnchoredPosition, plate.Rect.LocalScale) = (place, new Vector3(0.8f, 0.8f, 1));
        plate.Object.Active = true;
    }
}
