using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Tells all about one thing that the player owns or can get. Each kind of thing shows its own blocks. Selling and swapping are left to the
/// screen that opened it.
/// </summary>
[Template("Inventory/PanelItemDetail")]
public sealed partial class PanelItemDetail : MaskedWindow
{
    /// <summary>Behind the picture.</summary>
    [Stored] public Image SymbolBg;

    /// <summary>Plain, the elements from fire on, food, what is worn for its looks, recipes on paper, and recipes on tablets.</summary>
    [Stored] public Sprite[] SymbolBgSprites = [];

    [Stored] public RawImage IconImage;
    [Stored] public Label NameText;

    /// <summary>Type of a weapon, or who may wear a piece.</summary>
    [Stored] public Image NameIcon;

    /// <summary>For everybody, for women, for men.</summary>
    [Stored] public Sprite[] GenderIconSprites = [];

    [Stored] public RarityStar RarityStar;

    /// <summary>How far a piece has grown. Its parent is the pill around it.</summary>
    [Stored] public Label LevelText;

    [Stored] public SceneObject StackNumRoot;
    [Stored] public Label StackNumLabelText;
    [Stored] public Label StackNumText;
    [Stored] public SceneObject FavoriteRoot;
    [Stored] public SceneObject FavoriteOn;
    [Stored] public SceneObject FavoriteOff;

    /// <summary>Only where the thing is a gift: what for. Its parent is the tape around it.</summary>
    [Stored] public Label TitleText;

    [Stored] public Label DetailText;

    [Stored] public ItemDetailBody Body;

    [Stored] public SceneObject RecipeButton;
    [Stored] public SceneObject UpgradeButton;
    [Stored] public SceneObject EquipButton;
    [Stored] public SceneObject HowToGetButton;
    [Stored] public SceneObject SwapButton;
    [Stored] public SceneObject SellButton;

    /// <summary>A row is there only while one of its buttons is.</summary>
    [Stored] public SceneObject[] ButtonRows = [];

    readonly AssetHolder<Texture> icon = new();
    readonly AssetHolder<Sprite> weaponTypeIcon = new();

    /// <summary>Sells what is shown. Without it there is no such button, as with the next one.</summary>
    public Action? OnClickSell { get; set; }

    public Action? OnClickSwap { get; set; }

    /// <summary>Lets somebody wear the player's piece.</summary>
    public Action? OnClickEquip { get; set; }

    /// <summary>Told whether the piece is a favourite now.</summary>
    public Action<bool>? OnChangeFavorite { get; set; }

    /// <summary>Opens the details of a thing that was tapped, as a reward or what something asks for.</summary>
    /// <param name="tapped">Stands on a panel, or is one. That takes no input until the details have closed.</param>
    public static void Show(Component tapped, GeneralItem item, bool showHowToGet = true) =>
        Show(tapped, detail => detail.Setup(item, showHowToGet));

    /// <inheritdoc cref="Show(Component, GeneralItem, bool)"/>
    public static void Show(Component tapped, Action<PanelItemDetail> setup)
    {
        if (tapped.Get<PanelBase>(Scope.Parents) is { OpenCloseState: not OpenCloseState.Closing } panel)
            panel.ShowPanel(setup);
    }

    /// <param name="setup">Sets the panel up before it opens.</param>
    public static PanelVisit<PanelItemDetail> Show(Action<PanelItemDetail> setup) => UIManager.I.ShowPanel(setup);

    /// <summary>Nobody wears the piece, and it isn't a favourite.</summary>
    public static bool IsFree(UserEquipment piece) => piece is { EquipedCharaId: 0, IsLock: 0 };

    /// <summary>Makes a piece a favourite or lets it be none. The piece changes only when the servers agree.</summary>
    /// <param name="onComplete">Gets whether it is one now; isn't called after a refusal.</param>
    public static IEnumerator SendSwapFavoriteApi(UserEquipment piece, Action<bool> onComplete)
    {
        if (piece.IsLock < 1)
            return NetworkManager.Request(new EquipmentLockApi { Param = { UserEquipmentId = piece.Id } }, _ => Set(1));
        return NetworkManager.Request(new EquipmentUnlockApi { Param = { UserEquipmentId = piece.Id } }, _ => Set(0));

        void Set(int isLock)
        {
            piece.IsLock = isLock;
            onComplete(isLock > 0);
        }
    }

    public void OnClickClose() => Close();

    public void ClickSell() => CloseAndDo(OnClickSell);

    public void ClickSwap() => CloseAndDo(OnClickSwap);

    public void ClickEquip() => CloseAndDo(OnClickEquip);

    public void OnClickFavorite()
    {
        if (userEquipment is { } piece)
            Run(SwapFavorite(piece));
    }

    /// <summary>Lets an effect play behind the picture and the title.</summary>
    public void AttachEffectToIcon(SceneObject effect)
    {
        var order = IconImage.Canvas!.Order;
        List<ParticleSystem> pieces = [];
        Instantiate(effect, IconImage.Transform).GetAll(Scope.Children, pieces);
        foreach (var piece in pieces)
            (piece.SortingLayerId, piece.Order) = (SortingLayerID.UI, order + 1);
        foreach (var part in new[] { TitleText.Transform.Parent!.Object, IconImage.Object })
        {
            var canvas = part.Add<Canvas>();
            (canvas.OwnOrder, canvas.SortingLayerId, canvas.Order) = (true, SortingLayerID.UI, order + 2);
            part.SetLayer(LayerID.UI, children: true);
        }
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        ShowButtonRows();
    }

    protected override void OnDestroyed()
    {
        icon.Release();
        weaponTypeIcon.Release();
        base.OnDestroyed();
    }

    void ShowButtonRows()
    {
        foreach (var row in ButtonRows)
            row.Active = row.Transform.Children.Any(static button => button.Object.Active);
    }

    void CloseAndDo(Action? action)
    {
        if (!IsOpened)
            return;
        Close();
        action?.Invoke();
    }

    IEnumerator SwapFavorite(UserEquipment piece)
    {
        using var input = InputLocker.Hold(this);
        yield return SendSwapFavoriteApi(piece, isFavorite =>
        {
            UIManager.I.OpenDialog(isFavorite ? "お気に入りに設定しました" : "お気に入りを解除しました", DialogType.Close);
            OnChangeFavorite?.Invoke(isFavorite);
            if (this == null)
                return;
            ShowFavorite(piece);
            ShowButtonRows();
        });
    }
}
