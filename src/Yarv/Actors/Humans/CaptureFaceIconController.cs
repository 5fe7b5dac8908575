using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Takes a picture of a human's face as it looks now, with what it wears. The next one is drawn over it.</summary>
public sealed class CaptureFaceIconController(Human owner)
{
    /// <summary>Half the height of what the picture shows.</summary>
    const float ViewSize = 0.7f;

    /// <summary>From the neck: hair and hat fit in.</summary>
    static readonly Vector3 CameraOffset = new(0.02f, 0.46f, -1);

    /// <summary>Of a body that has no bone there.</summary>
    static readonly Vector3 Neck = new(0, 1.45f, 0);

    /// <summary>Nobody else is there.</summary>
    static readonly Vector3 Studio = new(0, -40, 0);

    /// <summary>Null before the first picture is asked for.</summary>
    public RenderTexture? RenderTexture { get; private set; }

    /// <summary>New clothes ask for a new picture, unless one is being taken.</summary>
    public bool IsAutoUpdateEquipArmorTiming { get; private set; } = true;

    /// <param name="onComplete">Called in any case.</param>
    public void Capture(Action? onComplete)
    {
        if (RenderTexture == null)
            RenderTexture = CharacterManager.I.GenerateFaceIconTexture(owner);
        CharacterManager.I.Run(CaptureCharaFace(onComplete));
    }

    public void Cleanup()
    {
        GraphicsManager.I.ReleaseRenderTexture(RenderTexture);
        RenderTexture = null;
    }

    IEnumerator CaptureCharaFace(Action? onComplete)
    {
        IsAutoUpdateEquipArmorTiming = false;
        var builder = owner.EquipController is { IsHD: false } && owner.Builder is HumanBuilder { IsBuilding: false } idle ? idle : null;
        if (builder is not null)
            yield return builder.AllProcessFlags(false).HD(true).Build().End;
        yield return Wait.EndOfFrame;
        if (RenderTexture != null && owner != null)         // it may have gone back to its pool
            Stage();
        if (builder is not null && builder.CharacterInstance != null)
            yield return builder.AllProcessFlags(false).HD(false).Build().End;
        IsAutoUpdateEquipArmorTiming = true;
        onComplete?.Invoke();
    }

    /// <summary>Puts the human before the camera and back within one call, so that nobody sees it leave its place.</summary>
    void Stage()
    {
        var (body, place) = (owner.MySkinnedMeshRenderer!, owner.Transform.Position);
        var (isActive, isLeft, isHeld, headScale) = (owner.Object.Active, owner.IsLeft, owner.HoldDirection, owner.SceneHeadScale);
        var (isShown, material) = (body.Enabled, body.SharedMaterial);
        var (tint, glow) = (owner.BaseMulColor, owner.BaseAddColor);
        try
        {
            owner.Object.Active = body.Enabled = true;
            if (CharacterManager.I.HumanCaptureMaterial != null)
                body.SharedMaterial = CharacterManager.I.HumanCaptureMaterial!;
            owner.EquipController?.SetActive(false);
            owner.PhysicsAnimationController?.SetEnable(false);
            owner.Transform.Position = Studio;
            (owner.HoldDirection, owner.IsLeft, owner.SceneHeadScale) = (false, true, 1);
            owner.FadeIn(0);
            (owner.BaseMulColor, owner.BaseAddColor) = (Color.White, default);      // the icon adds the colours of an ailment by itself
            owner.UpdatePosture();
            owner.PlayAnime(AnimationID.Idle, false);
            owner.FacialController?.ResetDefaultExpression();
            owner.OnLateUpdate();
            Shoot();
        }
        finally
        {
            (owner.BaseMulColor, owner.BaseAddColor) = (tint.Faded(1), glow);
            (owner.IsLeft, owner.HoldDirection, owner.SceneHeadScale) = (isLeft, isHeld, headScale);
            owner.Transform.Position = place;
            owner.UpdatePosture();
            owner.PhysicsAnimationController?.SetEnable(true);
            body.SharedMaterial = material;
            owner.UpdateVisible();
            body.Enabled = isShown;
            owner.Object.Active = isActive;
        }
    }

    void Shoot()
    {
        var camera = new SceneObject("CaptureObj").Add<Camera>();
        var neck = owner.GetKeepTransform("j_head").Alive() is { } bone ? bone.Position : owner.Transform.Position + Neck;
        camera.Transform.Position = neck + CameraOffset;
        (camera.Orthographic, camera.Size, camera.Near) = (true, ViewSize, 0);
        (camera.Clear, camera.Background, camera.Mask) = (ClearMode.Colour, default, 1 << LayerID.PlayerCharacter);
        camera.Target = RenderTexture;
        camera.Render();
        EngineObject.DestroyNow(camera.Object);
    }
}
