/*
 * Leads from a chosen card through the detail to the result. The stack named selected holds the
 * way there: each entry has either a recipe or a piece, and the top one is what the detail shows.
 * Choosing a recipe, also that of a material, pushes an entry, and closing the detail pops one.
 * Make asks for the pieces to use up, sends the request, brings the local data up to date and
 * shows the result. Remake then opens the detail again for the entry still on top.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// From a card to the finished thing.
public sealed partial class PanelCraftRecipeList
{
    const int MaterialLackVoice = 210;

    public void SelectedRecipeAction(UserRecipe recipe)
    {
        // The null in place of the piece marks the entry as a recipe, which OpenDetail and
        // OnTouchMakeRecipe go by.
        selected.Push((recipe, null));
        Run(ShowDetail());
    }

    /// <summary>Back to the recipe from which the player has come, or to the list.</summary>
    public void OnTouchCloseRecipeDetail()
    {
        // From recipe A on to its material B, the first close leads back to A and the second to
        // the list. TryPop also bears an empty stack.
        selected.TryPop(out _);
        Run(selected.Count > 0 ? ShowDetail() : LeaveDetail());
    }

    public void SelectedRecipeDetailMaterialAction(GeneralItem material) => ShowPanel<PanelNonMaterialDialog>(
        dialog => dialog.Setup(material, Items.UserRecipes, SelectedMaterialCraftAction));

    /// <summary>On to the recipe of a material.</summary>
    public void SelectedMaterialCraftAction(long userRecipeId)
    {
        // An id that isn't among the player's recipes is ignored.
        if (Items.UserRecipes.Find(recipe => recipe.Id == userRecipeId) is { } recipe)
            SelectedRecipeAction(recipe);
    }

    /// <summary>The main button of the detail.</summary>
    public void OnTouchMakeRecipe()
    {
        if (!selected.TryPeek(out var wanted))
            return;
        if (wanted.Recipe is { } recipe)
            Run(Make(recipe));
        else
            AskToChange(wanted.Piece!);
    }

    /// <summary>The same again, with what is left.</summary>
    public void OnTouchRemake() => Run(Remake());

    protected override void OnCreated()
    {
        base.OnCreated();
        RecipeDetail.OnTouchMaterial = SelectedRecipeDetailMaterialAction;
    }

    IEnumerator ShowDetail()
    {
        using var input = InputLocker.Hold(this);
        // An open detail is closed first, so that it comes back with its new contents. Otherwise
        // the list makes room, if it is showing.
        if (RecipeDetail.IsOpen)
            yield return RecipeDetail.Close();
        else if (RecipeListPanel.Object.Active)
            yield return ShowListPane(false);
        yield return OpenDetail();
    }

    IEnumerator OpenDetail()
    {
        // Peek throws on an empty stack, so callers need an entry there.
        var (recipe, piece) = selected.Peek();
        if (recipe is not null)
        {
            Room.ChangeCameraTarget(PanelCraftRoom.GetWorkShop(MasterDataManager.I.GetMasterRecipe(recipe.RecipeId)), isAction: true);
            RecipeDetail.Setup(recipe);
        }
        else
        {
            Room.ChangeCraftActionCamera(true);
            RecipeDetail.Setup(piece!);
        }

        PanelCraftRoom.PanelCraftRoomHeader.Open();
        // Asked after Setup, so that the answer is about the recipe or piece now shown.
        if (!RecipeDetail.IsEnoughMaterial)
            Room.PlayCharacterVoice(MaterialLackVoice);
        yield return RecipeDetail.Open();
    }

    IEnumerator LeaveDetail()
    {
        using var input = InputLocker.Hold(this);
        Room.ChangeCraftActionCamera(false);
        yield return RecipeDetail.Close();
        // Filled before the list pane returns, and without a jump to the top, so the player finds
        // his place again.
        yield return FillList(isNewList: false);        // something may have been made meanwhile
        yield return ShowListPane(true);
    }

    IEnumerator Remake()
    {
        using var input = InputLocker.Hold(this);
        yield return CraftResult.Close();
        yield return OpenDetail();
    }

    IEnumerator Make(UserRecipe recipe)
    {
        using var input = InputLocker.Hold(this);
        // Taken once at the start, so the choice of pieces, the request and the price shown all
        // use the same number.
        var amount = RecipeDetail.CreateAmount;
        if (FindLack(recipe) is { } lack)
        {
            UIManager.I.OpenDialog(MessageManager.I.Get(lack), DialogType.Yes);
            yield break;
        }

        foreach (var material in RecipeDetail.Materials.OfType<EquipMaterialData>())
        {
            // Cleared first, so that an empty choice afterwards can only mean that the player
            // backed out. The detail is still open then and nothing has been sent.
            material.SelectedUserIds = [];
            // A recipe that takes 2 of a piece, made 3 times, asks for 6.
            yield return Choose(material, material.Item.Amount * amount);
            if (material.SelectedUserIds.Count == 0)
                yield break;
        }

        PanelCraftRoom.PanelCraftRoomHeader.Close();
        yield return RecipeDetail.Close();
        var request = NetworkManager.Request(new CraftMakeApi
        {
            Param =
            {
                RecipeId = recipe.RecipeId, Num = amount, CraftMaterials = [.. RecipeDetail.Materials.SelectMany(material => material.GetCraftMaterialData(amount))],
            },
        });
        yield return request;
        if (request.Response is not { } answer)
        {
            // No answer means nothing was taken over, and the same entry is still on the stack to
            // be shown again.
            yield return OpenDetail();      // the player has read why
            yield break;
        }

        PanelCraftRoom.Setup(answer);
        // Has to come before RenewSelected, which looks up the new records in Items.
        Items.UpdateItemsData(answer);
        Take(answer.User, answer.UserCharacters);
        RenewSelected();
        var made = answer.UserCraftResult;
        // Null if no equipment was made. The result then shows the first item, or else the first
        // food.
        var piece = made.UserEquipments is [var first, ..] ? first : null;
        yield return ShowResult(
            made.UserItems is [var item, ..] ? ItemIds.Amount(item.ItemId) : made.UserFoods is [var food, ..] ? ItemIds.Amount(food.FoodId)
            : ItemIds.Amount(piece?.EquipmentId ?? 0), piece, MasterDataManager.I.GetMasterRecipe(recipe.RecipeId)!.Money * amount);
    }

    MessageKey? FindLack(UserRecipe recipe)
    {
        // The first lack found is the one told: uses of the recipe, then materials, then money.
        // Permanent recipes skip the count of uses.
        var master = MasterDataManager.I.GetMasterRecipe(recipe.RecipeId)!;
        return !master.IsPermanent && recipe.RemainingUsageCount < 1 ? MessageKey.CRAFT_RECIPE_LACK
            : !RecipeDetail.IsEnoughMaterial ? MessageKey.CRAFT_MATERIAL_LACK
            : UserManager.I.Money < master.Money ? MessageKey.CRAFT_MONEY_LACK
            : null;
    }

    /// <summary>The player picks the pieces that are used up. None are picked if he thinks better of it.</summary>
    IWaitable Choose(EquipMaterialData material, int amount) => EquipmentChoice.Ask(
        this, material.Item.Id, amount, material.Pieces, UserCharacters, ids => material.SelectedUserIds = ids);

    /// <summary>What an answer tells of the player himself.</summary>
    void Take(User user, List<UserCharacter>? characters)
    {
        UserManager.I.MyUser.UpdateUserModel(user);
        // An answer may come without characters, and the ones already known are kept then.
        if (characters is null)
            return;
        UserCharacters = characters;
        // The crafter in the room is only replaced if his looks have changed, for instance when
        // something he wore was used up.
        if (Room.Crafter is { } crafter && characters.Find(character => character.Id == crafter.Id) is { } now && !LooksAlike(crafter, now))
            Room.Run(Room.PopCrafter(now));
    }

    /// <summary>
    /// Avatar pieces hide the real ones: with the same avatar head on both, different headgear
    /// doesn't count. Checking one side for null is enough, because the avatars were found equal
    /// before.
    /// </summary>
    static bool LooksAlike(UserCharacter one, UserCharacter other) =>
        IsSame(one.AvatarHead, other.AvatarHead) && IsSame(one.AvatarBody, other.AvatarBody)
        && (one.AvatarHead is not null || IsSame(one.Head, other.Head)) && (one.AvatarBody is not null || IsSame(one.Body, other.Body));

    /// <summary>
    /// Two empty places are the same, an empty and a filled one are not.
    /// </summary>
    static bool IsSame(UserEquipment? one, UserEquipment? other) => one?.Id == other?.Id;

    /// <summary>Answers bring new records of the recipes.</summary>
    void RenewSelected()
    {
        // A stack is read from the top, so it is reversed to push the entries back in their old
        // order. The list is made before Clear, since the query would find nothing afterwards. A
        // recipe missing from the new records keeps its old one.
        var recipes = selected.Reverse().Select(static one => one.Recipe).ToList();
        selected.Clear();
        foreach (var recipe in recipes)
            if (recipe is not null)
                selected.Push((Items.UserRecipes.Find(now => now.Id == recipe.Id) ?? recipe, null));
    }
}
