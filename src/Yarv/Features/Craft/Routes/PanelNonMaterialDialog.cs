using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Tells where a material can be got. If the player has a recipe for it, he can go on to that at once.</summary>
[Template("CraftRoom/PanelNonMaterialDialog")]
public sealed class PanelNonMaterialDialog : PanelBase
{
    const double MoveTime = 0.2;
    const float MaskAlpha = 0.5f;
    const float ClosedSize = 0.01f;

    /// <summary>Items of this kind come out of dungeons.</summary>
    const int DungeonRoute = 1;

    [Stored] public RectTransform RootTransform;
    [Stored] public Image BgImage;
    [Stored] public SceneObject DungeonInfoTransform;
    [Stored] public ItemIconImage ItemIcon;
    [Stored] public Label ItemName;

    /// <summary>Stands there when nobody knows a way yet.</summary>
    [Stored] public SceneObject NonAnnounceText;
    [Stored] public ScrollView ContentScrollRect;
    [Stored] public MaterialHintContent MaterialHintContent;
    [Stored] public SceneObject CraftButton;

    Action<long>? nextCraftAction;
    long userRecipeId;

    /// <param name="recipes">Of the player, if one of them may be made right away.</param>
    /// <param name="craftAction">Gets the id of that recipe.</param>
    public void Setup(GeneralItem material, IReadOnlyList<UserRecipe>? recipes = null, Action<long>? craftAction = null)
    {
        ItemIcon.SetThumbnailImage(material, ItemName);
        var all = MasterDataManager.I.MasterItemRoutes.GetListFromItemId(material.Id);
        var routes = MaterialRoutes.GetOpen(all);
        foreach (var route in routes)
        {
            var row = Instantiate(MaterialHintContent, ContentScrollRect.Content!);
            row.Object.Active = true;
            row.Setup(route);
        }

        NonAnnounceText.Active = routes.Count == 0;
        DungeonInfoTransform.Active = routes.Count > 0 && MasterDataManager.I.GetMasterDataItem(material.Id) is { RouteType: DungeonRoute };
        nextCraftAction = craftAction;
        userRecipeId = (from route in all
            where route.TargetType == CraftMaterialHintType.Craft
            join recipe in recipes ?? [] on route.TargetArg1 equals recipe.RecipeId
            select recipe.Id).FirstOrDefault();
        CraftButton.Active = userRecipeId != 0;
    }

    public void OnTouchClose() => Close();

    public void OnTouchCraft()
    {
        if (!IsOpened)
            return;
        Close();
        nextCraftAction?.Invoke(userRecipeId);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        BgImage.Colour = BgImage.Colour.Faded(0);
        RootTransform.LocalScale = new Vector3(ClosedSize);
    }

    protected override Tween CreateOpenTween() => Move(1, MaskAlpha);

    protected override Tween CreateCloseTween() => Move(ClosedSize, 0);

    Tween Move(float size, float alpha) => new TweenSequence()
        .Append(RootTransform.ScaleTo(size, MoveTime).Ease(Ease.InOutQuad)).Join(BgImage.FadeTo(alpha, MoveTime));
}
