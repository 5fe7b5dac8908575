/*
 * Loads the sky and the screen effects as children of the manager, and runs the effects that show
 * the last picture again. Such an effect first has a camera copy its picture into ScreenCapture,
 * waits for the end of the frame, and only then becomes visible. A skill's zoom also borrows the
 * field camera's settings, which SkillView puts back. The effects and the sky are null until
 * loaded, so the methods check for that.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// What lies before and behind the whole view: sky and clouds, and pictures of the view itself.
public sealed partial class CameraManager
{
    const float SkillCameraSize = 4;
    const float SkillZoomIn = 0.125f;
    const float SkillZoomHold = 0.5f;
    const float SkillZoomOut = 0.5f;

    /// <summary>
    /// Set only while a skill zooms. CameraActionEventPosition then answers with it, so that
    /// timeline moves reckon from the view before the zoom.
    /// </summary>
    Vector3? beforeSkill;

    /// <summary>What a camera has drawn, for effects that show it again. It changes with the size of the stage.</summary>
    public RenderTexture ScreenCapture { get; private set; } = null!;

    public CaptureMotionBlur? CaptureMotionBlur { get; private set; }

    public CaptureFeedbackBlur? CaptureFeedbackBlur { get; private set; }

    public CaptureScreentone? CaptureScreentone { get; private set; }

    public IntensiveLine? IntensiveLine { get; private set; }

    public SkyPlane? SkyPlane { get; private set; }

    public BGSymbol? BgSymbol { get; private set; }

    public Star? Star { get; private set; }

    public CloudPlane? CloudPlane { get; private set; }

    /// <summary>Loads all that goes with the camera; once, at the start of the game.</summary>
    public IEnumerator LoadAsyncAssetBundles()
    {
        var loads = new List<IWaitable>
        {
            Load<CaptureMotionBlur>(new("cameraeffect", "capturemotionblur.prefab"), false, effect => CaptureMotionBlur = effect),
            Load<CaptureFeedbackBlur>(new("cameraeffect", "capturefeedbackblur.prefab"), false, effect => CaptureFeedbackBlur = effect),
            Load<CaptureScreentone>(new("cameraeffect", "capturescreentone.prefab"), false, effect => CaptureScreentone = effect),
            Load<IntensiveLine>(new("cameraeffect", "intensiveline.prefab"), false, lines => IntensiveLine = lines),
            Load<SkyPlane>(AssetPath.TemplateAt("bg/skyplane"), true, plane => SkyPlane = plane),
            Load<BGSymbol>(AssetPath.TemplateAt("bgsymbol/bgsymbol"), true, symbol => BgSymbol = symbol),
            Load<Star>(AssetPath.TemplateAt("bg/star"), true, star => Star = star),
            Load<CloudPlane>(AssetPath.TemplateAt("bg/cloudplanefine"), true, plane => CloudPlane = plane),
        };
        yield return loads.ToTaskSet();
        // The camera may come before or after the assets. SetMainCamera binds as well, so the sky
        // is bound by whichever is later.
        if (MainCamera != null)
            BindSky(MainCamera.MyCamera);
    }

    public void SetupBGSymbol(int id)
    {
        if (BgSymbol != null)
            BgSymbol!.Setup(id);
    }

    /// <summary>Draws the view close to the player for a special skill. The picture trails until the skill ends.</summary>
    public IEnumerator PlaySkillTween(Action? onComplete = null)
    {
        if (CachedCharacterCamera == null)
        {
            onComplete?.Invoke();
            yield break;
        }

        // Held in a local since CachedCharacterCamera may change during the waits; it is checked
        // again after the first, as the camera may be gone by then.
        var camera = CachedCharacterCamera;
        camera.StartCaptureScreen(false);
        yield return Wait.EndOfFrame;
        ShowFeedbackBlur(0.5f);
        // If a skill or an event already zooms, this zoom is left out, but the blur is shown and
        // onComplete still called.
        if (camera != null && !camera.IsZoomingSkill && !camera.IsZoomingEvent)
            using (new SkillView(camera))
                yield return ZoomToSkill(camera);
        onComplete?.Invoke();
    }

    /// <summary>The picture trails while a monster does its worst.</summary>
    public IEnumerator PlayMonsterSkillTween()
    {
        if (MainCamera == null)
            yield break;
        MainCamera.StartCaptureScreen(false);
        yield return Wait.EndOfFrame;
        // Null keeps the strength that the effect already has.
        ShowFeedbackBlur(null);
    }

    /// <param name="power">How much of the last picture stays; 0 ends it.</param>
    public void EnableMotionBlur(float power)
    {
        if (power <= 0)
            DisableMotionBlur();
        else if (CaptureMotionBlur != null && MainCamera != null)
        {
            MainCamera.StartCaptureScreen(false);
            CaptureMotionBlur.Alpha = power;
            // Shown by a routine at the end of the frame, when there is a picture to show.
            Run(ShowMotionBlur());
        }
    }

    public void DisableMotionBlur()
    {
        if (CaptureMotionBlur == null)
            return;
        CaptureMotionBlur!.Object.Active = false;
        // Ends the request, not always the copying: while the feedback blur is visible,
        // ShowsCaptureOf keeps the main camera's picture coming.
        if (MainCamera != null)
            MainCamera!.StopCaptureScreen();
    }

    /// <summary>Lets lines rush towards the middle of the view.</summary>
    /// <param name="amount">From 1 to 0, which ends them.</param>
    public void ShowSpeedLines(float amount, Color? colour = null)
    {
        if (IntensiveLine == null)
            return;
        IntensiveLine!.SetColor(colour ?? Color.White);
        IntensiveLine.SetAmount(amount);
    }

    /// <summary>An effect still needs what the main camera draws.</summary>
    internal bool ShowsCaptureOf(CameraBase camera) =>
        camera == MainCamera && (IsShown(CaptureFeedbackBlur) || IsShown(CaptureMotionBlur));

    /// <summary>
    /// Also false for an effect that isn't loaded yet.
    /// </summary>
    static bool IsShown(Component? effect) => effect != null && effect.Object.ActiveInTree;

    /// <summary>A presentation may take the view over meanwhile.</summary>
    static IEnumerator ZoomToSkill(CharacterCamera camera)
    {
        // Taken once before the first step, since each step reckons from these and not from the
        // values of the step before.
        var (size, smoothness, offset) = (camera.RestingSize, camera.FollowSmoothness, camera.TrackOwner.OwnerOffset);
        for (var time = 0f; time < SkillZoomIn + SkillZoomHold + SkillZoomOut; time += (float)Clock.Delta)
        {
            Approach(ShareAt(time));
            yield return null;
            // Someone else has cleared the flag or the camera is gone, so no further step may
            // touch the view. The caller's using still cleans up.
            if (camera == null || !camera.IsZoomingSkill)
                yield break;
        }

        // The loop ends at the first time past 1.125 s, without a step at exactly 0, so the
        // resting view is set here.
        Approach(0);

        // Rises for 0.125 s, stays at its height until 0.625 s because Max holds the fall at 0,
        // then falls for 0.5 s. At 0.875 s it is 1 minus the ease at a half.
        static float ShareAt(float time) => time < SkillZoomIn
            ? (float)Ease.Default.At(time / SkillZoomIn)
            : 1 - (float)Ease.Default.At(MathF.Max(0, time - SkillZoomIn - SkillZoomHold) / SkillZoomOut);

        void Approach(float share)
        {
            // The factor shrinks as the view closes in but stops at 0.01, so it doesn't reach 0.
            camera.FollowSmoothness = smoothness * MathF.Max(1 - share, 0.01f);
            camera.UpdateScreenSize(float.Lerp(size, SkillCameraSize, share), 0, Ease.Linear);
            // If the view has shrunk from 8 to 4, the offset is halved too.
            camera.TrackOwner.OwnerOffset = offset * camera.CameraSize / size;      // he keeps his place in the view
            I.ShowSpeedLines(share);
        }
    }

    IEnumerator ShowMotionBlur()
    {
        yield return Wait.EndOfFrame;
        CaptureMotionBlur!.Object.Active = true;
    }

    void ShowFeedbackBlur(float? alpha)
    {
        if (CaptureFeedbackBlur == null)
            return;
        CaptureFeedbackBlur.Object.Active = true;
        CaptureFeedbackBlur.Alpha = alpha ?? CaptureFeedbackBlur.Alpha;
    }

    void CreateCaptureTexture()
    {
        // A stage without area keeps the old texture. Otherwise the old one is destroyed on every
        // resize, so read ScreenCapture anew rather than holding on to it.
        if (Screen.Width <= 0 || Screen.Height <= 0)
            return;
        Destroy(ScreenCapture);
        ScreenCapture = RenderTexture.Create("ScreenCapture", Screen.Width, Screen.Height);
    }

    void BindSky(Camera camera)
    {
        foreach (var follower in (ReadOnlySpan<CameraFollowBehaviour?>)[SkyPlane, BgSymbol, Star, CloudPlane])
            if (follower != null)
            {
                // This also places the follower, so it stands right before it is switched on.
                follower.SetParentCamera(camera);
                follower.Object.Active = true;
            }
    }

    /// <summary>
    /// The property is filled only when the asset has arrived. Effects start inactive and wait to
    /// be shown; the sky's parts start active.
    /// </summary>
    AssetBundleLoading Load<T>(AssetAddress asset, bool isActive, Action<T> onComplete) where T : Component =>
        AssetManager.LoadAsync<SceneObject>(asset, template =>
        {
            var copy = Instantiate(template.Asset, Transform);
            copy.Name = EngineUtility.GetNameWithoutClone(copy.Name);
            copy.Active = isActive;
            onComplete(copy.Get<T>()!);
        });

    /// <summary>Lets a skill have the camera for itself, and gives it back however the skill ends.</summary>
    readonly struct SkillView : IDisposable
    {
        readonly CharacterCamera camera;
        readonly Vector2 smoothness;
        readonly Vector2 offset;

        public SkillView(CharacterCamera camera)
        {
            this.camera = camera;
            // All this must be read before the first step of the zoom changes it.
            I.beforeSkill = camera.Transform.Position;
            (smoothness, offset) = (camera.FollowSmoothness, camera.TrackOwner.OwnerOffset);
            camera.IsZoomingSkill = true;
        }

        public void Dispose()
        {
            // This and the lines belong to the manager, so they are reset even if the camera is
            // gone. The size isn't restored here; the zoom's last step does that.
            I.beforeSkill = null;
            I.ShowSpeedLines(0);
            if (camera == null)
                return;
            (camera.FollowSmoothness, camera.TrackOwner.OwnerOffset) = (smoothness, offset);
            camera.IsZoomingSkill = false;
        }
    }
}
