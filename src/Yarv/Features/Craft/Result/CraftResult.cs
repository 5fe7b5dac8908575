/*
 * Presents a finished craft, either as a flat picture or as a model, together with the buttons for
 * what comes next. Load prepares the thing tiny and out of view, WaitForTap puts up the area for
 * skipping, and Open takes that away and lets everything grow and slide in. Close plays this
 * backwards and ends in CloseImmediate, which gives back the model and the picture.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What was made, in its light, and what can be done with it.</summary>
public sealed class CraftResult : Component
{
    const float HiddenY = -1100;
    const double SlideTime = 0.2;
    /// <summary>
    /// Almost nothing, but not quite zero; Open scales from here to 1.
    /// </summary>
    const float ClosedSize = 0.01f;

    [Stored] public RectTransform ResultContent;

    /// <summary>Holds the thing; its light lies behind it.</summary>
    [Stored] public RectTransform ResultItemTransform;
    [Stored] public RectTransform CompleteEffect;
    [Stored] public RawImage ResultImage;
    [Stored] public RecipeContent RecipeContent;
    [Stored] public SceneObject EquipCharacterWindowButton;
    [Stored] public SceneObject RemakeButton;
    [Stored] public EquipCharacterWindow EquipWindow;

    /// <summary>Over the whole stage while something is made, with the plan for it.</summary>
    [Stored] public TapArea SkipArea;
    [Stored] public CraftPlan Plan;

    readonly ResultModel model = new();
    readonly AssetHolder<Texture> picture = new();

    public bool IsOpen { get; private set; }

    /// <summary>
    /// Stays true after a tap until WaitForTap resets it.
    /// </summary>
    public bool IsTapped { get; private set; }

    /// <summary>Gets the thing ready, unseen.</summary>
    public IEnumerator Load(GeneralItem thing)
    {
        Object.Active = true;
        // SetThingVisible may have hidden the thing for another screen, and it must be back for
        // the new one.
        SetThingVisible(true);
        ResultContent.AnchoredPosition = new Vector2(0, HiddenY);
        ResultItemTransform.LocalScale = CompleteEffect.LocalScale = new Vector3(ClosedSize);
        // The model of the last craft has to go before another is built in the same holder.
        model.Clear();
        // Stays off until a texture has come, and for good when a model is built instead.
        ResultImage.Object.Active = false;
        var tables = MasterDataManager.I;
        if (thing.Category != ItemCategory.Equipment)
        {
            // Items are asked before food; an id in neither table gives icon 0. Equipment takes
            // the other branches: headgear gets a picture, the rest a model, and an unknown piece
            // nothing.
            var icon = tables.GetMasterDataItem(thing.Id)?.IconId ?? tables.GetMasterFood(thing.Id)?.IconId ?? 0;
            yield return LoadPicture(AssetPath.ItemIcon.TextureOf(icon));
        }
        else if (tables.GetMasterDataEquipment(thing.Id) is not { } piece)
            yield break;
        else if (piece.Type == ItemSubCategory.Head)
            yield return LoadPicture(AssetPath.Equip.IconOf(piece.Type, piece.TextureBaseId, piece.TextureOptId));
        else
            yield return model.Build(piece, ResultItemTransform);
    }

    /// <summary>
    /// Doesn't wait itself: it forgets the last tap and shows the area, and IsTapped tells the
    /// rest.
    /// </summary>
    public void WaitForTap() => (IsTapped, SkipArea.Object.Active) = (false, true);

    public void OnTap() => IsTapped = true;

    public IEnumerator Open(bool isEquip, bool canRemake)
    {
        SkipArea.Object.Active = false;
        (EquipCharacterWindowButton.Active, RemakeButton.Active) = (isEquip, canRemake);
        yield return new TweenSequence()
            .Append(CompleteEffect.ScaleTo(1, 0.25).Ease(Ease.OutBack))
            .Join(ResultItemTransform.ScaleTo(1, SlideTime))
            .Join(ResultContent.AnchorTo(Axis.Y, 0, SlideTime).Ease(Ease.OutQuad));
        // Set only after the movement, while Close clears it before its own, so it is true only
        // when the result stands still.
        IsOpen = true;
    }

    public IEnumerator Close()
    {
        IsOpen = false;
        // The window for characters belongs to this result and must not outlast it on the screen.
        EquipWindow.CloseImmediate();
        yield return new TweenSequence()
            .Append(CompleteEffect.ScaleTo(ClosedSize, 0.15).Ease(Ease.InBack))
            .Join(ResultItemTransform.ScaleTo(ClosedSize, SlideTime))
            .Join(ResultContent.AnchorTo(Axis.Y, HiddenY, SlideTime).Ease(Ease.InQuad));
        CloseImmediate();
    }

    public void CloseImmediate()
    {
        // Needed here too, since this can be called without Close.
        IsOpen = false;
        model.Clear();
        picture.Release();
        EquipWindow.CloseImmediate();
        Object.Active = false;
    }

    /// <summary>Screens that lie before this one would have the thing in their way.</summary>
    public void SetThingVisible(bool isVisible) => ResultItemTransform.Object.Active = CompleteEffect.Object.Active = isVisible;

    protected override void OnDestroyed()
    {
        // Covers a result that is destroyed without having been closed.
        model.Clear();
        picture.Release();
        base.OnDestroyed();
    }

    IWaitable LoadPicture(AssetAddress asset) => picture.Load(asset, texture =>
    {
        // Loading takes time, and the image may be gone when the texture arrives.
        if (ResultImage == null)
            return;
        ResultImage.Texture = texture;
        ResultImage.Object.Active = true;
    });
}
