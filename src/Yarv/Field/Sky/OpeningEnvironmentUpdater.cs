using System;
using Engine;

namespace Yarv;

/// <summary>Changes the sky of its field as the player goes on. The sky's own change never goes back, its tint does.</summary>
public sealed class OpeningEnvironmentUpdater : Component
{
    const float ChangeFrom = 20;
    const float ChangeLength = 60;

    static readonly int ChangeRateId = Shader.Id("_ChangeRate");
    static readonly Color Evening = new Color32(203, 180, 133);

    float bgColorChangeRate;
    Color tint = Color.White;

    protected override void OnFrame()
    {
        if (LocalPlayer.MainChara() is not { } player || CameraManager.I.SkyPlane == null)
            return;
        var way = System.Math.Clamp((player.GetPosition2D().X - ChangeFrom) / ChangeLength, 0, 1);
        bgColorChangeRate = MathF.Max(bgColorChangeRate, way);
        CameraManager.I.SkyPlane!.MyMaterialPropertyBlock.Set(ChangeRateId, bgColorChangeRate);
        var stage = StageManager.I;
        if (stage.BGColor != tint && stage.BGColor != Color.White)
            return;     // a scene has darkened the stage, and gives it back white
        tint = Color.Lerp(Color.White, Evening, way);
        stage.SetBGColor(tint);
    }

    protected override void OnDestroyed()
    {
        if (StageManager.IsValid)
            StageManager.I.SetBGColor(Color.White);
        if (CameraManager.IsValid && CameraManager.I.SkyPlane != null)
            CameraManager.I.SkyPlane!.MyMaterialPropertyBlock.Set(ChangeRateId, 0f);
    }
}
