using System.Collections;
using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All emblems that the player has won, and the one that he wears.</summary>
[Template("BossRush/PanelBossRushEmblem")]
public sealed class PanelBossRushEmblem : GrowingPanel
{
    const int InRow = 4;

    /// <summary>They fill the screen of who has none.</summary>
    const int EmptyRows = 8;

    [Stored] public EmblemIcon UserEmblem;
    [Stored] public Label UserName;
    [Stored] public Label HonoraryTitleText;
    [Stored] public Label EmblemCount;

    /// <summary>Its rows are each an <see cref="EmblemListItem"/>.</summary>
    [Stored] public RecyclingList Rows;

    List<UserEmblem> emblems = [];

    /// <param name="button">Leads here.</param>
    public IEnumerator Setup(Transform button)
    {
        HideIn(button);
        var request = NetworkManager.Request(new RushEmblemListApi());
        yield return request;
        if (request.Response is not { } answer)
        {
            CloseImmediate();
            yield break;
        }

        Rows.OnRow = (index, row, isShown) =>
        {
            if (isShown)
                row.Get<EmblemListItem>()!.Setup(index, emblems, OnClickEmblem);
        };
        var user = UserManager.I.MyUserModel;
        (UserName.Text, HonoraryTitleText.Text) = (user?.Name ?? "", ProfileTexts.TitleOf(user?.HonoraryTitleId ?? 0));
        yield return Show(answer.UserEmblemList);
    }

    /// <returns>The load of the picture of the one that is worn.</returns>
    IWaitable? Show(List<UserEmblem> all)
    {
        emblems = all;
        EmblemCount.Text = all.Count.ToString();
        Rows.Count = all.Count / InRow + EmptyRows;
        return UserEmblem.Setup(all.Find(static emblem => emblem.IsEquip)?.Emblem ?? new Emblem { Description = "" });
    }

    void OnClickEmblem(UserEmblem emblem)
    {
        if (IsOpened)
            UIManager.I.PreparePanel<PanelEmblemDetail>(detail => detail.Setup(emblem, all => Show(all)), this)
                .Hold(InputLocker.Hold(this));
    }
}
