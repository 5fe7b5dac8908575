/*
 * Runs the shop panel: fetches the shops, lists them under headings and moves the player between
 * the list and a shop. SetupProcess connects the events and starts Prepare, which either furnishes
 * and enters a single open shop or builds the list. After that Visit leads in and Leave leads
 * back, both holding the input lock so that they can't overlap. The shelf and the keeper share
 * shopData and currentShopId with this code. TakeShops replaces the shops and marks the list as
 * old, and Leave rebuilds it only then.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The school's shops: a list of them, and the one that the player has gone into. A single shop opens without a list.</summary>
[Template("Shop/PanelShop")]
public sealed partial class PanelShop : PanelSceneBase
{
    const double WayTime = 0.5;

    /// <summary>The list's backdrop comes so near when the player goes into a shop.</summary>
    const float NearSize = 3;

    [Stored] public Label TitleText;

    /// <summary>The list.</summary>
    [Stored] public AlphaGroup ShopListRoot;
    [Stored] public RectTransform ShopListBG;
    [Stored] public Transform SkyRoot;
    [Stored] public ScrollView ShopListScrollRect;
    [Stored] public ShopButton ShopListButtonBase;
    [Stored] public ShopCategoryPartition ShopCategoryPartitionBase;

    /// <summary>Shown while no shop is open.</summary>
    [Stored] public SceneObject NoShopText;

    /// <summary>The shop that the player is in.</summary>
    [Stored] public AlphaGroup ShopRoot;

    readonly List<ShopData> shopData = [];
    int currentShopId;
    bool isListOld = true;

    protected override SchoolSceneState SceneState => SchoolSceneState.Shop;

    /// <summary>
    /// Searched anew at each use, and null when no shop in the present data has the id.
    /// </summary>
    ShopData? CurrentShop => shopData.Find(shop => shop.ShopId == currentShopId);

    bool IsInShop => ShopRoot.Object.Active;

    public static void OpenShopPanel(Action? onOpen = null, Action? onClose = null) =>
        OpenPanel<PanelShop>(null, onOpen, onClose);

    public void OnClickShop(ShopButton button)
    {
        if (button.Shop.CheckOutOfTerm())
            UIManager.I.OpenDialog(BuyTrade.OutOfTerm, DialogType.Yes);
        else
            Run(Visit(button.Shop));
    }

    public void OnClickBack()
    {
        if (!InputLocker.IsLocked)
            Run(Leave());
    }

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (InputLocker.IsLocked)
            return;
        // A single shop has no list to go back to, so the key gets the panel's ordinary treatment
        // there.
        if (IsInShop && shopData.Count != 1)
            OnClickBack();
        else
            base.OnPressBackKey();
    }

    /// <summary>
    /// Turns 0 to 255 into 0 to 1: 51 becomes 0.2 and 255 becomes 1.
    /// </summary>
    internal static Color Rgb(byte r, byte g, byte b) => new(r / 255f, g / 255f, b / 255f);

    protected override void SetupProcess(Action onComplete)
    {
        // Comes before Prepare, whose LoadSky needs the environment noted here.
        TakeEnvironment();
        // Both stay hidden while things load; Prepare shows the list, or Enter the shop.
        ShopRoot.Object.Active = ShopListRoot.Object.Active = false;
        CharacterStrokeHandler.Drag += OnCharacterStroke;
        CharacterStrokeHandler.EndDrag += _ => OnCharacterStrokeEnd();
        ShopTabGroup.OnCategoryChanged += _ => ShowGoods();
        Run(Prepare(onComplete));
    }

    protected override void OnDestroyed()
    {
        LeaveEnvironment();
        base.OnDestroyed();
    }

    IEnumerator Prepare(Action onComplete)
    {
        var request = NetworkManager.Request(new ShopListApi());
        // The fade, the request and the sky run side by side, and the slowest decides when it goes
        // on.
        yield return new IWaitable[] { Run(WaitWhileFading()), Run(request), Run(LoadSky()) }.ToTaskSet();
        // Without an answer shopData stays empty, and the code below ends with an empty list and
        // NoShopText.
        if (request.Response is { } response)
        {
            TakeUser(response.User);
            TakeShops(response.BuyShopData);
        }

        // A shop in the answer whose term is over makes the shop tables load again before anything
        // is shown.
        if (shopData.Exists(static shop => shop.CheckOutOfTerm()))
            yield return MasterDataManager.I.ReacquireCache("Shop");
        // A single shop that is closed goes into the list instead. For an open one onComplete is
        // called before Enter, so the panel counts as ready while the shop is still fading in.
        if (shopData is [var only] && !only.CheckOutOfTerm())
        {
            yield return Furnish(only);
            onComplete();
            yield return Enter();
            yield break;
        }

        yield return BuildShopList();
        ShopListRoot.Object.Active = true;
        onComplete();
    }

    static void TakeUser(User user)
    {
        if (LocalPlayer.User() is { } player)
            player.UpdateUserModel(user);
        UserManager.I.Money = user.Money;
    }

    /// <summary>Shops and goods that the tables don't know can't be shown.</summary>
    void TakeShops(List<ShopData> shops)
    {
        var masters = MasterDataManager.I;
        shopData.Clear();
        shopData.AddRange(shops.Where(shop => masters.MasterShops.ContainsKey(shop.ShopId)));
        // This removes goods from the very lists that were passed in, not from copies.
        foreach (var shop in shopData)
            shop.ShopItemData.RemoveAll(goods => !masters.MasterShopItems.ContainsKey(goods.ShopItemId));
        isListOld = true;
    }

    /// <summary>Ends when all pictures are there.</summary>
    IEnumerator BuildShopList()
    {
        // Cleared before the wait for the pictures, so that new data arriving meanwhile can mark
        // the list as old again.
        isListOld = false;
        TitleText.Text = "お店";
        var content = ShopListScrollRect.Content!;
        foreach (var old in content.Children.ToArray())
            if (old != ShopListButtonBase.Transform && old != ShopCategoryPartitionBase.Transform)
                Destroy(old.Object);
        NoShopText.Active = shopData.Count == 0;

        var loads = new List<IWaitable>();
        // A heading is added where the type differs from that of the shop before; null makes the
        // first shop get one. The order comes from SortNum alone: types A, A, B give two headings,
        // A, B, A give three.
        ShopType? group = null;
        foreach (var shop in shopData.OrderByDescending(static shop => shop.Master.SortNum))
        {
            if (shop.Master.ShopType != group)
            {
                group = shop.Master.ShopType;
                var heading = Instantiate(ShopCategoryPartitionBase, content);
                heading.CategoryName.Text = GetShopTypeName(shop.Master.ShopType);
                heading.Object.Active = true;
            }

            var button = Instantiate(ShopListButtonBase, content);
            button.Object.Active = true;
            loads.Add(button.Setup(shop));
        }

        yield return loads.ToTaskSet();
    }

    static string GetShopTypeName(ShopType type) => type switch
    {
        ShopType.Exchange => "交換所",
        ShopType.Clearing => "清算所",
        _ => "売店",
    };

    IEnumerator Visit(ShopData shop)
    {
        // Held until the shop is entered. Enter takes a lock of its own, because Prepare calls it
        // without Visit.
        using var input = InputLocker.Hold(this);
        yield return Furnish(shop);
        if (UIManager.I.PanelGlobalMenu.Alive() is { } menu)
            menu.Close();
        yield return Enter();
    }

    IEnumerator Enter()
    {
        using var input = InputLocker.Hold(this);
        ShopRoot.Object.Active = true;
        // Made transparent before the fade, so the shop doesn't flash up in full. The list is
        // switched off after the tween, as its backdrop grows during it.
        ShopRoot.Alpha = 0;
        yield return new TweenSequence().Append(ShopListBG.ScaleTo(new Vector3(NearSize, NearSize, 1), WayTime)).Join(ShopRoot.FadeTo(1, WayTime));
        ShopListRoot.Object.Active = false;
        yield return ShowCharacter();
    }

    /// <summary>Back to the list, also from a shop that has closed.</summary>
    IEnumerator Leave()
    {
        using var input = InputLocker.Hold(this);
        yield return HideCharacter();
        if (isListOld)
            yield return BuildShopList();
        // Needed even after no rebuild, since Furnish has put the shop's name here.
        TitleText.Text = "お店";
        ShopListRoot.Object.Active = true;
        SetupGlobalMenu();
        yield return new TweenSequence().Append(ShopListBG.ScaleTo(1, WayTime)).Join(ShopRoot.FadeTo(0, WayTime));
        // Switched off after the fade; from here on IsInShop is false.
        ShopRoot.Object.Active = false;
    }
}
