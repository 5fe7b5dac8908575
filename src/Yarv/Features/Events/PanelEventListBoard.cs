/*
 * Lists travel stops as banners and starts the ride to the one tapped. OpenPanel answers a lone
 * stop with a yes-or-no dialog; for other types Show prepares the panel through Setup, which
 * copies the templates, waits for the pictures and captures the background before the slide. A tap
 * then ends either in Travel, which hangs the ride on the end of the closing, or in the caller's
 * onClick, followed by Close. Both paths ask IsOpened first, so taps during the slides do nothing.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Network;

namespace Yarv;

/// <summary>Slides up over everything and lists where one can travel for events: to fields, or to dungeons.</summary>
[Template("PanelEventListBoard")]
public sealed class PanelEventListBoard : PanelDisableInput
{
    const double SlideTime = 0.2;
    const double FadeTime = 0.4;

    /// <summary>
    /// The light starts this far above the middle and ends as far below it: 1600 units in
    /// LightTime.
    /// </summary>
    const float LightTop = 800;
    const double LightTime = 3;

    /// <summary>Below the stage.</summary>
    const float HiddenY = -1100;

    [Stored] public BlurredStage RenderBackGround;
    [Stored] public RectTransform BoardRoot;

    /// <summary>Copied for each way.</summary>
    [Stored] public EventTravelBanner ListItemTemplate;

    /// <summary>Copied for each event that has several.</summary>
    [Stored] public EventTitleRow EventTitleItemTemplate;

    [Stored] public SceneObject NoEventMessageRoot;

    /// <summary>By <see cref="LightingEventSignageObject.Type"/>.</summary>
    [Stored] public PanelFrame[] FrameList = [];

    /// <summary>
    /// Set by the first accepted tap, so that a second can't hang another ride on OnCompleteClose.
    /// </summary>
    bool isTravelling;

    /// <summary>Ends when the board has closed. One stop doesn't need a board: there the player is only asked.</summary>
    public static IEnumerator OpenPanel(LightingEventSignageObject.Type type, int fastTravelId) =>
        type == LightingEventSignageObject.Type.FastTravel ? StartFastTravel(fastTravelId) : Show(type, null).Attend();

    /// <param name="onClick">Gets the stop that the player chooses, in place of a ride.</param>
    public static PanelVisit<PanelEventListBoard> OpenPanelToTaxi(LightingEventSignageObject.Type type, Action<int> onClick) => Show(type, onClick);

    public void OnTouchClose()
    {
        if (IsOpened)
            Close();
    }

    protected override void OnStartOpen()
    {
        // The fade isn't part of the opening tween: the board stands after 0.2 seconds, while the
        // background needs 0.4.
        base.OnStartOpen();
        RenderBackGround.Picture.FadeTo(1, FadeTime);
    }

    protected override Tween CreateOpenTween() => BoardRoot.LocalMoveTo(Axis.Y, 0, SlideTime).Ease(Ease.InOutQuad);

    /// <summary>
    /// Both tweens start together, so closing lasts as long as the longer one, 0.4 seconds, and a
    /// ride chosen on the board waits for that.
    /// </summary>
    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(RenderBackGround.Picture.FadeTo(0, FadeTime))
        .Join(BoardRoot.LocalMoveTo(Axis.Y, HiddenY, SlideTime).Ease(Ease.InOutQuad));

    /// <summary>
    /// A stop without master data gets an empty name, and its banner still appears.
    /// </summary>
    static string NameOf(int stop) => MasterDataManager.I.MasterFastTravels.Get(stop)?.Name ?? "";

    static PanelVisit<PanelEventListBoard> Show(LightingEventSignageObject.Type type, Action<int>? onClick) =>
        UIManager.I.PreparePanel<PanelEventListBoard>(board => board.Setup(type, onClick));

    static IEnumerator StartFastTravel(int fastTravelId)
    {
        // An id that is neither the former place nor in the master data leaves no question, and
        // the coroutine ends without a dialog.
        var question = fastTravelId == LightingEventSignageObject.FormerPlace ? LightingEventSignageObject.ReturnMessage
            : MasterDataManager.I.MasterFastTravels.Get(fastTravelId) is { } stop ? MessageManager.I.Get(MessageKey.CONFIRM_FAST_TRAVEL, stop.Name)
            : null;
        if (question is null)
            yield break;
        var isWanted = false;
        // Waits until the dialog has closed completely, not just for the answer; isWanted keeps a
        // yes until then, and every other way of closing leaves it false.
        yield return new WaitForCallback(done => UIManager.I.OpenDialog(
            question, DialogType.YesNo, () => isWanted = true, onCompleteClose: _ => done()));
        if (isWanted)
            yield return new WaitForCallback(done => MmoManager.I.FastTravelTaxi(fastTravelId, FastTravelEventType.None, _ => done()));
    }

    /// <summary>The board can open when all its pictures are there.</summary>
    IEnumerator Setup(LightingEventSignageObject.Type type, Action<int>? onClick)
    {
        // Puts the board where the opening slide starts; only Y changes.
        BoardRoot.LocalPosition = BoardRoot.LocalPosition with { Y = HiddenY };
        // The place in FrameList must match the number of the type: the frame at (int)type is
        // shown, the others are hidden, and the light below is taken from the same place.
        foreach (var (kind, frame) in FrameList.Index())
            frame.Root.Active = kind == (int)type;
        yield return GlobalDataManager.I.UpdateOpenFieldIds();
        // Spreading runs the iterator to its end, so all banners exist and their loads have been
        // asked for before the first is waited for.
        List<IWaitable> pictures = [.. type == LightingEventSignageObject.Type.Field ? AddEventFields(onClick) : AddDungeons()];
        NoEventMessageRoot.Active = pictures.Count == 0;
        foreach (var picture in pictures)
            yield return picture;
        yield return RenderBackGround.Capture();
        var light = FrameList[(int)type].BgGradationLight;
        light.LocalPosition = light.LocalPosition with { Y = LightTop };
        light.LocalMoveTo(Axis.Y, -LightTop, LightTime).Loops(-1);
    }

    IEnumerable<IWaitable> AddDungeons()
    {
        foreach (var group in DungeonScheduler.I.GetTravelableDungeonGroupIds())
        {
            // The group chooses the picture, but the ride goes to the stop that belongs to it.
            var stop = DungeonScheduler.I.GetFastTravelId(group);
            yield return AddBanner(NameOf(stop), AssetPath.TravelBanner.Dungeon, group, () => Travel(stop, FastTravelEventType.Hier));
        }
    }

    IEnumerable<IWaitable> AddEventFields(Action<int>? onClick)
    {
        // What begins anew after its end stands there once.
        EventProvinceData[] events = [.. ProvinceScheduler.I.GetEventProvinecDataList().DistinctBy(static province => province.Data.ProvinceId)];
        foreach (var province in events)
        {
            AddTitle().Setup(province.MasterProvince?.Name ?? "", province.Data.EndAt);
            // Higher DisplayOrder comes first, and among equals the higher id: (order 5, id 1),
            // (5, 3), (2, 9) are listed as 3, 1, 9.
            foreach (var stop in province.UserMasterFastTravel.OrderByDescending(static stop => stop.DisplayOrder).ThenByDescending(static stop => stop.Id))
                yield return AddBanner(stop.Name, AssetPath.TravelBanner.EventField, stop.Id, () => Choose(stop.Id));
        }

        // The way back is offered only for a ride of one's own, without onClick, and only while
        // the player is in one of the listed provinces.
        if (onClick is not null || !Array.Exists(events, static province => province.Data.ProvinceId == GlobalDataManager.I.CurrentProvinceID))
            yield break;
        AddTitle().Setup("", default);
        yield return AddBanner("元の場所へ", AssetPath.TravelBanner.EventField, 0, () => Travel(LightingEventSignageObject.FormerPlace, FastTravelEventType.None));

        void Choose(int stop)
        {
            if (onClick is null)
                Travel(stop, FastTravelEventType.None);
            else if (IsOpened)
            {
                // The caller gets the stop before closing begins, unlike a ride, which waits for
                // its end.
                onClick(stop);
                Close();
            }
        }
    }

    EventTitleRow AddTitle()
    {
        var row = Instantiate(EventTitleItemTemplate, EventTitleItemTemplate.Transform.Parent);
        row.Object.Active = true;
        return row;
    }

    IWaitable AddBanner(string stopName, AssetKind names, int id, Action onClick)
    {
        var banner = Instantiate(ListItemTemplate, ListItemTemplate.Transform.Parent);
        banner.Object.Active = true;
        return banner.Setup(stopName, names.Of(id), onClick);
    }

    /// <summary>The board goes away first. Of several taps the first counts.</summary>
    void Travel(int fastTravelId, FastTravelEventType eventType)
    {
        if (isTravelling || !IsOpened)
            return;
        isTravelling = true;
        // Stop 0 only closes the board.
        if (fastTravelId != 0)
            OnCompleteClose += () => MmoManager.I.FastTravelTaxi(fastTravelId, eventType);
        Close();
    }
}
