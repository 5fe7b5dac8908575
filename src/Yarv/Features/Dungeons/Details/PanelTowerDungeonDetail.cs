/*
 * Shows one floor of a tower: Show has the base class prepare the panel through Setup, and the
 * inherited tweens then unfold it in height.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A floor of a tower.</summary>
[Template("Dungeon/PanelTowerDungeonDetail")]
public sealed class PanelTowerDungeonDetail : PanelFloorDetailBase
{
    [Stored] public LoadAsyncImage DungeonImage;
    [Stored] public Label DungeonName;

    /// <param name="onEnd">Always told, once.</param>
    public static IEnumerator Show(MasterDungeon dungeon, int floor, bool isCleared, Action<DungeonVisitEnd>? onEnd = null) =>
        Show<PanelTowerDungeonDetail>(dungeon, panel => panel.Setup(floor, isCleared), onEnd);

    /// <summary>As the tower lists them, without tickets.</summary>
    protected override IEnumerable<GeneralItem> GetFirstClearRewards() => DungeonData.FirstRewards ?? [];

    IEnumerator Setup(int floor, bool isCleared)
    {
        (DungeonName.Text, FloorLabel.Text) = (DungeonData.Name, $"{floor}階");
        DungeonImage.LoadAsync(AssetPath.TowerDungeonImage.Of(DungeonData.ImageId));
        Fold();
        // Everything above runs as soon as Setup is called; only the reward icons are made step by
        // step, while the base class waits on this enumerator.
        return AddRewards(isCleared);
    }
}
