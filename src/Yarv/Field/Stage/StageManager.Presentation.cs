using System;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// What a sky brings along: colours, weather before the camera, lights over the screen, music and sounds.
public sealed partial class StageManager
{
    const double BGColorTime = 0.5;

    static readonly int AmbientSkyId = Shader.Id("_AmbientSky");
    static readonly int AmbientGroundId = Shader.Id("_AmbientGround");
    static readonly int AmbientEquatorId = Shader.Id("_AmbientEquator");
    static readonly int FogColorId = Shader.Id("_FogColor");
    static readonly int ProjectorId = Shader.Id("_GlobalProjectorBG");

    static readonly Texture NoProjection = new("NoProjection", 1, 1, [new Color32(0, 0, 0)]);

    /// <summary>In step with <see cref="Timezone"/>.</summary>
    static readonly string[] TimeSounds = Enum.GetNames<Timezone>();

    readonly MoonController moonController = new();
    readonly AssetHolder<Texture> projectorTexture = new();
    readonly AssetHolder<SceneObject> frontWeatherAsset = new();
    readonly AssetHolder<EnvironmentScreenEffectBase> screenEffectAsset = new();
    string? projectorTextureName;
    string currentFrontWeatherName = "";
    string currentScreenEffectName = "";
    string currentBgmName = "";
    bool isEventBGMMode;
    SceneObject? frontWeatherObject;
    Tween? bgColorTweener;

    /// <summary>Projected onto the backdrops where the sky has nothing of its own.</summary>
    [Stored] public Texture? BgDefaultProjectorTexture;

    /// <summary>Tints the whole stage; white as a rule.</summary>
    public Color BGColor { get; private set; } = Color.White;

    public Color AmbientSkyRightColor => light.Right;

    /// <summary>The lights over the screen; none under most skies.</summary>
    public EnvironmentScreenEffectBase? ScreenEffect { get; private set; }

    /// <summary>Tints the stage at once.</summary>
    public void SetBGColor(Color col)
    {
        bgColorTweener?.Kill();
        BGColor = col;
    }

    /// <summary>Lets the tint go.</summary>
    public void TweenBGColor()
    {
        bgColorTweener?.Kill();
        bgColorTweener = Tween.To(this, static stage => stage.BGColor, static (stage, col) => stage.BGColor = col, Color.White, BGColorTime);
    }

    /// <summary>Plays the music of the sky, if that isn't playing.</summary>
    /// <param name="isForced">In any case, as somebody else may have changed the music.</param>
    public void UpdateBGM(bool isForced)
    {
        if (CurrentEnvironment is null || TimeScale <= 0 || isEventBGMMode || !SoundManager.IsValid)
            return;
        var name = CurrentEnvironment.DefaultBgmName ?? "";
        if (name == currentBgmName && !isForced)
            return;
        currentBgmName = name;
        if (name.Length > 0)
            SoundManager.I.RequestBGM(name, 1, 0.5f);
        else
            SoundManager.I.StopBGM(1, 0.5f);
    }

    /// <summary>An event has its own music and sounds, whatever the sky, until <see cref="StopEventBGMMode"/>.</summary>
    /// <param name="timeZone">Sounds of a time of day; empty for silence.</param>
    /// <param name="weather">Sounds of a weather.</param>
    public void StartEventBGMMode(string bgmName, string timeZone, string weather)
    {
        (isEventBGMMode, currentBgmName) = (true, bgmName);
        SoundManager.I.RequestBGM(bgmName, 1, 0.5f);
        SoundManager.I.LoadEnvironment("Time", timeZone);
        SoundManager.I.LoadEnvironment("Weather", weather);
    }

    /// <summary>The sky's own come back.</summary>
    public void StopEventBGMMode() => isEventBGMMode = false;

    /// <summary>Shows or hides the backdrop.</summary>
    public void SetBackGroundActive(bool isActive) => BackGroundManager.SetActive(isActive);

    /// <summary>The next sky asks for its music again.</summary>
    public void ResetBGM() => currentBgmName = "";

    /// <param name="bgChangeTime">Seconds in which the backdrop changes.</param>
    void UpdateEnvDatas(bool isForced, float bgChangeTime)
    {
        ApplyParameter();
        if (CurrentEnvironment is not null)
        {
            UpdateProjector(CurrentEnvironment.Projector ?? "");
            moonController.Setup(nextEnvironment!.MoonTemplateId, nextEnvironment.MoonPower);
            UpdateSounds(CurrentEnvironment.DefaultEnvSound);
            if (CameraManager.IsValid && CameraManager.I.MainCamera != null)
            {
                UpdateFrontWeather(CurrentEnvironment.FrontWeather ?? "");
                UpdateScreenEffect(nextEnvironment.Screen);
            }
        }

        UpdateBGM(isForced);
        BackGroundManager.UpdateBGObject(bgChangeTime);
    }

