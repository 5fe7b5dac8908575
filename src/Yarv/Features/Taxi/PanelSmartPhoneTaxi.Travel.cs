/*
 * Takes the player from a tap on the map to a ride. A tapped icon or the event banner ends in
 * Offer, which asks at once about a plain ride, but while IsMeeting first gets a number through
 * CreateMeeting. An entered number goes through SearchMeeting, and both meeting paths end in
 * ConfirmMeeting. Agreeing calls Ride, which closes the phone and then starts the travel;
 * declining calls CloseConfirmation. The field meetingPlace holds the stop of a number made here
 * until Ride clears it or TakeBackNumber withdraws it.
 */
using System.Collections;
using System.Linq;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// Rides: to stops, to event fields, and to where others are. Players who meet share a number of five digits.
public sealed partial class PanelSmartPhoneTaxi
{
    const double MenuFadeTime = 0.5;

    [Stored] public TaxiPayConfirmDialog PayConfirmDialog;

    /// <summary>Offers to make a number, or to enter one.</summary>
    [Stored] public AlphaGroup MeetingRoot;

    /// <summary>Tells what it means to meet.</summary>
    [Stored] public SceneObject WarningRoot;

    [Stored] public SceneObject MeetingNumberRoot;

    /// <summary>One for each digit.</summary>
    [Stored] public Label[] MeetingNumberTexts = [];

    /// <summary>Tells of the event field that is open now.</summary>
    [Stored] public SceneObject BannerRoot;

    [Stored] public LimitTimer BannerTimer;
    [Stored] public LoadAsyncImage BannerImage;

    bool isMenuOpen;

    /// <summary>The stop for which the player has made a number; null once he is on his way there.</summary>
    int? meetingPlace;

    /// <summary>The player chooses the place on the map next.</summary>
    public void OnClickCreateMeeting()
    {
        // With the menu marked as closed, OnClickBack opens it again instead of leaving the panel.
        isMenuOpen = false;
        MeetingRoot.BlocksPointer = false;
        MeetingRoot.FadeTo(0, MenuFadeTime);
    }

    public void OnClickSearchMeeting()
    {
        WarningRoot.Active = true;
        PanelSelectNumberDialog.OpenDialog("待ち合わせ番号を入力", SearchMeeting, () =>
        {
            // Cleanup closes this dialog too, so the callback may come when the panel is already
            // destroyed.
            if (this != null)
                WarningRoot.Active = false;
        }).HoldUntilOpened(InputLocker.Hold(this));
    }

    public void OnTouchEventBanner()
    {
        if (ProvinceScheduler.I.HasEventFastTravelPoint())
            PanelEventListBoard.OpenPanelToTaxi(LightingEventSignageObject.Type.Field, OnClickEventBanner).HoldUntilOpened(InputLocker.Hold(this));
        else
            UIManager.I.OpenDialog("現在移動することの出来る\nイベントフィールドはありません", DialogType.Close);
    }

    void OpenMeetingMenu()
    {
        isMenuOpen = true;
        MeetingRoot.Object.Active = MeetingRoot.BlocksPointer = true;
        MeetingRoot.FadeTo(1, MenuFadeTime);
    }

    void OnClickIcon(TaxiIconBase icon)
    {
        mapDisplay!.SetFocusPosition(icon.TargetPosition, isImmediate: false);
        if (icon is not TaxiIconLandmark stop)
            return;
        // Master can't be null past this test, as IsAvailableFastTravel is false without one.
        if (stop.IsAvailableFastTravel)
            Offer(stop.Master!);
        else
            UIManager.I.OpenDialog("まだ行ったことがない場所です。", DialogType.Close);
    }

    void OnClickEventBanner(int fastTravelId)
    {
        if (FindLandmark(fastTravelId) is { } landmark)
            Offer(landmark);
    }

    void Offer(MasterLandmark landmark)
    {
        if (IsMeeting)
            CreateMeeting(landmark);
        else
            PayConfirmDialog.SetupForTaxi(landmark, () => Ride(landmark.FastTravelId, isMeeting: false), CloseConfirmation);
    }

    void CreateMeeting(MasterLandmark landmark)
    {
        if (InputLocker.IsLocked)
            return;
        // Held until the answer comes, so that no second number is asked for meanwhile. The answer
        // releases it before the test for a destroyed panel, so the early return doesn't leave
        // input locked.
        var input = InputLocker.Hold(this);
        CreateMeetingNumber.Send(landmark.FastTravelId, answer =>
        {
            input.Dispose();
            if (this == null || IsRefused(answer.StatusCode, answer.ErrorMessage))
                return;
            meetingPlace = landmark.FastTravelId;
            ShowNumber(answer.Number);
            ConfirmMeeting(landmark, answer.Number);
        });
    }

