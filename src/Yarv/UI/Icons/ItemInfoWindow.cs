/*
 * Shows the name, description and picture of an item or capsule in a panel that unfolds and folds
 * by its height. CreatePopup loads the template, makes the panel, fills in the texts and then the
 * picture, and hands the window over only when the picture has come or failed; the receiver opens
 * it. Closing folds the window and then destroys its object, which releases the picture and the
 * template that the window owns.
 */
using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A small window that tells what an item is. It is used once: closing destroys it.</summary>
public sealed class ItemInfoWindow : PanelDisableInput
{
    const string TemplateName = "IconButton/ItemInfoWindow";

    /// <summary>Money and the like share a picture here.</summary>
    const int ValueIcon = 0;
    const double FoldTime = 0.25;

    [Stored] public Image IconImage;

    /// <summary>Stays hidden.</summary>
    [Stored] public Label IconNum;
    [Stored] public Label IconName;
    [Stored] public Label IconDescription;
    [Stored] public RectTransform Window;
    [Stored] public YarvButton UseButton;

    readonly AssetHolder<Sprite> sprite = new();
    /// <summary>
    /// The template that the window was made from, held until the window is destroyed.
    /// </summary>
    AssetRef? itemInfoWindowAsset;
    Action? useAction;

    /// <summary>Makes the window of an item. Whoever gets it opens it.</summary>
    public static AssetBundleLoading CreatePopup(ItemCategory itemCategory, int msterDataId, Action<ItemInfoWindow> onCreated) =>
        Create(window => window.SetUp(itemCategory, msterDataId, () => onCreated(window)));

    /// <summary>Makes the window of a capsule.</summary>
    public static AssetBundleLoading CreatePopup(MasterCore core, CoreRare reality, Action<ItemInfoWindow> onCreated) => Create(window =>
    {
        window.SetTexts(core.Name, core.Description);
        // Capsules don't pass through SetUp, so the button has to be hidden here as well.
        window.UseButton.Object.Active = false;
        window.SetSprite(IconManager.GetCapsuleIconId(core, reality), () => onCreated(window));
    });

    /// <param name="onComplete">Runs when the picture is there or can't be had.</param>
    public void SetUp(ItemCategory itemCategory, int index, Action onComplete)
    {
        // Only the item category has an entry to look up; for others the texts stay empty and the
        // picture is chosen by the index alone.
        var item = itemCategory == ItemCategory.Item ? MasterDataManager.I.GetMasterDataItem(index) : null;
        // The data writes a line break as a backslash and an n, two characters that become one
        // real break here.
        SetTexts(item?.Name ?? "", item?.Desc.Replace("\\n", "\n") ?? "");
        // Takes in every kind that lies between these two in the enum, so its order matters.
        // Without an item the pattern fails and the button is hidden.
        UseButton.Object.Active = item is { Type: >= ItemSubCategory.MeatEggCooking and <= ItemSubCategory.DrinkCooking };
        // Each of the three branches ends in onComplete, since CreatePopup hands over the window
        // there. With neither an item nor a shared picture it runs at once.
        if (item is not null)
            SetSprite(item.IconId, onComplete);
        else if (ItemRules.GetItemSubCategory(index) is ItemSubCategory.Money or ItemSubCategory.StarEnergy or ItemSubCategory.Gold)
            SetSprite(AssetPath.ItemIcon.Of(ValueIcon), false, onComplete);
        else
            onComplete();
    }

    /// <param name="noMaterial">The picture is drawn without the image's own material.</param>
    /// <inheritdoc cref="SetUp"/>
    public void SetSprite(AssetAddress asset, bool noMaterial, Action onComplete) =>
        sprite.Load(asset, picture =>
        {
            // False leaves the material alone; it doesn't bring back one that was taken away
            // earlier.
            if (noMaterial)
                IconImage.Material = null;
            IconImage.Sprite = picture;
            IconImage.Enabled = true;
            // A failed load calls onComplete too and leaves the image as it was, so the window
            // still reaches its receiver.
            onComplete();
        }, _ => onComplete());

    public void SetInfoMode(IconButtonMode mode)
    {
        if (mode != IconButtonMode.Information)
            return;
        IconNum.Object.Active = false;
        IconName.Object.Active = IconDescription.Object.Active = true;
    }

    /// <summary>What the use button does. The window stays open.</summary>
    public void AdduseAction(Action? addAction) => useAction = addAction ?? useAction;

    public void OnTouchClose() => Close();

    /// <summary>
    /// Does nothing until an action is given. Passing null to AdduseAction keeps the earlier one.
    /// </summary>
    public void OnTouchUseButton() => useAction?.Invoke();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Flat from the start, so that the window isn't seen at full height before it is opened.
        Fold(0);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        Transform.LocalScale = Vector3.One;
        // The opening tween only names its end, height 1, so the start at 0 has to be set here.
        Fold(0);
    }

    protected override Tween CreateOpenTween() => Window.ScaleTo(Axis.Y, 1, FoldTime).Ease(Ease.InOutQuart);

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        // Folding begins from full height, whatever height the window had before.
        Fold(1);
    }

    protected override Tween CreateCloseTween() => Window.ScaleTo(Axis.Y, 0, FoldTime).Ease(Ease.InOutQuart);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // Waits for the tween to end, or the window would vanish without folding. Destroying leads
        // to OnDestroyed, where the assets are released.
        Destroy(Object);
    }

    protected override void OnDestroyed()
    {
        sprite.Release();
        itemInfoWindowAsset?.Release();
        base.OnDestroyed();
    }

    /// <summary>Calls nobody when there is no template.</summary>
    static AssetBundleLoading Create(Action<ItemInfoWindow> setUp) =>
        AssetManager.LoadAsyncUITemplate<SceneObject>(TemplateName, template => Create(template, setUp));

    static void Create(AssetRef<SceneObject> template, Action<ItemInfoWindow> setUp)
    {
        // Without a manager or a panel no window takes over the template, so it is released here
        // and setUp isn't called.
        if (UIManager.IsValid && UIManager.I.CreatePanelToMain<ItemInfoWindow>(template) is { } window)
        {
            // From here on the window owns the template and releases it in OnDestroyed.
            window.itemInfoWindowAsset = template;
            setUp(window);
        }
        else
            template.Release();
    }

    /// <summary>
    /// Scales the height only: 0 is folded flat, 1 is fully open.
    /// </summary>
    void Fold(float height) => Window.LocalScale = new Vector3(1, height, 1);

    void SetTexts(string name, string description)
    {
        (IconName.Text, IconDescription.Text) = (name, description);
        IconNum.Object.Active = false;
    }

    void SetSprite(int iconId, Action onComplete) => SetSprite(AssetPath.ItemIcon.Thumbnail.Of(iconId), false, onComplete);
}
