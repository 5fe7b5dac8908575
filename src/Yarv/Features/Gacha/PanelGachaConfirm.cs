/*
 * Shows the price of a draw beside what the player owns, and reports consent through OnClickOK.
 * Setup picks one of three looks (gold, tickets or medals), writes the question and lights the
 * button by comparing purse and price. Opening and closing are one tween run in two directions,
 * and the medal's picture is kept until the panel is destroyed.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks before a draw, and tells what it costs and what the player has.</summary>
[Template("Gacha/PanelGachaConfirm")]
public sealed class PanelGachaConfirm : PanelBase
{
    const double FadeTime = 0.15;
    const float Small = 0.3f;

    [Stored] public RectTransform RootWindow;
    [Stored] public Label TitleText;
    [Stored] public Image JewelIcon;
    [Stored] public Image TicketIcon;
    [Stored] public RawImage MedalIcon;
    [Stored] public Label DescriptionText;

    // The same, smaller, before what the player has.
    [Stored] public Image MiniJewelIcon;
    [Stored] public Image MiniTicketIcon;
    [Stored] public RawImage MiniMedalIcon;

    [Stored] public Label AmountText;

    /// <summary>Shines only for who can pay.</summary>
    [Stored] public YarvButton OkButton;

    readonly PrizePictures pictures = new();

    public event Action? OnClickOK;

    /// <summary>
    /// Changes the caller's own list. A ticket that expires at this very moment stays, as only
    /// earlier times are removed.
    /// </summary>
    public static void RemoveExpiredTicket(List<GachaTicket> tickets) =>
        tickets.RemoveAll(static ticket => ticket.ExpireAt < TimeManager.I.UtcNow());

    /// <param name="tickets">Loses those that have expired.</param>
    /// <param name="userMedal">What pays for draws with medals.</param>
    public IEnumerator Setup(ModelGachaButton button, List<GachaTicket>? tickets, UserMedal? userMedal, bool isMedalMode)
    {
        // Hidden while Setup works, which for medals includes waiting for a picture. Setup doesn't
        // show it again itself.
        Object.Active = false;
        TitleText.Text = button.Name;
        // IsPaymentTypeEqual also says Ticket for a medal button, so the mode is tested first.
        // Exactly one of the three looks is on, and a paid button of any type but Ticket gets the
        // gold one.
        var isForTickets = !isMedalMode && button.IsPaymentTypeEqual(GachaPaymentType.Ticket);
        var isForGold = !isMedalMode && !isForTickets;
        JewelIcon.Object.Active = MiniJewelIcon.Object.Active = isForGold;
        TicketIcon.Object.Active = MiniTicketIcon.Object.Active = isForTickets;
        MedalIcon.Object.Active = MiniMedalIcon.Object.Active = isMedalMode;
        if (isMedalMode)
        {
            yield return ShowMedals(button, userMedal!);
            yield break;
        }

        // Has to come before the counting: of 3 tickets with 1 expired, ShowPurse gets 2, which is
        // too few for a price of 3.
        RemoveExpiredTicket(tickets!);
        DescriptionText.Text = Ask(isForTickets ? MessageKey.GACHA_CONFIRM_TICKET : MessageKey.GACHA_CONFIRM, button.NeedNum);
        ShowPurse(isForTickets ? tickets!.Count : UserManager.I.Gold, button.NeedNum);
    }

    /// <summary>
    /// Listeners are told before closing begins. Purse and price aren't compared here.
    /// </summary>
    public void OnClickOk()
    {
        OnClickOK?.Invoke();
        Close();
    }

    public void OnClickCancel() => Close();

    /// <summary>
    /// Start values for the open tween, which leads from 0 and 0.3 up to 1 and 1.
    /// </summary>
    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 0;
        RootWindow.LocalScale = new Vector3(Small);
    }

    protected override Tween CreateOpenTween() => Change(1, 1);

    protected override Tween CreateCloseTween() => Change(0, Small);

    protected override void OnDestroyed()
    {
        pictures.CleanupResources();
        base.OnDestroyed();
    }

    /// <summary>
    /// Turns a backslash followed by n, as written in the message, into a real line break, after
    /// the arguments are filled in.
    /// </summary>
    static string Ask(MessageKey question, params object[] args) => MessageManager.I.Get(question, args).Replace("\\n", "\n");

    /// <summary>
    /// Having just the price is enough: 300 for 300 lights the button, 299 doesn't.
    /// </summary>
    void ShowPurse(int amount, int price)
    {
        AmountText.Text = $"{amount:#,0}";
        OkButton.SetLook(amount >= price);
    }

    /// <summary>A medal is drawn larger than the other signs, and its name takes more room.</summary>
    IWaitable? ShowMedals(ModelGachaButton button, UserMedal medal)
    {
        if (button.TicketId != medal.ItemId)
            Log.Error("メダルの種類があっていない！！");
        DescriptionText.Text = Ask(
            MessageKey.MEDALGACHA_CONFIRM_ITEM, MasterDataManager.I.GetMasterDataItem(medal.ItemId)?.Name ?? "", button.NeedNum);
        ShowPurse(medal.Amount, button.NeedNum);
        // Both shifts are added to the present place, so a second medal Setup on the same panel
        // would move them again.
        MedalIcon.RectTransform.AnchoredPosition += new Vector2(-30, 0);
        MedalIcon.Transform.LocalScale = new Vector3(0.85f);
        DescriptionText.RectTransform.AnchoredPosition += new Vector2(-20, 0);
        return pictures.LoadSmallItemTexture(medal.ItemId, texture => MedalIcon.Texture = MiniMedalIcon.Texture = texture);
    }

    /// <summary>
    /// Join runs the scaling beside the fade, so together they take FadeTime once.
    /// </summary>
    TweenSequence Change(float alpha, float size) =>
        new TweenSequence().Append(MyCanvasGroup.FadeTo(alpha, FadeTime)).Join(RootWindow.ScaleTo(size, FadeTime));
}
