using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// Base of the phone's apps. An app grows out of the button that was tapped, explains itself once on each device, and leaves the home screen
/// behind when it closes. The phone destroys it afterwards.
/// </summary>
public abstract class PanelSmartPhoneBase : PanelBase
{
    const string FirstOpenKey = "IsFirstOpenSmartPhone";
    const double GrowTime = 0.25;
    const double AppearTime = 0.16;
    const double LeaveTime = 0.15;

    /// <summary>Of the app's pages in the help; empty if there are none.</summary>
    [Stored] public string HelpKey = "";

    Transform? rootTransform;

    /// <summary>Null for apps that are opened without a phone.</summary>
    public PanelSmartPhone? Owner { get; private set; }

    /// <summary>Gets the app ready. It stays unseen and takes no input until then.</summary>
    /// <param name="root">Where the app grows from, or null for the middle.</param>
    /// <param name="onComplete">Has to be called, or the app never opens.</param>
    public abstract void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete);

    public virtual void OnTouchClose() => Close();

    public override void OnPressBackKey()
    {
        if (IsOpened)
            OnTouchClose();
    }

    /// <summary>Parts of the player's data have changed. The room is told once the phone has closed, or at once without one.</summary>
    public void RequestReloadType(IReadOnlyCollection<ReloadType> reloadTypes)
    {
        if (Owner != null)
            Owner.RequestReloadType(reloadTypes);
        else
            ReloadInfo.Send(reloadTypes);
    }

    public override void DestroyPanel() => Destroy(Object);

    protected void Setup(PanelSmartPhone? panel, Transform? root) => (Owner, rootTransform) = (panel, root);

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        Transform.Position = rootTransform != null ? rootTransform.Position : Vector3.Zero;
        Transform.LocalScale = Vector3.Zero;
    }

    protected override Tween? CreateOpenTween() => new TweenSequence()
        .Append(Transform.ScaleTo(1, GrowTime))
        .Join(Transform.LocalMoveTo(Vector3.Zero, GrowTime))
        .Join(MyCanvasGroup.FadeTo(1, AppearTime));

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        if (HelpKey == "" || Settings.Int(FirstOpenKey + HelpKey, 1) != 1)
            return;
        HelpDialog.OpenDialog(HelpKey);
        Settings.Set(FirstOpenKey + HelpKey, 0);
        Settings.Flush();
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        if (Owner != null && Owner.PanelHome != null)
            Owner.PanelHome.OpenImmediate();
    }

    protected override Tween? CreateCloseTween() => new TweenSequence()
        .Append(Transform.ScaleTo(0.5f, LeaveTime))
        .Join(MyCanvasGroup.FadeTo(0, LeaveTime));

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        Object.Active = false;
    }
}
