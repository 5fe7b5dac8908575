using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

// A draw: one prize after the other, and how it goes on.
public sealed partial class PanelDevelopingOpen
{
    ModelGachaDrawApiResponse gachaResponse;
    ModelGachaButton gachaButtonModel;
    bool isAsking;

    /// <summary>A card is turned.</summary>
    bool isPausing;

    bool isRequestedParty;
    bool isRequestedGacha;

    /// <summary>How a draw ended.</summary>
    public enum FinishType
    {
        Close = 0,

        /// <summary>The player draws again, has confirmed it and can pay for it.</summary>
        Gacha = 1,

        Party = 2,
    }

    List<ModelGachaResultItem> GachaResults => gachaResponse.ResultItemList;

    /// <param name="parent">The screen below. It goes while the show plays.</param>
    /// <param name="button">With which it was drawn.</param>
    public IEnumerator SetupForGacha(
        DevelopingResourceLoader loader, AlphaGroup parent, ModelGachaDrawApiResponse response, ModelGachaButton button)
    {
        (resources, parentCanvasGroup, gachaResponse, gachaButtonModel) = (loader, parent, response, button);
        if (GlobalDataManager.I.HasSafeArea)
            GachaStarRoot.AnchoredPosition = new Vector2(0, 500);
        Init();
        SkipButton.Transform.LocalScale = Vector3.Zero;
        CapsuleSigns.Active = false;
        yield return resources.LoadButtonImage(button.ButtonImgId, sprite => GachaButton.ButtonBg!.Sprite = sprite);
        if (GachaButton.ButtonBg!.Get<RawImage>(Scope.Children) is { } medal)
        {
            medal.Object.Active = response.IsMedalMode;
            if (response.IsMedalMode)
                yield return resources.LoadSmallItemTexture(button.TicketId, texture => medal.Texture = texture);
        }

        yield return SetupGachaStage();
    }

    /// <summary>Ends when it has begun to close the panel.</summary>
    /// <param name="onFinish">Runs just before. After several prizes, and before another draw, the screen is covered then.</param>
    public IEnumerator PlayForGacha(Action<FinishType>? onFinish)
    {
        var count = GachaResults.Count;
        SoundManager.I.RequestBGM("BGM_00000001", 0.1f, 0, MusicPriority);
        Stage.RequestPlay(count);
        yield return parentCanvasGroup.FadeTo(0, 0.5);
        ScreenTransitionManager.I.Uncover(CoverTime);
        if (count > 1)
            OpenCloseSkipButton(true);
        yield return ShowPrizes(count);
        yield return count == 1 ? OfferMore() : WaitForTap();

        InputLocker.Hold(this);
        parentCanvasGroup.Alpha = 1;
        Stage.RequestIdle();
        SoundManager.I.StopBGM(1, 0.5f, MusicPriority);
        var type = isRequestedGacha ? FinishType.Gacha : isRequestedParty ? FinishType.Party : FinishType.Close;
        if (type == FinishType.Gacha || count > 1)
        {
            Cover();
            yield return Wait.Seconds(CoverTime);
        }

        onFinish?.Invoke(type);
        Close();
    }

    /// <summary>Asks whether to draw again, and sees whether the player can pay.</summary>
    public void OnClickGacha()
    {
        if (!IsPlayingEvent && !isRequestedGacha && !isAsking)
            Run(ConfirmDraw());
    }

    public void OnClickJewel() => GoldShop.Open(this);

    public void OnClickParty()
    {
        if (!IsPlayingEvent)
            isRequestedParty = true;
    }

    /// <summary>A card is turned and waits for its window.</summary>
    public void OnPause()
    {
        Stage.Pause(GachaResults.Count);
        isPausing = true;
    }

    IEnumerator ShowPrizes(int count)
    {
        for (var i = 0; i < count && !isRequestedForceSkip; i++)
        {
            yield return Wait.Seconds(0.3);
            yield return SetupOneGachaResult(i, GachaResults[i]);
            while (!isPausing && !isRequestedForceSkip && Stage.BaseAnimator.State.Time < 1)
                yield return null;
            if (isRequestedForceSkip)
                yield break;
            yield return ShowResultWindowForGacha(GachaResults[i]);
            RotateCoinIfNeed();
            if (i == count - 1)
                break;

            isRequestedSkip = false;
            yield return WaitForTap();
            isPausing = false;      // the next card may stop while this window still closes
            if (jobFaces[i] is var face && face != null)
                Stage.Gacha!.GetTargetSlab(count).Slabs[i].SetResultTexture(face);
            Stage.Resume(count);
            yield return CloseResultWindowForGacha();
            Init();
        }

        OpenCloseSkipButton(false);
    }

    IEnumerator WaitForTap()
    {
        NextText.Object.Active = true;
        while (!isRequestedSkip && !isRequestedForceSkip)
            yield return null;
        NextText.Object.Active = false;
    }

    IWaitable? CloseResultWindowForGacha() =>
        Array.Find((ResultWindow[])[PanelRecipe, PanelFood, PanelJob, PanelOrb], static window => window.Object.Active) is { } shown ? shown.Close() : null;

    /// <summary>After a single prize the player can draw again, go to the party, or back.</summary>
    IEnumerator OfferMore()
    {
        FirstJobHelp.Open(GachaResults);
        OfferEnd(BackButton);
        GachaButton.Transform.ScaleTo(1, ButtonTime);
        PartyButton.Transform.ScaleTo(1, ButtonTime);
        if (GachaButton.ButtonIcon != null)
            GachaButton.ButtonIcon.Transform.ScaleTo(new Vector3(-1.2f, 1.2f, 1.2f), 0.5).Loops(-1, Loop.BackAndForth);
        while (!isRequestedClose && !isRequestedParty && !isRequestedGacha)
            yield return null;
    }

    IEnumerator ConfirmDraw()
    {
        using var input = InputLocker.Hold(this);
        var isMedalMode = gachaResponse.IsMedalMode;
        isAsking = true;
        yield return DrawQuestion.Ask(
            gachaButtonModel, this, isMedalMode ? null : gachaResponse.GachaTicketList, isMedalMode ? gachaResponse.UserMedal : null, OnClickJewel,
            () => isRequestedGacha = true);
        isAsking = false;
    }

    /// <summary>The stage lives on, and tells this panel nothing more.</summary>
    void ForgetDraw()
    {
        if (gachaResponse.IsValid && resources.HasStage && Stage.Gacha != null)
            Stage.Gacha.GetTargetSlab(GachaResults.Count).OnPause -= OnPause;
    }
}
