using System.Collections;
using Dravik;
using Engine;
using Yarv.Network;

namespace Yarv;

/// <summary>
/// The root of the game. It lies in the root scene with all managers that outlive the scenes, and prepares the screen before the first scene
/// goes on. Its statics survive the return to the title.
/// </summary>
public sealed class Main : BehaviourBase
{
    /// <summary>Longest side of the stage in pixels, by the level that the player has chosen.</summary>
    public const int ScreenSizeHigh = 1920;

    public const int ScreenSizeMiddle = 1440;
    public const int ScreenSizeLow = 1280;

    public static int ScreenSizeMax { get; private set; }

    /// <summary>Where the school opens after the next login. Each login uses it up.</summary>
    public static SchoolSceneState BootSchoolScene { get; set; } = SchoolSceneState.None;

    /// <summary>The screen is ready for the first scene.</summary>
    public static bool IsInitialized { get; private set; }

    protected override void OnFirstFrame()
    {
        SoundManager.CreateObject(Transform.Parent);
        LocalNotificationManager.PickPlayerChara = PickPlayerChara;
        Run(Initialize());
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            UpdateLocalNotification();
    }

    protected override void OnSuspended() => UpdateLocalNotification();

    protected override void OnQuit() => UpdateLocalNotification();

    protected override void OnDestroyed()
    {
        ResourceVersion.I.Cleanup();
        PreDownload.DestroyInstance();
        LoginBonusManager.DestroyInstance();        // the next player may be another
        IsInitialized = false;
    }

    static IEnumerator Initialize()
    {
        var settings = GlobalDataManager.I.SettingManager;
        UIManager.I.CreateBootPanel();
        AttackCollisionManager.I.Setup();
        Clock.FrameRate = settings.TargetFrameRate;
        ResourceVersion.I.RegisterVersionHandler();
        IsInitialized = true;

        yield return Wait.EndOfFrame;
        ScreenSizeMax = System.Math.Max(ScreenSizeHigh, (int)Screen.Native.Y);
        SetupResolution(settings.ResolutionLevel);
    }

    internal static void SetupResolution(GraphicsLevel level)
    {
        var longest = level switch
        {
            GraphicsLevel.Low => ScreenSizeLow,
            GraphicsLevel.Middle => ScreenSizeMiddle,
            GraphicsLevel.High => ScreenSizeHigh,
            _ => ScreenSizeMax,
        };
        Screen.SetResolution(longest * 9 / 16, longest);
    }

    /// <summary>Any of the player's party, to speak to him while the game is closed.</summary>
    static int? PickPlayerChara()
    {
        var user = UserManager.I.MyUser;
        var speaker = user == null ? null : user.GetRandomChara();
        return speaker == null ? null : speaker.DataSet.UserCharacter?.PlayerCharaId;
    }

    /// <summary>Puts off the reminders for players who stay away.</summary>
    static void UpdateLocalNotification()
    {
        if (MasterDataManager.IsValid && MasterDataManager.I.IsInitialize && UserManager.I.MyUserModel is not null)
            LocalNotificationManager.I.UpdateNoLoginNotification();
    }
}
