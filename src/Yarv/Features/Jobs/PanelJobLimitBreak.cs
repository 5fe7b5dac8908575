/*
 * Shows what one more level of a job costs and, once the player has confirmed, asks the server for
 * it. Setup has to run first: it keeps the job, its master row and the owner, and finds the price
 * on which both the button and the click depend. A click starts BreakLimit, which checks the
 * player's stock, asks him, sends the request and only then takes the material from the local
 * stock, closes and hands the raised characters to the owner. Each way out before that leaves the
 * stock untouched and the panel open.
 */
using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Raises a job by a level, for a material.</summary>
[Template("Character/PanelJobLimitBreak")]
public sealed class PanelJobLimitBreak : MaskedWindow
{
    [Stored] public Label Title;
    [Stored] public Label Desc;

    /// <summary>So many levels of all.</summary>
    [Stored] public Label CountText;

    [Stored] public JobLevelStars Stars;
    [Stored] public LoadAsyncImage MaterialImage;
    [Stored] public Label MaterialName;
    [Stored] public Label NeedMatItemNumText;
    [Stored] public Label MatItemNumText;
    [Stored] public YarvButton LimitBreakButton;

    PanelJobDetail owner = null!;
    UserCharacterJob job = null!;
    MasterPlayerCharacterJob master = null!;
    /// <summary>
    /// Null when there is no row for the next level; the button is disabled then and a click does
    /// nothing.
    /// </summary>
    MasterUpgradeJobMaterial? price;

    protected override Ease CloseEase => Ease.InQuad;

    public void Setup(PanelJobDetail panelJobDetail, UserCharacterJob userCharacterJob, MasterPlayerCharacterJob masterPlayerCharacterJob)
    {
        (owner, job, master) = (panelJobDetail, userCharacterJob, masterPlayerCharacterJob);
        Title.Text = LimitBreakButton.ButtonText!.Text = JobTexts.Get(master, MessageKey.JOB_LIMIT_BREAK, MessageKey.EVENT_JOB_LIMIT_BREAK);
        Desc.Text = JobTexts.Get(master, MessageKey.JOB_LIMIT_BREAK_DESC, MessageKey.EVENT_JOB_LIMIT_BREAK_DESC);
        // Counted from the first level: with first level 1, level 3 and maximum 5 it reads "2 /
        // 4".
        CountText.Text = $"{job.Level - master.FirstLevel} / {master.MaxLevel - master.FirstLevel}";
        Stars.Show(job, master);

        // The row is looked up by the level to be reached, so a job at level 3 asks for the row of
        // level 4.
        price = MasterDataManager.I.MasterUpgradeJobMaterials.Get(job.PlayerCharacterJobId, job.Level + 1);
        LimitBreakButton.SetEnable(price is not null);
        if (price is null || MasterDataManager.I.MasterDataItems.Get(price.MaterialId) is not { } material)
            return;
        MaterialName.Text = material.Name;
        NeedMatItemNumText.Text = $"x{price.MaterialNum}";
        MatItemNumText.Text = GlobalDataManager.I.ItemManager.GetAmount(material.Id).ToString("#,0");
        MaterialImage.LoadAsync(AssetPath.ItemIcon.Of(material.IconId));
    }

    public void OnClickClose()
    {
        if (IsOpened)
            Close();
    }

    public void OnClickLimitBreak()
    {
        if (IsOpened && price is not null && MasterDataManager.I.MasterDataItems.Get(price.MaterialId) is { } material)
            Run(BreakLimit(material, price.MaterialNum));
    }

    IEnumerator BreakLimit(MasterItem material, int need)
    {
        // Held across all the yields below and let go however the coroutine ends.
        using var input = InputLocker.Hold(this);
        var stack = GlobalDataManager.I.ItemManager.UserItems.Find(item => item.ItemId == material.Id);
        // No stack counts as 0, so the message below can name the shortfall: need 5, owned 3 gives
        // 2.
        var owned = stack?.Amount ?? 0;
        if (stack is null || owned < need)
        {
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.JOB_LIMIT_BREAK_NOTENOUGH, material.Name, need - owned), DialogType.Close);
            yield break;
        }

        var isSure = false;
        var question = JobTexts.Get(master, MessageKey.JOB_LIMIT_BREAK_CONFIRM, MessageKey.EVENT_JOB_LIMIT_BREAK_CONFIRM, material.Name, need, owned);
        // The wait ends when the dialog has closed, whichever answer was given; only a yes sets
        // isSure.
        yield return new WaitForCallback(done => UIManager.I.OpenDialog(
            question, DialogType.YesNo, () => isSure = true, onCompleteClose: _ => done()));
        if (!isSure)
            yield break;

        // Carries the id of the player's stack but the amount to be spent, as the same object is
        // later subtracted from the local stock.
        var used = new UserGeneralItem
        {
            Id = stack.Id, Category = material.Category, Type = material.Type, Amount = need, TypeId = material.Id, Rarity = 1,
        };
        var request = NetworkManager.Request(new CharaChangeLimitBreakApi
        {
            Param =
            {
                MaterialItems = [used], PlayerCharacterJobId = job.PlayerCharacterJobId, UserCharaId = job.UserCharaId, AfterLimitBreakLevel = job.Level + 1,
            },
        });
        yield return request;
        if (request.Response?.UserCharacters is not { } raised)
            yield break;
        GlobalDataManager.I.ItemManager.SubGeneralItem(used);
        Close();
        owner.OnSuccessLimitBreak(raised);
    }
}