    /// <summary>Gives the colours to all that is drawn.</summary>
    void ApplyParameter()
    {
        if (CurrentEnvironment is null)
            return;
        var (top, fog) = (light.Top * BGColor, light.Fog * BGColor);
        Shader.Globals.Set(AmbientSkyId, top);
        Shader.Globals.Set(AmbientGroundId, light.Ground * BGColor);
        Shader.Globals.Set(AmbientEquatorId, light.Equator * BGColor);
        Shader.Globals.Set(FogColorId, fog);
        Shader.Globals.Set(
            GraphicsManager.I.PropertyID.GlobalEnvironmentParams, new Vector4(CurrentTimeZone == Timezone.Night ? 1 : 0, 0, 0, 0));
        if (!CameraManager.IsValid)
            return;

        var camera = CameraManager.I;
        if (camera.SkyPlane != null)
        {
            camera.SkyPlane.SetColor(top, light.Right * BGColor, fog);
            camera.SkyPlane.SetMaterial(CurrentEnvironment.SkyTemplateName);
        }

        if (camera.Star != null)
            camera.Star.SetStarPower(light.StarPower);
        if (camera.CloudPlane != null)
        {
            camera.CloudPlane.SetOffset(light.CloudOffset);
            camera.CloudPlane.SetScale(light.CloudScale);
        }
    }

    void UpdateProjector(string name)
    {
        if (projectorTextureName == name)
            return;
        projectorTextureName = name;
        projectorTexture.Release();
        Shader.Globals.Set(ProjectorId, BgDefaultProjectorTexture != null ? BgDefaultProjectorTexture : NoProjection);
        if (name.Length > 0)
            projectorTexture.Load(new("stage/" + name, name + ".png"), static texture => Shader.Globals.Set(ProjectorId, texture));
    }

    /// <summary>
    /// A sky is heard once it can be seen, as the room may ask for another one while the player arrives. Dungeons have no time of day to be heard.
    /// </summary>
    void UpdateSounds(string weatherSound)
    {
        if (isEventBGMMode || !SoundManager.IsValid || BattleSceneManager.IsValid && !BattleSceneManager.I.IsPlaying)
            return;
        var isDungeon = MmoManager.IsValid && MmoManager.I.CurrentRoomType == RoomType.Dungeon;
        SoundManager.I.LoadEnvironment("Time", isDungeon ? "" : TimeSounds[(int)CurrentTimeZone]);
        SoundManager.I.LoadEnvironment("Weather", weatherSound);
    }

    static void SilenceSky()
    {
        if (!SoundManager.IsValid)
            return;
        SoundManager.I.LoadEnvironment("Time", "");
        SoundManager.I.LoadEnvironment("Weather", "");
    }

    void UpdateFrontWeather(string name)
    {
        if (currentFrontWeatherName == name)
            return;
        CleanupFrontWeatherObject();
        currentFrontWeatherName = name;
        if (name.Length == 0)
            return;
        var asset = name.ToLowerInvariant();
        frontWeatherAsset.Load(AssetPath.TemplateAt("bg/" + asset), template =>
        {
            if (CameraManager.I.MainCamera == null)
                return;
            frontWeatherObject = Instantiate(template, CameraManager.I.MainCamera.Transform);
            if (frontWeatherObject.Get<WeatherObject>() is { } weatherObject)
                frontWeatherObject.Transform.LocalPosition = weatherObject.CameraOffset;
        });
    }

    void CleanupFrontWeatherObject()
    {
        currentFrontWeatherName = "";
        frontWeatherAsset.Release();
        Destroy(frontWeatherObject);
        frontWeatherObject = null;
    }

    /// <summary>The old effect fades out before the new one comes.</summary>
    void UpdateScreenEffect(string name)
    {
        if (currentScreenEffectName == name)
            return;
        if (ScreenEffect != null)
        {
            if (!ScreenEffect.IsChanging())
                ScreenEffect.Stop(CleanupEnvironmentScreenEffect);
            return;
        }

        CleanupEnvironmentScreenEffect();
        currentScreenEffectName = name;
        if (name.Length > 0)
            screenEffectAsset.Load(AssetPath.Environment.Of(name), template =>
            {
                ScreenEffect = Instantiate(template, Transform);
                ScreenEffect.Setup();
            });
    }

    void CleanupEnvironmentScreenEffect()
    {
        currentScreenEffectName = "";
        screenEffectAsset.Release();
        EngineUtility.SafeDestroy(ScreenEffect);
        ScreenEffect = null;
    }
}
