using System;
using Engine;

namespace Yarv;

/// <summary>Covers the phone with the picture of an app that gets ready behind it.</summary>
public sealed class PanelSmartPhoneSplashImage : PanelSmartPhoneBase
{
    const double FadeTime = 0.15;

    [Stored] public SmartPhoneSplash[] Pictures = [];

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        SetSplashImage(SmartPhoneButtonFlag.None);
        onComplete?.Invoke();
    }

    /// <summary>Shows the picture of one app, or none.</summary>
    public void SetSplashImage(SmartPhoneButtonFlag app)
    {
        foreach (var splash in Pictures)
            splash.Picture.Active = (splash.Apps & app) != 0;
    }

    /// <summary>Grows out of the button that was tapped.</summary>
    public void Open(SmartPhoneButtonFlag app, Transform? root)
    {
        Setup(Owner, root);
        SetSplashImage(app);
        Open();
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyCanvasGroup.Alpha = 1;
    }

    protected override void OnCompleteOpenTween()
    {
        if (Owner != null && Owner.PanelHome != null)
            Owner.PanelHome.CloseImmediate();
    }

    protected override void OnStartClose(bool isAllClose)
    {
    }

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, FadeTime);
}
