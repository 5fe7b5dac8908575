using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The jobs of a character as a row of cards. A tap on one tells all about it, and there the character can change to it.</summary>
[Template("Character/PanelChangeJob")]
public sealed class PanelChangeJob : PanelBase
{
    const double FadeTime = 0.2;

    [Stored] public BlurredStage Backdrop;
    [Stored] public ScrollView ScrollRect;

    /// <summary>A card. The panel makes copies beside it.</summary>
    [Stored] public SceneObject JobContentTemplate;

    readonly List<JobContent> jobContents = [];
    PanelEditCharacter owner = null!;
    PanelJobDetail? panelJobDetail;

    /// <summary>To be waited for before the panel opens.</summary>
    /// <param name="panelEditCharacter">Whose character it is; hears of each change.</param>
    public IEnumerator Setup(UserCharacter userCharacter, PanelEditCharacter panelEditCharacter)
    {
        owner = panelEditCharacter;
        JobContentTemplate.Active = false;
        foreach (var job in (userCharacter.Jobs ?? []).OrderBy(static job => job.PlayerCharacterJobId))
        {
            var card = Instantiate(JobContentTemplate, JobContentTemplate.Transform.Parent!);
            card.Active = true;
            jobContents.Add(card.Get<JobContent>()!);
            jobContents[^1].Setup(this, job);
        }

        ScrollRect.Normalized = Vector2.Zero;
        return Backdrop.Capture();
    }

    public void OnClickJobContent(int playerCharacterJobId) => ShowPanel<PanelJobDetail>(detail =>
    {
        panelJobDetail = detail;
        detail.Setup(this, owner.EditModel, playerCharacterJobId);
    });

    /// <summary>The player is sure.</summary>
    public void OnClickChangeJob(int playerCharacterJobId) => Run(ChangeJob(playerCharacterJobId));

    public void OnSuccessLimitBreak(UserCharacter userCharacter)
    {
        if (owner != null)
            owner.OnSuccessLimitBreak(userCharacter);
    }

    public void OnClickClose()
    {
        if (IsOpened)
            Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        MyCanvasGroup.Alpha = 0;        // or it would be on the picture behind itself
    }

    protected override Tween CreateOpenTween()
    {
        Backdrop.Picture.Colour = Color.White;
        return MyCanvasGroup.FadeTo(1, FadeTime);
    }

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, FadeTime);

    /// <summary>The cards show the new job once the servers have agreed.</summary>
    IEnumerator ChangeJob(int playerCharacterJobId)
    {
        using var input = panelJobDetail!.InputLocker.Hold(this);
        LocalPlayer.User()!.WillUpdatePlayableCharacters = true;
        var request = NetworkManager.Request(new CharaChangeJobApi
        {
            Param = { UserCharaId = owner.EditModel.Id, PlayerCharacterJobId = playerCharacterJobId, ExeFlg = true },
        });
        yield return request;
        if (request.Response?.UserCharacters is not { } changed)
            yield break;
        foreach (var card in jobContents)
            card.OnChangeJob(playerCharacterJobId);
        if (owner != null)      // the fitting room may have closed meanwhile
            owner.OnSuccessChangeJob(changed);
        panelJobDetail.Close();
        Close();
    }
}
