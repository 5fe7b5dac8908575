using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The player's phone, held over the field. It can call a taxi; other apps are still to come.</summary>
public sealed class PanelSmartPhone : PanelDisableInput
{
    const double FadeTime = 0.25;

    /// <summary>The phone's body.</summary>
    [Stored] public RectTransform SmartPhone;

    /// <summary>Hours and minutes of the field.</summary>
    [Stored] public Label TimeText;

    /// <summary>Shows while no app is open.</summary>
    [Stored] public SceneObject Home;

    [Stored] public TaxiStops TaxiStops;

    /// <summary>Gets ready what shows first.</summary>
    public IEnumerator Setup()
    {
        CloseImmediate();
        yield break;
    }

    /// <summary>What waits in each app.</summary>
    public void SetBadges(OmbrPhoneGetBadgeListApiResponse badges)
    {
    }

    /// <summary>Takes a picture of the field to hold the phone before.</summary>
    public IEnumerator BackGroundTextureCreate()
    {
        yield break;
    }

    public void OpenAppDirectly(SmartPhoneButtonFlag appType)
    {
        Open();
        if (appType == SmartPhoneButtonFlag.Map)
            OnTouchMap();
    }

    public void OnTouchMap()
    {
        Home.Active = false;
        TaxiStops.Open();
    }

    public void OnTouchClose() => Close();

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 0;
        Home.Active = true;
        TaxiStops.Object.Active = false;
        TimeText.Text = StageManager.IsValid ? $"{StageManager.I.GameHour:D2}:{(int)StageManager.I.GameMinute:D2}" : "";
        if (LocalPlayer.Hud() is { } hud)
            hud.CloseImmediate();
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, FadeTime);

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, FadeTime);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
        if (LocalPlayer.Hud() is { } hud && !LocalPlayer.IsInEvent)
            hud.Open();
    }
}
