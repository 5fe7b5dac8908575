using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks before a draw, and tells what it costs and what the player has.</summary>
public sealed class PanelGachaConfirm : PanelBase
{
    const double FadeTime = 0.15;
    const float Small = 0.3f;

    [Stored] public RectTransform RootWindow;
    [Stored] public Label TitleText;
    [Stored] public Label DescriptionText;
    [Stored] public Label AmountText;

    public event Action? OnClickOK;

    static MessageManager Messages => MessageManager.I;

    /// <param name="tickets">Loses those that have expired.</param>
    /// <param name="userMedal">What pays for draws with medals.</param>
    public IEnumerator Setup(ModelGachaButton button, List<GachaTicket>? tickets, UserMedal? userMedal, bool isMedalMode)
    {
        Object.Active = false;
        TitleText.Text = button.Name;
        tickets?.RemoveAll(static ticket => ticket.ExpireAt < TimeManager.I.UtcNow());
        var isForTickets = button.IsPaymentTypeEqual(GachaPaymentType.Ticket);
        DescriptionText.Text = isMedalMode
            ? Messages.Get(MessageKey.MEDALGACHA_CONFIRM_ITEM, MasterDataManager.I.GetMasterDataItem(userMedal!.ItemId)?.Name ?? "", button.NeedNum)
            : Messages.Get(isForTickets ? MessageKey.GACHA_CONFIRM_TICKET : MessageKey.GACHA_CONFIRM, button.NeedNum);
        var amount = isMedalMode ? userMedal!.Amount : isForTickets ? tickets!.Count : UserManager.I.Gold;
        AmountText.Text = amount.ToString("#,0", CultureInfo.InvariantCulture);
        yield break;
    }

    public void OnClickOk()
    {
        OnClickOK?.Invoke();
        Close();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 0;
        RootWindow.LocalScale = new Vector3(Small);
    }

    protected override Tween CreateOpenTween() => Change(1, 1);

    protected override Tween CreateCloseTween() => Change(0, Small);

    TweenSequence Change(float alpha, float size) =>
        new TweenSequence().Append(MyCanvasGroup.FadeTo(alpha, FadeTime)).Join(RootWindow.ScaleTo(size, FadeTime));
}