    void SearchMeeting(string digits)
    {
        // An empty entry or one with letters doesn't parse and is dropped without a message.
        if (InputLocker.IsLocked || !int.TryParse(digits, out var number))
            return;
        var input = InputLocker.Hold(this);
        SearchMeetingNumber.Send(number, answer =>
        {
            input.Dispose();
            // A refusal gets its dialog from IsRefused; a stop that isn't in the master data ends
            // the search silently.
            if (this != null && !IsRefused(answer.StatusCode, answer.ErrorMessage) && FindLandmark(answer.TravelTo) is { } landmark)
                ConfirmMeeting(landmark, number);
        });
    }

    /// <summary>The ride goes by the number that is shown, whatever is entered meanwhile.</summary>
    void ConfirmMeeting(MasterLandmark landmark, int number)
    {
        PayConfirmDialog.SetupForMeeting(landmark, () => Ride(number, isMeeting: true), CloseConfirmation);
        WarningRoot.Active = true;
    }

    void ShowNumber(int number)
    {
        MeetingNumberRoot.Active = true;
        // Fills the labels from the right and pads with zeros: with five labels, 4072 gives 2, 7,
        // 0, 4 and then 0, which reads 04072.
        for (var place = MeetingNumberTexts.Length - 1; place >= 0; place--, number /= 10)
            MeetingNumberTexts[place].Text = (number % 10).ToString();
    }

    void CloseConfirmation()
    {
        PayConfirmDialog.Object.Active = MeetingNumberRoot.Active = false;
        // After a search the number dialog may still be open, and the warning stays with it until
        // that dialog's own callback hides it.
        WarningRoot.Active = PanelSelectNumberDialog.IsOpen;
        TakeBackNumber();
    }

    /// <summary>Friends who have heard it would wait alone.</summary>
    void TakeBackNumber()
    {
        // An entered number doesn't set meetingPlace, so declining it withdraws nothing.
        if (meetingPlace is { } stop)
            CreateMeetingNumber.TakeBack(stop);
        meetingPlace = null;
    }

    /// <summary>The phone goes away first, or it would lie over the taxi.</summary>
    void Ride(int travelId, bool isMeeting)
    {
        // Must come before CloseConfirmation, whose TakeBackNumber would otherwise withdraw the
        // number this ride goes by.
        meetingPlace = null;
        CloseConfirmation();
        if (Owner.Alive() is not { } phone)
            return;
        if (isMeeting)
            UserManager.I.DisableBeginnerUserNumLimit();
        phone.OnCompleteClose += Go;
        phone.AllClose();

        void Go()
        {
            // Without this, the next complete closing of the same phone would start the ride
            // again.
            phone.OnCompleteClose -= Go;
            // Here travelId is the stop's FastTravelId for a plain ride, but the meeting number
            // when isMeeting is true.
            MmoManager.I.FastTravelTaxi(travelId, isMeeting, FastTravelEventType.Taxi);
        }
    }

    IEnumerator SetupEventBanner()
    {
        var schedules = ProvinceScheduler.I;
        BannerRoot.Active = schedules.HasEventFastTravelPoint() && schedules.GetCurrentEventProvince() is not null;
        if (!BannerRoot.Active || schedules.GetCurrentEventProvince() is not { } open)
            yield break;
        BannerTimer.Setup(open.EndAt);
        var names = AssetPath.EventFieldEventBanner;
        yield return BannerImage.LoadAsync(names.Of(open.ProvinceId));
    }

    static MasterLandmark? FindLandmark(int fastTravelId) =>
        MasterDataManager.I.MasterLandmarks.Values.FirstOrDefault(landmark => landmark.FastTravelId == fastTravelId);

    /// <summary>Tells the player why.</summary>
    static bool IsRefused(int status, string? reason)
    {
        if (status == (int)StatusCode.AppStatusSuccess)
            return false;
        UIManager.I.OpenDialog(string.IsNullOrEmpty(reason) ? "不明なエラーです" : reason, DialogType.Close, onCompleteClose: _ =>
        {
            // The new login waits until the player has closed the message.
            if (status == (int)StatusCode.ErrMeetingNeedUpdateData)
                ResourceVersion.SilentRelogin();
        });
        return true;
    }
}
