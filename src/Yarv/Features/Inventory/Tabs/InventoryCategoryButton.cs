using Engine;

namespace Yarv;

/// <summary>A tab of the inventory, with one look while it is shown and another one otherwise. A mark on both tells of something new.</summary>
public sealed class InventoryCategoryButton : Component
{
    [Stored] public PanelSmartPhoneInventory.TabType Type;
    [Stored] public SceneObject ActiveLook;
    [Stored] public SceneObject PlainLook;
    [Stored] public SceneObject[] Badges = [];

    bool isActive;

    public void ShowBadge(bool isNew)
    {
        foreach (var badge in Badges)
            badge.Active = isNew;
    }

    /// <summary>The mark goes when the player leaves the tab.</summary>
    public void OnChangeContent(PanelSmartPhoneInventory.TabType shown)
    {
        if (isActive && shown != Type)
            ShowBadge(false);
        isActive = shown == Type;
        (ActiveLook.Active, PlainLook.Active) = (isActive, !isActive);
    }
}
