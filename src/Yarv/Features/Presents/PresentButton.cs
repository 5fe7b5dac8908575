using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One present in its box: what it is, from whom, and how long it waits. It is taken at once, or ticked to be taken with others.</summary>
public sealed class PresentButton : BehaviourBase
{
    /// <summary>Where the thing's icon stands.</summary>
    [Stored] public RectTransform IconRoot;

    [Stored] public Label ItemText;
    [Stored] public Label TitleText;

    /// <summary>How long the present still waits; empty for one that stays.</summary>
    [Stored] public Label DayText;

    [Stored] public SceneObject CheckBox;
    [Stored] public SceneObject CheckerUI;
    [Stored] public YarvButton GetButton;

    IconButton? icon;
    AssetBundleLoading? iconLoading;

    /// <summary>Null while the row shows nothing.</summary>
    public UserPresent? PresentData { get; private set; }

    /// <summary>A job is presented by itself, and so never comes together with others.</summary>
    public static bool IsJob(UserPresent present) => present.Item.Type == ItemSubCategory.JobReleaseItem;

    public void SetUserPresent(UserPresent present)
    {
        PresentData = present;
        ItemText.Text = NameOf(present.Item);
        TitleText.Text = present.Info.Replace(@"\n", "\n");
        DayText.Text = TimeManager.HasLimit(present.ExpireAt) ? $"期限 あと{MessageManager.GetLimitTimeText(present.ExpireAt)}" : "";
        if (icon != null)
            ShowIcon(icon!);
        else
            iconLoading ??= IconButton.CreateIcon(IconRoot, ShowIcon);
    }

    public void Setup(PanelSmartPhonePresent.PresentGetType type, bool isTicked)
    {
        var isSelecting = type == PanelSmartPhonePresent.PresentGetType.SomeSelect;
        GetButton.Object.Active = !isSelecting;
        CheckBox.Active = isSelecting && PresentData is { } present && !IsJob(present);
        Tick(isTicked);
    }

    public void Tick(bool isTicked) => CheckerUI.Active = isTicked;

    static string NameOf(GeneralItem item) => item.Category switch
    {
        ItemCategory.Value => ItemRules.GetValueItemName(item.Type),
        ItemCategory.HonoraryTitle => "称号",
        _ => MessageManager.GetPlainName(item.Id) is { Length: > 0 } name ? name : "プレゼント",
    };

    /// <summary>It shows what the row holds by then.</summary>
    void ShowIcon(IconButton made)
    {
        icon = made;
        if (PresentData is not { } present)
            return;
        if (present.Item.Category == ItemCategory.StarCore && Network.MasterDataManager.I.MasterCores.Get(present.Item.Id) is { } core)
        {
            made.SetUpCoreIcon(core, present.CoreRare, IconButtonMode.ResultNonInfo);
            made.SetUpCoreItemNumText(present.Item, IconButtonMode.DungeonReward);
        }
        else
            made.SetUpIcon(present.Item, IconButtonMode.DungeonReward);
        made.InvisibleName();
    }
}
