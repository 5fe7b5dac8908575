using System;
using Engine;

namespace Yarv;

/// <summary>The player's settings, on a page for each topic.</summary>
public sealed class PanelSmartPhoneOption : PanelSmartPhoneBase
{
    [Stored] public PanelSmartPhoneOptionContentBase[] Contents = [];

    /// <summary>One for each page: how its tab looks while it is chosen, and otherwise.</summary>
    [Stored] public SceneObject[] TabOnLooks = [];

    [Stored] public SceneObject[] TabOffLooks = [];

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        foreach (var page in Contents)
            page.Init(this);
        OnClickTab(0);
        onComplete?.Invoke();
    }

    public void OnClickTab(int tab)
    {
        for (var i = 0; i < Contents.Length; i++)
            (Contents[i].Object.Active, TabOnLooks[i].Active, TabOffLooks[i].Active) = (i == tab, i == tab, i != tab);
    }

    /// <summary>Tries out what no page offers yet: the pad follows the finger, one stroke jumps again and again, and the camera keeps a target in view.</summary>
    public void TempOption()
    {
        var settings = GlobalDataManager.I.SettingManager;
        settings.EnabledJumpContinuosly = settings.TrackJumpDabpad = true;
        if (CameraManager.IsValid)
            CameraManager.I.EnabledSecondTarget = true;
    }

    /// <summary>Keeps what was changed on any page.</summary>
    public void SaveSettings()
    {
        foreach (var page in Contents)
            page.OnClose();
        GlobalDataManager.I.SettingManager.Save();
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        SaveSettings();
    }
}
