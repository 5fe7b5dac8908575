using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player owns, a tab for each kind. From here he learns all about a thing, and sells or swaps it.</summary>
public sealed partial class PanelSmartPhoneInventory : PanelSmartPhoneBase
{
    public enum TabType
    {
        Material = 0,
        Food = 1,
        Recipe = 2,
        Valuable = 3,
        Weapon = 4,
        Head = 5,
        Body = 6,
    }

    [Stored] public InventoryCategoryButton[] CategoryButtons = [];

    /// <summary>Gone for things that can't be sorted. Its text tells the order.</summary>
    [Stored] public YarvButton SortButton;

    /// <summary>Its rows are each an <see cref="InventoryNodeLine"/>.</summary>
    [Stored] public RecyclingList Lines;

    /// <summary>The window on the rows. It ends above the page bar while that is there.</summary>
    [Stored] public RectTransform ListView;

    /// <summary>Shown for a tab without things.</summary>
    [Stored] public Label NothingText;

    [Stored] public ScrollPageJampUI PageJampUI;

    /// <summary>Gone while there is just one page.</summary>
    [Stored] public SceneObject PageBar;

    readonly AssetHolder<SceneObject> sortTemplate = new();

    /// <summary>Tabs with something new, as the servers know it.</summary>
    readonly List<int> unreadTypes = [];

    readonly List<int> shownTypes = [];
    readonly Dictionary<TabType, InventoryContent> contents = [];
    SwapRarityRate? swapRate;
    PanelItemSort? panelSort;
    InventoryContent? activeContent;

    /// <summary>Number of the last page that was asked for. Earlier ones that arrive later aren't wanted any more.</summary>
    int asked;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        Lines.OnRow = ShowLine;
        Run(Prepare(onComplete));
    }

    /// <summary>Shows a tab once its things have come. Until then the old one stays.</summary>
    public void OpenContent(InventoryCategoryButton tab)
    {
        if (contents[tab.Type] == activeContent)
            asked++;
        else
            ShowPage(tab.Type, 1);
    }

    /// <param name="nextPage">Counted from 1.</param>
    public void MovePaging(int nextPage) => ShowPage(ActiveTab, nextPage);

    public void OnClickSort()
    {
        if (panelSort != null && activeContent is { } content)
            panelSort.Open(content.SortType);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MarkTab(TabType.Material);
        ShowPage(TabType.Material, 1);
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        if (unreadTypes.Count == 0)
            return;
        UIManager.I.Run(NetworkManager.Request(new ItemChangeInventoryTypeReadApi { Param = { ReadInventoryType = shownTypes } }));
        if (Owner != null && unreadTypes.All(shownTypes.Contains))
            Owner.UpdateBadge(PhoneAppType.Inventory, 0);
    }

    protected override void OnDestroyed()
    {
        if (panelSort != null)
            panelSort.DestroyPanel();
        sortTemplate.Release();
        base.OnDestroyed();
    }

    TabType ActiveTab => contents.First(pair => pair.Value == activeContent).Key;

    IEnumerator Prepare(Action? onComplete)
    {
        yield return sortTemplate.LoadUITemplate("Inventory/PanelItemSort");
        var top = NetworkManager.Request(new ItemTopApi());
        yield return top;
        if (top.Response is not { } response || !sortTemplate.HasAsset)
        {
            if (Owner != null)
                Owner.CloseCurrentApp(true);
            yield break;
        }

        AddContents(panelSort = UIManager.I.CreatePanelToMain<PanelItemSort>(sortTemplate)!);
        swapRate = response.SwapRarityRate;
        unreadTypes.AddRange(response.UnreadInventoryType);
        foreach (var tab in CategoryButtons)
            tab.ShowBadge(unreadTypes.Contains((int)contents[tab.Type].Type));
        if (LocalPlayer.User() is { } player)
            yield return player.SetupPlayableCharacters();      // for the faces of those who wear a piece
        onComplete?.Invoke();
    }

    void ShowPage(TabType type, int page) => Run(FetchPage(type, page));

    /// <summary>Something of it has gone. The list stays where the player has scrolled it.</summary>
    void RefreshPage() => Run(FetchPage(ActiveTab, activeContent!.NowPage, staysPut: true));

    IEnumerator FetchPage(TabType type, int page, bool staysPut = false)
    {
        var (number, content) = (++asked, contents[type]);
        var request = NetworkManager.Request(content.Request(page));
        yield return request;
        if (number != asked || request.Response is not { } response)
            yield break;
        content.SetData(response);
        if (response.UserEquipments is { } pieces)
            GlobalDataManager.I.ItemManager.MergeEquipData(pieces);
        activeContent = content;
        MarkTab(type);
        if (!staysPut)
            ((RectTransform)Lines.Transform).AnchoredPosition = default;
        ShowContent(content);
    }

    void MarkTab(TabType type)
    {
        foreach (var tab in CategoryButtons)
            tab.OnChangeContent(type);
        var shown = (int)contents[type].Type;
        if (!shownTypes.Contains(shown))
            shownTypes.Add(shown);
    }

    /// <summary>Something new has come while the inventory is open, also behind a tab that the player has looked at.</summary>
    void MarkUnread(TabType type)
    {
        var unread = (int)contents[type].Type;
        unreadTypes.Add(unread);
        shownTypes.Remove(unread);
        Array.Find(CategoryButtons, tab => tab.Type == type)!.ShowBadge(true);
    }

    void ShowContent(InventoryContent content)
    {
        SortButton.Object.Active = content.SortLabel != "";
        SortButton.ButtonText!.Text = content.SortLabel;
        NothingText.Text = content.Name + "を所持していません";
        NothingText.Object.Active = content.IsEmpty;
        PageBar.Active = content.MaxPage > 1;
        ListView.OffsetMin = ListView.OffsetMin with { Y = PageBar.Active ? PageBar.Rect!.Size.Y : 0 };
        PageJampUI.SetMaxPage(content.MaxPage, content.NowPage);
        Lines.Count = (content.Count + InventoryNodeLine.Length - 1) / InventoryNodeLine.Length;
    }

    void ShowLine(int index, SceneObject line, bool exists) => line.Get<InventoryNodeLine>()!.UpdateItems(index, exists ? activeContent : null);
}
