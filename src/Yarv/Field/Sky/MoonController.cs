using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Lets moons come and go with the sky.</summary>
public sealed class MoonController
{
    const double FadeTime = 0.5;

    readonly AssetHolder<Moon> asset = new();
    int currentId;
    float currentPower;
    float power;
    Moon? moon;
    Tween? fade;

    /// <summary>To be called again and again: what can't be done yet is done later.</summary>
    /// <param name="id">0 for no moon.</param>
    /// <param name="percent">More than 100 for a red one.</param>
    public void Setup(int id, int percent)
    {
        if (moon != null && CameraManager.IsValid && CameraManager.I.MainCamera != null)
            moon.SetParentCamera(CameraManager.I.MainCamera.MyCamera);
        var wanted = id == 0 ? 0 : percent / 100f;
        if (fade is { Waiting: true } || asset.IsLoading || id == currentId && wanted == currentPower)
            return;
        if (moon != null && (id != currentId || wanted <= 0))
            Fade(power, 0, Cleanup);
        else if (moon != null)
            Fade(0, currentPower = wanted, null);
        else
            Create(id, wanted);
    }

    /// <summary>Takes the moon away and forgets it.</summary>
    public void Cleanup()
    {
        fade?.Kill();
        asset.Release();
        EngineUtility.SafeDestroy(moon);
        (moon, currentId, currentPower) = (null, 0, 0);
    }

    /// <summary>One that can't be loaded isn't asked for again before another one was wanted.</summary>
    void Create(int id, float wanted)
    {
        (currentId, currentPower) = (id, wanted);
        if (wanted <= 0)
            return;
        var name = $"moon{id:D2}";
        asset.Load(AssetPath.TemplateAt("bg/" + name), template =>
        {
            moon = EngineObject.Instantiate(template, StageManager.I.Transform);
            Fade(0, wanted, null);
        });
    }

    void Fade(float from, float to, Action? onComplete)
    {
        SetPower(from);
        fade = Tween.To(() => power, SetPower, to, FadeTime).On(moon!).OnComplete(onComplete);
    }

    void SetPower(float value)
    {
        power = value;
        if (moon != null)
            moon.SetMoonPower(value);
    }
}
