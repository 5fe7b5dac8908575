using System;
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A floor of an underground dungeon. Things that can be found there take the place of a part of its picture.</summary>
[Template("Dungeon/PanelDailyDungeonDetail")]
public sealed class PanelDailyDungeonDetail : PanelFloorDetailBase
{
    [Stored] public DungeonGroupColorSetting? DungeonGroupColorSetting;
    [Stored] public LoadAsyncImage DungeonImageNormal;
    [Stored] public Label DungeonNameNormal;
    [Stored] public LoadAsyncImage DungeonImageLarge;
    [Stored] public Label DungeonNameLarge;

    /// <summary>Moves to the picture that is shown.</summary>
    [Stored] public RectTransform DifficultyRoot;

    [Stored] public DifficultyStars DifficultyStars;
    [Stored] public PickupIcons PickupItemIconRoot;

    /// <param name="onEnd">Always told, once.</param>
    public static IEnumerator Show(MasterDungeon dungeon, int dungeonGroupId, int floor, bool isCleared, Action<DungeonVisitEnd>? onEnd = null) =>
        Show<PanelDailyDungeonDetail>(dungeon, panel => panel.Setup(dungeonGroupId, floor, isCleared), onEnd);

    /// <summary>The finds take turns, which would end while the panel is hidden for its set-up.</summary>
    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        PickupItemIconRoot.Setup(DungeonData.PickupItemIds ?? []);
    }

    IEnumerator Setup(int dungeonGroupId, int floor, bool isCleared)
    {
        var isLarge = DungeonData.PickupItemIds is { Count: > 0 };
        var (image, label) = isLarge ? (DungeonImageLarge, DungeonNameLarge) : (DungeonImageNormal, DungeonNameNormal);
        (DungeonImageLarge.Object.Active, DungeonNameLarge.Object.Active) = (isLarge, isLarge);
        (DungeonImageNormal.Object.Active, DungeonNameNormal.Object.Active) = (!isLarge, !isLarge);
        label.Text = DungeonData.Name;
        if (DungeonGroupColorSetting != null && DungeonGroupColorSetting.TryGetColor(dungeonGroupId, out var colour) && label.Get<Outline>() is { } outline)
            outline.Colour = colour;
        image.LoadAsync(AssetPath.DailyDungeonImage.Of(dungeonGroupId, isLarge));
        DifficultyRoot.SetParent(image.Transform, keepWorld: false);
        DifficultyStars.SetDifficulty(DungeonData.Difficulty);
        FloorLabel.Text = $"地下{floor}階";
        Fold();
        return AddRewards(isCleared);
    }
}
