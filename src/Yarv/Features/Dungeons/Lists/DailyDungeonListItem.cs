using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A floor of an underground dungeon. It is shut until the one above has been cleared.</summary>
public sealed class DailyDungeonListItem : Component
{
    static readonly Color Shut = new(0.5f, 0.5f, 0.5f);

    [Stored] public Image BaseImage;
    [Stored] public Label DungeonName;
    [Stored] public Label UnlockDesc;
    [Stored] public Label FloorLabel;
    [Stored] public Image NewIcon;
    [Stored] public Image LockedIcon;

    /// <summary>There only if the floor is known for something.</summary>
    [Stored] public RectTransform PickupItemRoot;

    [Stored] public PickupIcons PickupItemIconRoot;

    Action? onClick;

    /// <param name="unlockMessage">What opens the floor; empty for an open one.</param>
    public void Setup(MasterDungeon data, int floor, string unlockMessage, bool isNew, Action onClick)
    {
        this.onClick = onClick;
        var isLocked = unlockMessage != "";
        Get<YarvButton>()!.Enabled = !isLocked;
        (NewIcon.Object.Active, LockedIcon.Object.Active) = (isNew, isLocked);
        BaseImage.Colour = isLocked ? Shut : Color.White;
        (DungeonName.Text, FloorLabel.Text, UnlockDesc.Text) = isLocked ? ("", "", unlockMessage) : (data.Name, $"地下{floor}階", "");
        PickupItemRoot.Object.Active = data.PickupItemIds is { Count: > 0 };
        if (data.PickupItemIds is { Count: > 0 } ids)
            PickupItemIconRoot.Setup(ids);
    }

    public void OnClick() => onClick?.Invoke();
}
