using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using CraftListType = Yarv.PanelCraftRoom.CraftListType;

namespace Yarv;

/// <summary>
/// Shows what can be made in a workshop, lets the player choose, and makes it. Lists, details and results take turns before the room.
/// What the player owns is the item manager's; only his characters are kept here.
/// </summary>
public sealed partial class PanelCraftRecipeList : PanelBase
{
    const float HiddenY = -1100;
    const double SlideTime = 0.2;

    [Stored] public RectTransform RecipeListPanel;
    [Stored] public BlurredStage RenderBackGround;

    [Stored] public RecipeDetail RecipeDetail;
    [Stored] public CraftResult CraftResult;

    /// <summary>What is shown in the detail, the last on top: a recipe, or a piece to be changed into fashion.</summary>
    readonly Stack<(UserRecipe? Recipe, UserEquipment? Piece)> selected = [];

    public PanelCraftRoom PanelCraftRoom { get; set; } = null!;

    public List<UserCharacter> UserCharacters { get; private set; } = [];

    CraftRoom Room => PanelCraftRoom.CraftRoom;

    CraftListType Category => PanelCraftRoom.SelectCraftListType;

    static ItemManager Items => GlobalDataManager.I.ItemManager;

    public void Setup(List<UserCharacter>? characters) => UserCharacters = characters ?? [];

    /// <summary>Opens the list of a category over the room, which has gone to its workshop already.</summary>
    public IEnumerator OpenList(CraftListType category)
    {
        selected.Clear();
        RecipeDetail.CloseImmediate();
        CraftResult.CloseImmediate();
        sorting.Load();
        ShowTabs(category);
        yield return RenderBackGround.Capture();
        Open();
        yield return FillLocked();
        if (category == CraftListType.Fashion)
            yield return EventManager.I.PlayOnce(FashionTutorialScenarioId, done => EventManager.I.PlayEvent(FashionTutorialScenarioId, onFinish: done));
    }

    public void OnTouchClose() => Close();

    /// <summary>From a result to the list.</summary>
    public void OnTouchBackList() => Run(BackToList());

    /// <summary>From a result over the whole room.</summary>
    public void OnTouchBackTop() => Run(BackToTop());

    public override void OnPressBackKey()
    {
        if (InputLocker.IsLocked)
            return;
        if (CraftResult.EquipWindow.IsOpen)
            CraftResult.EquipWindow.Close();
        else if (CraftResult.IsOpen)
            OnTouchBackList();
        else if (RecipeDetail.IsOpen)
            OnTouchCloseRecipeDetail();
        else
            OnTouchClose();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        RecipeListPanel.Object.Active = true;
        RecipeListPanel.AnchoredPosition = new Vector2(0, HiddenY);
    }

    protected override Tween CreateOpenTween() => SlideList(0, 1);

    protected override Tween CreateCloseTween() => SlideList(HiddenY, 0);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
        PanelCraftRoom.ActivePanel();
    }

    protected override void OnDestroyed()
    {
        contentAsset.Release();
        equipAsset.Release();
        base.OnDestroyed();
    }

    Tween SlideList(float y, float backdrop) => new TweenSequence()
        .Append(RecipeListPanel.AnchorTo(Axis.Y, y, SlideTime).Ease(Ease.OutQuad)).Join(RenderBackGround.Picture.FadeTo(backdrop, SlideTime));

    IEnumerator ShowListPane(bool isShown)
    {
        RecipeListPanel.Object.Active = true;
        yield return SlideList(isShown ? 0 : HiddenY, isShown ? 1 : 0);
        RecipeListPanel.Object.Active = isShown;
    }

    IEnumerator BackToList()
    {
        using var input = InputLocker.Hold(this);
        var chosen = selected.LastOrDefault().Recipe;
        selected.Clear();
        yield return CraftResult.Close();
        PanelCraftRoom.PanelCraftRoomHeader.Open();
        if (chosen is not null)
            Room.ChangeCameraTarget(PanelCraftRoom.GetWorkShop(MasterDataManager.I.GetMasterRecipe(chosen.RecipeId)));
        else
            Room.ChangeCraftActionCamera(false);
        yield return FillList(isNewList: false);
        yield return ShowListPane(true);
    }

    IEnumerator BackToTop()
    {
        using (InputLocker.Hold(this))
            yield return CraftResult.Close();
        selected.Clear();
        Close();
    }
}
