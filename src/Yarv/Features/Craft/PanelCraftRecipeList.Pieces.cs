/*
 * Lets the player upgrade an owned piece of equipment or turn it into a fashion piece.
 * SelectedEquipAction opens the upgrade panel or pushes the piece on the shared selected stack and
 * shows its detail. AskToChange then checks the conditions and asks, and ChangeToFashion sends the
 * request, stores the answer and hands over to ShowResult.
 */
using System.Collections;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;
using CraftListType = Yarv.PanelCraftRoom.CraftListType;

namespace Yarv;

// Equipment that grows, or becomes fashion.
public sealed partial class PanelCraftRecipeList
{
    const int FashionTutorialScenarioId = 10001011;

    void SelectedEquipAction(UserEquipment piece)
    {
        var master = MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId)!;
        if (Category == CraftListType.Levelup)
            OpenUpgrade(master, piece);
        else if (IsReady((piece, master)))
        {
            // A null recipe marks the entry as a piece.
            selected.Push((null, piece));
            Run(ShowDetail());
        }
        else
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.CRAFT_FASHION_LEVEL_LACK), DialogType.YesNo, () => OpenUpgrade(master, piece));
    }

    void OpenUpgrade(MasterEquipment master, UserEquipment piece)
    {
        PanelEquipmentUpgrade? screen = null;
        ShowPanel<PanelEquipmentUpgrade>(panel =>
        {
            screen = panel;
            panel.UserCharacters = UserCharacters;
            panel.OnBeginClose += () => Run(ReturnFromUpgrade(panel));
            panel.Setup(master, piece, upgradable: true);
        });
    }

    IEnumerator ReturnFromUpgrade(PanelEquipmentUpgrade screen)
    {
        // Without an upgrade nothing has changed, so the list stays as it is.
        if (!screen.IsUpdate)
            yield break;
        Take(UserManager.I.MyUserModel!, screen.UserCharacters);
        yield return FillList(isNewList: false);
    }

    void AskToChange(UserEquipment piece)
    {
        var master = MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId)!;
        // The first reason that applies wins: a locked piece is reported as locked even if money
        // is short too. Money equal to the cost is enough.
        MessageKey? refusal = piece.IsLock > 0 ? MessageKey.CRAFT_FASHION_EQUIP_LOCKED
            : !RecipeDetail.IsEnoughMaterial ? MessageKey.CRAFT_FASHION_MATERIAL_LACK
            : UserManager.I.Money < master.FashionEquipMoney ? MessageKey.CRAFT_FASHION_MONEY_LACK
            : null;
        if (refusal is { } reason)
        {
            UIManager.I.OpenDialog(MessageManager.I.Get(reason), DialogType.Yes);
            return;
        }

        var wearer = UserCharacters.Find(character => character.Id == piece.EquipedCharaId);
        var question = wearer is null
            ? MessageManager.I.Get(MessageKey.CRAFT_FASHION_CONFIRM)
            : MessageManager.I.Get(MessageKey.CRAFT_FASHION_EQUIP_CONFIRM, MasterDataManager.I.MasterDataBaseCharas.Get(wearer.BaseCharaId)?.Name ?? "");
        UIManager.I.OpenDialog(question, DialogType.YesCancel, () => Run(ChangeToFashion(piece)));
    }

    IEnumerator ChangeToFashion(UserEquipment piece)
    {
        // Held across all the yields, until the coroutine ends by either way out.
        using var input = InputLocker.Hold(this);
        PanelCraftRoom.PanelCraftRoomHeader.Close();
        yield return RecipeDetail.Close();
        var request = NetworkManager.Request(new CraftChangeToFashionApi
        {
            Param =
            {
                FashionUserEquipmentId = piece.Id,
                MaterialItem = RecipeDetail.Materials.SelectMany(static material => material.GetCraftMaterialData(1)).FirstOrDefault() ?? new(),
            },
        });
        yield return request;
        // Without an answer the piece is still on the stack, and nothing the player owns has been
        // touched.
        if (request.Response is not { } answer)
        {
            yield return OpenDetail();
            yield break;
        }

        // Must come before ShowResult, which would otherwise offer a remake. With the stack empty
        // it fills the card from the piece, and BackToList finds no recipe to go back to.
        selected.Clear();
        // Also before ShowResult, because the card reads its stock count from the item manager.
        Items.UpdateItemsData(answer);
        Take(answer.User, answer.UserCharacters);
        yield return ShowResult(ItemIds.Amount(piece.EquipmentId), answer.UserFashionResult, MasterDataManager.I.GetMasterDataEquipment(piece.EquipmentId)!.FashionEquipMoney);
    }
}
