using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>All that a draw of several has brought, and how it goes on.</summary>
[Template("Gacha/PanelGachaResults")]
public sealed class PanelGachaResults : FadingPanel
{
    const int BonusPlace = 10;

    /// <summary>Holds the eleventh prize, which is a gift.</summary>
    [Stored] public RectTransform Item11Root;

    /// <summary>Lies there instead after any other number.</summary>
    [Stored] public RectTransform BlankSpace;

    [Stored] public GachaContentItem Item11;

    /// <summary>Is copied for each of the others.</summary>
    [Stored] public GachaContentItem ItemBase;

    [Stored] public RectTransform ItemRoot;

    /// <summary>The same draw once more. A raw image on it shows the medal that pays.</summary>
    [Stored] public YarvButton GachaButton;

    ModelGachaDrawApiResponse responseModel;
    ModelGachaButton gachaButtonModel;
    Action<CloseType> onComplete = null!;

    /// <summary>How the player has left the list.</summary>
    public enum CloseType
    {
        Close = 0,

        /// <summary>He draws again, has confirmed it and can pay for it.</summary>
        Gacha = 1,

        Party = 2,
    }

    protected override double FadeTime => 0.25;

    /// <param name="resources">Keeps the pictures of the button.</param>
    /// <param name="onComplete">Told once, before the list closes.</param>
    public IEnumerator Setup(PrizePictures resources, ModelGachaDrawApiResponse response, ModelGachaButton button, Action<CloseType> onComplete)
    {
        (responseModel, gachaButtonModel, this.onComplete) = (response, button, onComplete);
        var prizes = response.ResultItemList;
        var hasBonus = prizes.Count == BonusPlace + 1;
        (Item11Root.Object.Active, BlankSpace.Object.Active) = (hasBonus, !hasBonus);
        List<IWaitable> loads = [resources.LoadButtonImage(button.ButtonImgId, sprite => GachaButton.ButtonBg!.Sprite = sprite)];
        for (var i = 0; i < prizes.Count; i++)
        {
            var (row, prize) = (i == BonusPlace && hasBonus ? Item11 : Instantiate(ItemBase, ItemRoot), prizes[i]);
            row.OnClickItem = () => PrizeDetails.Open(this, prize.Item, prize.Job);
            loads.Add(Run(row.Setup(prize)));
        }

        var medal = GachaButton.ButtonBg!.Get<RawImage>(Scope.Children)!;
        medal.Object.Active = response.IsMedalMode;
        if (response.IsMedalMode && resources.LoadSmallItemTexture(button.TicketId, texture => medal.Texture = texture) is { } load)
            loads.Add(load);
        yield return loads.ToTaskSet();
        GachaButton.ButtonIcon!.Transform.ScaleTo(new Vector3(-1.2f, 1.2f, 1.2f), 0.5).Loops(-1, Loop.BackAndForth);
    }

    public void OnClickClose() => Leave(CloseType.Close);

    public void OnClickParty() => Leave(CloseType.Party);

    public void OnClickGacha() => Run(ClickGachaRoutine());

    public void OnClickJewel() => GoldShop.Open(this);

    public override void OnPressBackKey()
    {
        if (!InputLocker.IsLocked && IsOpened)
            OnClickClose();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ItemBase.Object.Active = Item11.Object.Active = false;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        FirstJobHelp.Open(responseModel.ResultItemList);
    }

    void Leave(CloseType type)
    {
        InputLocker.Lock();     // for good
        onComplete(type);
        Close();
    }

    IEnumerator ClickGachaRoutine()
    {
        using var input = InputLocker.Hold(this);
        var isMedalMode = responseModel.IsMedalMode;
        yield return DrawQuestion.Ask(
            gachaButtonModel, this, isMedalMode ? null : responseModel.GachaTicketList, isMedalMode ? responseModel.UserMedal : null, OnClickJewel,
            () => Leave(CloseType.Gacha));
    }
}
