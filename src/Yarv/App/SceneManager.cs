using System;
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// Puts one scene in the place of another, and starts the game anew on every return to the title. Scenes lie beside this manager, below
/// the root that outlives them.
/// </summary>
public sealed class SceneManager : SingletonComponent<SceneManager>
{
    public const string SceneBoot = "Boot";
    public const string SceneSchool = "School";
    public const string SceneBattle = "Battle";

    const double FadeTime = 0.25;

    [Stored] public string FirstStartScene = SceneBoot;

    SceneObject? sceneObj;

    public string CurrentScene { get; private set; } = SceneBoot;

    /// <summary>When the scene began.</summary>
    public double SceneStartTime { get; private set; }

    /// <summary>No change of scenes is under way.</summary>
    public bool IsCompleted { get; private set; } = true;

    /// <summary>A return to the title has begun: nothing new is loaded or shown.</summary>
    public bool Reboot { get; private set; }

    /// <summary>Begins the game, at the end of this frame. Whatever there was before is gone then.</summary>
    public static void LoadRoot() => World.Load(Resources.Load<SceneObject>("Scene/Root")!);

    /// <param name="endFunc">Hands values to the new scene before its components start.</param>
    public Routine ChangeScene(string scene, Action? endFunc = null) => Run(ChangeScene_Impl(scene, endFunc));

    /// <summary>The steps of <see cref="ChangeScene"/>, for whoever runs them as a part of its own.</summary>
    public IEnumerator ChangeScene_Impl(string scene, Action? callback = null)
    {
        IsCompleted = false;
        Destroy(sceneObj);
        sceneObj = null;
        SceneObject? template = null;
        yield return AssetManager.LoadAsyncResource<SceneObject>($"Scene/{scene}", loaded => template = loaded?.Asset);
        if (template == null)
            throw new InvalidOperationException($"There is no scene {scene}.");

        sceneObj = Instantiate(template, Transform.Parent);
        callback?.Invoke();
        (CurrentScene, SceneStartTime) = (scene, Clock.Time);
        CrashReporter.SetScene(scene);
        IsCompleted = true;
    }

    /// <summary>Opens another scene beside the present one, with which it has nothing to do. It stays until the return to the title.</summary>
    public void AdditiveScene(string sceneName) => AssetManager.LoadAsyncResource<SceneObject>($"Scene/{sceneName}", loaded =>
    {
        if (loaded is not null)
            Instantiate(loaded.Asset, Transform.Parent);
    });

    /// <summary>Once begun, it can't be begun again.</summary>
    /// <param name="forceTitle">Shows the title also to a known player, who otherwise logs in silently and goes on where he was.</param>
    public void RebootTitle(bool forceTitle)
    {
        if (Reboot)
            return;
        Reboot = true;
        GlobalDataManager.IsForceTitle = forceTitle;
        TimeManager.I.SetTimeScale(1);      // a game that stands still would never be covered
        if (ScreenTransitionManager.IsValid && ScreenTransitionManager.I.CanTransition)
            ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, FadeTime, () => Run(BeginAnew()), isLoad: false);
        else
            Run(BeginAnew());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        NetworkManager.RebootTitle = () => RebootTitle(true);
    }

    protected override void OnDestroyed()
    {
        NetworkManager.RebootTitle = null;
        base.OnDestroyed();
    }

    protected override void OnFirstFrame() => ChangeScene(FirstStartScene);

    IEnumerator BeginAnew()
    {
        UIManager.I.CloseAllDialogForReboot();
        UIManager.I.CreateBootPanel();

        // The scene's routines would go on without what the cancelled loads owe them.
        Destroy(sceneObj);
        yield return null;
        yield return AssetManager.CancelAll();
        AssetManager.ClearMemoryCache();
        Tween.KillAll();
        LoadRoot();
    }
}
