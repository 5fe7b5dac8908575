/*
 * Shows a question that springs open, and passes on a single yes or no. Open resets what the last
 * question left behind, fills in the texts and starts the tweens; a click goes through Answer,
 * which closes the window and then calls the matching callback. With dontClose the window stays
 * after the answer, until its user calls Close.
 */
using System;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks whether machines are to be rented, or all capsules opened. Only the first answer counts.</summary>
public sealed class DevelopingMachineBuyWindow : Component
{
    const double OpenTime = 0.25;

    [Stored] public Image Background;
    [Stored] public RectTransform Window;
    [Stored] public Label Desc;

    /// <summary>Says which tickets are used.</summary>
    [Stored] public Label TicketComment;

    [Stored] public Label RentalCountText;

    /// <summary>What the machines bring for the star capsule.</summary>
    [Stored] public Label StarPointTotalText;

    [Stored] public YarvButton NoButton;

    Tween? closing;
    bool isAnswered;
    bool dontAutoClose;

    public Action? OnYes { get; set; }

    public Action? OnNo { get; set; }

    public Action? OnStartClose { get; set; }

    public bool IsOpen => Object.Active && !isAnswered;

    /// <param name="rentalCount">0 when it isn't about machines.</param>
    /// <param name="dontClose">It stays until <see cref="Close"/>, and there is only one answer.</param>
    public void Open(string message, bool showTicketComment, int rentalCount, bool dontClose = false)
    {
        // A closing tween that is still running would hide the window at its end, even though it
        // has been opened anew.
        closing?.Kill();
        (closing, isAnswered, dontAutoClose) = (null, false, dontClose);
        Desc.Text = message;
        TicketComment.Text = MessageManager.I.Get(MessageKey.COREMACHINE_USETICKET);
        TicketComment.Object.Active = showTicketComment;
        NoButton.Object.Active = !dontClose;
        var stars = MasterDataManager.I.MasterGeneralParamLists.GetFirst(GeneralParamsGroupId.DefaultStarPoint)?.Val ?? 0;
        RentalCountText.Text = rentalCount.ToString();
        StarPointTotalText.Text = (stars * rentalCount).ToString();
        RentalCountText.Transform.Parent!.Object.Active = StarPointTotalText.Transform.Parent!.Object.Active = rentalCount > 0;

        Object.Active = true;
        Window.LocalScale = Vector3.Zero;
        Window.ScaleTo(1, OpenTime).Ease(Ease.OutBack);
        Background.Colour = Color.Clear;
        Background.FadeTo(0.75f, OpenTime);
    }

    public void Close()
    {
        // The field stays set after the tween has ended, so until the next Open further calls do
        // nothing, and OnStartClose isn't called twice.
        if (closing is not null || !Object.Active)
            return;
        // Clicks during the closing must not count as answers, even when Close was called from
        // outside.
        isAnswered = true;
        Background.FadeTo(0, OpenTime);
        closing = Window.ScaleTo(0, OpenTime).Ease(Ease.InBack).OnComplete(() => Object.Active = false);
        OnStartClose?.Invoke();
    }

    public void OnClickYes() => Answer(OnYes);

    public void OnClickNo() => Answer(OnNo);

    void Answer(Action? answer)
    {
        if (isAnswered)
            return;
        isAnswered = true;
        if (!dontAutoClose)
            Close();
        // Comes last, so that the callback may call Open again: a Close after it would shut the
        // new question.
        answer?.Invoke();
    }
}
