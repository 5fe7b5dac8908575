using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>
/// The map of a province, from which a taxi takes the player to a stop. Players who want to meet share a number for their ride. The map stands
/// in the world behind the interface, so the phone makes room for it.
/// </summary>
public sealed partial class PanelSmartPhoneTaxi : PanelSmartPhoneBase
{
    const int FirstProvinceId = 1;

    /// <summary>Zoom for each pixel by which two fingers part in a second.</summary>
    const float PinchZoom = 0.1f;

    const float BobHeight = 5;

    /// <summary>Takes the fingers that move the map.</summary>
    [Stored] public Scroller BgScroller;

    /// <summary>Copied into the world for each visit.</summary>
    [Stored] public TaxiMapDisplay MapDisplayObj;

    /// <summary>Bobs in the sea.</summary>
    [Stored] public RectTransform DolphineIcon;

    TaxiMapDisplay? mapDisplay;
    Routine? work;
    Tween? bobbing;
    Vector2? touchPosOld;

    /// <summary>Players are to meet: rides go by number.</summary>
    public bool IsMeeting { get; set; }

    /// <summary>From 0 for all of the map to 1.</summary>
    public float ZoomRate { get; private set; }

    /// <summary>The province on whose map the player is shown.</summary>
    static int MyProvinceID
    {
        get
        {
            var global = GlobalDataManager.I;
            return global.ResumeProvinceID != 0 ? global.ResumeProvinceID
                : MasterDataManager.I.MasterProvinces.Get(global.CurrentProvinceID).IsDisplayableTaxi() ? global.CurrentProvinceID
                : FirstProvinceId;
        }
    }

    /// <summary>Where he is, or was when he left that province.</summary>
    static Vector2 MyPosition =>
        GlobalDataManager.I.CurrentProvinceID == GlobalDataManager.I.ResumeProvinceID && LocalPlayer.MainChara() is { } player
            ? player.GetPosition2D()
            : GlobalDataManager.I.ResumeProvincePosition;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        BgScroller.OnPointerDown = place => touchPosOld = place;
        BgScroller.OnPointerUp = _ => touchPosOld = null;
        BgScroller.OnPinch = change => SetZoomRate(ZoomRate + (float)Clock.Delta * change * PinchZoom);
        work = Run(Prepare());
        Run(Await());

        IEnumerator Await()
        {
            yield return work;
            onComplete?.Invoke();
        }
    }

    /// <summary>The handler of the buttons beside the map.</summary>
    public void OnClickZoom(float value) => SetZoomRate(ZoomRate + value);

    /// <summary>Back to the choice between the ways to meet, or out.</summary>
    public void OnClickBack()
    {
        if (IsMeeting && !isMenuOpen)
            OpenMeetingMenu();
        else if (Owner != null && Owner.OpendDirectoryAppType == SmartPhoneButtonFlag.Map)
            Owner.AllClose();
        else
            Close();
    }

    public override void OnPressBackKey()
    {
        if (PayConfirmDialog.Object.Active)
            PayConfirmDialog.OnClickNo();
        else if (AreaChangeDialog.Object.Active)
            OnClickCloseAreaSelect();
        else if (IsOpened)
            OnClickBack();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (touchPosOld is { } old && mapDisplay != null && Input.Touches is [var finger])
            Drag(old, finger.Position);
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        Cleanup();
    }

    protected override void OnDestroyed()
    {
        Cleanup();
        base.OnDestroyed();
    }

    IEnumerator Prepare()
    {
        bobbing = DolphineIcon.AnchorTo(Axis.Y, BobHeight, 1).Relative().Ease(Ease.InOutQuad).Loops(-1, Loop.BackAndForth);
        mapDisplay = Instantiate(MapDisplayObj, UIManager.I.Transform);
        mapDisplay.Object.Active = true;
        if (IsMeeting)
            OpenMeetingMenu();
        var arrivals = GlobalDataManager.I.RequestUpdateArrivalProvinces();
        CreateQuestButtons();
        CreateClouds();
        yield return arrivals;
        yield return SetupMapRoutine(MyProvinceID);
        yield return SetupEventBanner();
        MakeRoom(true);
    }

    /// <summary>Moves the map so that what was under the finger stays there.</summary>
    void Drag(Vector2 from, Vector2 to)
    {
        if (FindOnMap(to) is not { } place)
            return;
        if (FindOnMap(from) is { } before)
            mapDisplay!.SetVelocity((before - place) / (float)Clock.Delta);
        touchPosOld = to;
    }

    Vector3? FindOnMap(Vector2 screen)
    {
        var ray = mapDisplay!.DisplayCamera.Ray(screen);
        return ray.Meet(Vector3.Zero, -Vector3.UnitZ) is { } distance ? ray.At(distance) : null;
    }

    void SetZoomRate(float rate)
    {
        ZoomRate = float.Clamp(rate, 0, 1);
        if (mapDisplay != null)
            mapDisplay.SetZoomRate(ZoomRate);
    }

    /// <summary>The map is seen where the phone was, and no field behind it.</summary>
    void MakeRoom(bool isForMap)
    {
        if (Owner != null)
            Owner.SmartPhone.Object.Active = !isForMap;
        var hidesField = !isForMap && CameraManager.IsValid && CameraManager.I.MainCamera.Alive() is { } field && !field.MyCamera.Enabled;
        UIManager.I.UICamera.Clear = hidesField ? ClearMode.Colour : ClearMode.Depth;
        UIManager.I.MessageBalloons.SetVisible(!isForMap);
    }

    /// <summary>Gives back all that stands in the world or was loaded. A second time does nothing.</summary>
    void Cleanup()
    {
        if (mapDisplay == null)
            return;
        TakeBackNumber();
        work?.Stop();
        zoom?.Kill();
        bobbing?.Kill();
        OnClickCloseAreaSelect();
        PanelSelectNumberDialog.ClosePanel();
        CleanupMap();
        mapDisplay.Cleanup();
        Destroy(mapDisplay.Object);
        naviDataHolder.Release();
        if (UIManager.IsValid)
            MakeRoom(false);
    }
}
