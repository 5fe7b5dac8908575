using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The title screen: its logo comes, and then a tap anywhere leads on.</summary>
public sealed class PanelTitle : PanelBase
{
    const float LogoTime = 0.5f;

    [Stored] public AlphaGroup TitleLogo;

    /// <summary>The version follows what stands there.</summary>
    [Stored] public Label VersionInfoText;

    /// <summary>Begins the move of an account to this device.</summary>
    [Stored] public SceneObject AdvancedLoginButton;

    TweenSequence? entrance;

    /// <summary>What a tap does once the logo is there.</summary>
    public Action? OnNext { get; set; }

    public void StartAnimation()
    {
        var logo = TitleLogo.Transform;
        (logo.LocalScale, TitleLogo.Alpha) = (new Vector3(1.5f), 0);
        entrance = new TweenSequence()
            .Append(logo.ScaleTo(1, LogoTime).Ease(Ease.OutQuad))
            .Append(TitleLogo.FadeTo(1, LogoTime).Ease(Ease.OutQuad));
    }

    /// <summary>The logo takes a somersault, and then it goes on as by a tap.</summary>
    public void EndAnimation()
    {
        const double turn = 0.2;
        entrance = null;
        var logo = TitleLogo.Transform;
        new TweenSequence()
            .Interval(turn).Append(logo.LocalTurnTo(new Vector3(0, 0, 180), turn))
            .Interval(turn).Append(logo.LocalTurnTo(Vector3.Zero, turn))
            .Interval(turn).OnComplete(() => OnNext?.Invoke()).On(this);
    }

    /// <summary>The first tap only ends the entrance.</summary>
    public void OnStart()
    {
        if (entrance is { Waiting: true })
            entrance.Complete();
        else if (entrance is not null)
            OnNext?.Invoke();
    }

    public void OnClickInformation() => Run(OpenNews());

    /// <summary>Whoever has an account here can't take over another.</summary>
    public void ShowTakeover(bool isShown) => AdvancedLoginButton.Active = isShown;

    public void ToggleAdvancedForm() => ShowPanel<PanelTakeover>();

    public void OnClickCacheDelete() => UIManager.I.OpenDialogCleanCache();

    public override void OnPressBackKey() => Device.Quit();

    protected override void OnCreated()
    {
        base.OnCreated();
        VersionInfoText.Text += Device.VersionName;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        UIManager.I.OpenTapReaction();
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        UIManager.I.CloseTapReaction();
    }

    IEnumerator OpenNews()
    {
        using var input = InputLocker.Hold(this);
        var request = NetworkManager.Request(new WebviewGetNewsUrlApi());
        yield return request;
        if (request.Response?.NewsUrl is { } page)
            yield return new WaitForCallback(done => UIManager.I.CreateWebPage(page.Url, false, WebviewType.News, done));
    }
}
