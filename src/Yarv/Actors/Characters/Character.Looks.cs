using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// Whether the character is seen, in which order it is drawn, and in which colours.
public abstract partial class Character
{
    /// <summary>In seconds.</summary>
    const float CullingFadeTime = 0.5f;

    bool isVisible = true;
    bool isCulled;
    bool wasInsideCulling;
    int currentSortingOrder;

    /// <summary>Shown, unless <see cref="Invisible"/> is locked.</summary>
    public override bool IsVisible => isVisible;

    /// <summary>Visible, and not beyond the edge of the view. Whoever is out of it isn't heard either.</summary>
    public bool IsInView => isVisible && !isCulled;

    public override bool IsPlayableEffect => IsInView;

    /// <summary>Nothing at all hides it.</summary>
    protected bool IsShown => IsInView && !Invisible.IsLocked;

    /// <summary>Hides the character as long as anybody holds it.</summary>
    public Locker Invisible { get; private set; } = null!;

    /// <summary>The monster hides by its own doing.</summary>
    public bool IsInvisible { get; set; }

    /// <summary>The character doesn't fade away at the edge of the view.</summary>
    public bool IsIgnoreCulling { get; set; }

    /// <summary>The player's own characters and those of screens never fade at the edge of the view.</summary>
    bool IsCullable => CharacterType is not (CharacterControlType.User or CharacterControlType.UIActor);

    /// <summary>In the view, as measured last.</summary>
    public bool IsInsideCullingNow { get; private set; }

    public SkinnedRenderer? MySkinnedMeshRenderer { get; private set; }

    public Bounds MeshLocalBounds => MySkinnedMeshRenderer == null ? Bounds.Empty : MySkinnedMeshRenderer!.LocalBounds;

    /// <summary>What the shaders are told about this one character.</summary>
    public PropertyBlock MaterialPropertyBlock { get; private set; } = null!;

    /// <summary>Finds the character's depth. Without it the depth stays.</summary>
    public Func<Character, float>? PositionZ { get; set; }

    public CharacterShadow? Shadow { get; private set; }

    /// <summary>Burns behind the character until it gets another one or none.</summary>
    public EffectController? BackgroundEffect
    {
        get;
        set
        {
            if (value == field)
                return;
            DestroyEffectData(field);
            field = value;
            if (value != null)
                value.IsLoop = true;
        }
    }

    public static float DepthOfController(Character character) =>
        character.Controller == null ? character.Transform.Position.Z : character.Controller!.GetPositionZ();

    /// <summary>Takes an effect away, if there is one.</summary>
    public static void DestroyEffectData(EffectController? effect)
    {
        if (effect == null)
            return;
        effect.ParentTransform = null;
        EffectManager.I.Destroy(effect);
    }

    public void EnableCharacter() => SetVisible(true);

    public void DisableCharacter() => SetVisible(false);

    public virtual void SetVisible(bool argIsVisible)
    {
        isVisible = argIsVisible;
        UpdateVisible();
    }

    public void UpdateVisible() => UpdateVisible(IsShown);

    public virtual void UpdateVisible(bool isVisibleTmp)
    {
        if (MySkinnedMeshRenderer != null)
        {
            MySkinnedMeshRenderer!.Enabled = isVisibleTmp;
            if (CharacterType != CharacterControlType.User)
                ToEnemyColliderController.TrySetEnabled(isVisibleTmp);
        }

        if (EquipController is not null)
            UpdateVisibleWeapon(isVisibleTmp);
        if (Shadow != null)
            Shadow!.Object.Active = isVisibleTmp;
        if (LabelLevelAndName != null && LocalPlayer.MainChara() == null)
            LabelLevelAndName!.Object.Active = isVisibleTmp;
        foreach (var effect in associatedPlayingEffect)
            effect.SetVisible(isVisibleTmp);
    }

    public virtual void UpdateVisibleWeapon(bool isVisibleTmp) => EquipController?.SetActive(isVisibleTmp);

    /// <summary>An enemy that has just been built appears at once, or waits unseen for the camera.</summary>
    public void SetUpFinishCulling()
    {
        if (IsIgnoreCulling)
            return;
        MeasureCulling();
        Cull(!IsInsideCullingNow, 0);
    }

    /// <summary>For characters of screens, which the main camera doesn't see. Also in events, when nobody else is shown again.</summary>
    public void LeaveCulling()
    {
        IsIgnoreCulling = true;
        if (isCulled)
            Cull(false, 0);
        if (!isVisible)
            SetAlpha(1);        // or he would come back by himself before his screen shows him
    }

    /// <summary>Part of the character is in the main camera's view.</summary>
    public bool IsInsideCulling()
    {
        if (!CameraManager.IsValid || CameraManager.I.MainCamera == null)
            return false;
        var camera = CameraManager.I.MainCamera;
        if (!camera.MyCamera.Orthographic || MySkinnedMeshRenderer == null)
            return true;
        var bounds = MySkinnedMeshRenderer.Bounds;
        return Rect.Between(bounds.Min.AsVector2(), bounds.Max.AsVector2()).Overlaps(camera.CullingRect);
    }

    /// <summary>Takes the place in the middle of the scene that the character's kind has.</summary>
    public void UpdatePositionZ()
    {
        var position = Transform.Position;
        Transform.Position = position with { Z = PositionZ?.Invoke(this) ?? position.Z };
        if (Controller != null && Controller.GetSortingOrder() is var order && order != currentSortingOrder)
            SetSortingOrder(order);
    }

    public virtual void SetSortingOrder(int orderId)
    {
        currentSortingOrder = orderId;
        if (MySkinnedMeshRenderer != null)
            MySkinnedMeshRenderer!.Order = orderId;
        EquipController?.SetSortingOrder(orderId);
    }

    public void SetSortingLayerId(int sortingLayerID)
    {
        if (MySkinnedMeshRenderer == null)
            return;
        MySkinnedMeshRenderer!.SortingLayerId = sortingLayerID;
        EquipController?.SetSortingLayerId(sortingLayerID);
    }

    public void SetColor(Color mulColor, Color addColor)
    {
        MaterialPropertyBlock.Set(BodyShader.Color, mulColor);
        MaterialPropertyBlock.Set(BodyShader.AddColor, addColor);
        EquipController?.SetColor(mulColor, addColor);
    }

    public void SetPositionOffset(Vector3 offset)
    {
        MaterialPropertyBlock.Set(BodyShader.PositionOffset, new Vector4(offset, 0));
        EquipController?.SetPositionOffset(offset);
    }

    public void ApplyMaterialPropertyBlock()
    {
        if (MySkinnedMeshRenderer != null)
            MySkinnedMeshRenderer!.SetBlock(MaterialPropertyBlock);
    }

    /// <summary>Only what the character wears and holds has an outline then.</summary>
    /// <param name="outlineSize">Width of the line in pixels.</param>
    public void SetupOutline(float outlineSize)
    {
        OutlineController?.Cleanup();
        OutlineController = null;
        EquipController?.SetOutline(outlineSize);
    }

    /// <summary>Kinds with an outline of their own make it here.</summary>
    /// <param name="renderTextureSize">Of the picture that the line is drawn from.</param>
    /// <inheritdoc cref="SetupOutline(float)"/>
    public virtual void SetupOutline(float outlineSize, int renderTextureSize) => SetupOutline(outlineSize);

    /// <summary>Shows or hides the mark of the character's target.</summary>
    public virtual void SetActiveSight(bool active)
    {
    }

    public virtual void CreateShadow()
    {
        if (Shadow == null && Controller.Alive() is not AIController { IsInvisibleShadow: true })
            CharacterManager.I.CreateCharacterShadow(this);
    }

    public void AttachShadow(CharacterShadow argShadow)
    {
        RemoveShadow();
        Shadow = argShadow;
        argShadow.Setup(this);
    }

    public void RemoveShadow()
    {
        if (Shadow != null)
            Shadow!.Cache();
        Shadow = null;
    }

    /// <summary>The ground under the character; null in the air.</summary>
    public Hit2D? GetRaycastHitForShadow() => StageHitCheck.CenterCastHit is { Collider: not null } hit ? hit : null;

    /// <summary>The camera turns to the character's target.</summary>
    public virtual void TargetSceneStart() => BackgroundEffect = null;

    protected override void OnBeforeRender(Camera camera) => ApplyMaterialPropertyBlock();

    void SetSorting(int layerId, int order)
    {
        SetSortingOrder(order);
        SetSortingLayerId(layerId);
    }

    void ResetLooks()
    {
        Invisible = new Locker(UpdateVisible);
        isCulled = false;
        BaseMulColor = Color.White;
        BaseAddColor = default;
        SetVisible(true);
    }

    void CleanupLooks()
    {
        Tween.Kill(this);
        SetVisible(false);
        IsIgnoreCulling = IsInsideCullingNow = wasInsideCulling = false;
        turnedLeft = null;
        MaterialPropertyBlock = null!;
        if (MySkinnedMeshRenderer != null)
            MySkinnedMeshRenderer!.SetBlock(null);      // or the pool would keep the pictures of body and clothes
        BackgroundEffect = null;
        AnimationController?.Cleanup();
        AnimationController = null!;
        StateParam.InitAnimator();
    }

    void MeasureCulling() => IsInsideCullingNow = wasInsideCulling = IsInsideCulling();

    /// <summary>Fades characters away that leave the view, and back in. The player's own stay.</summary>
    void OnLateUpdateFade()
    {
        if (CharacterType == CharacterControlType.UIActor || LocalPlayer.User() is { IsFadeOutForEvent: true })
            return;
        if (IsIgnoreCulling)
        {
            if (BaseMulColor.A <= 0 && !IsInvisible)
            {
                isCulled = false;
                FadeIn(CullingFadeTime);
            }

            IsInsideCullingNow = true;
        }
        else if (CharacterType != CharacterControlType.User && isCompleteSetup)
        {
            IsInsideCullingNow = IsInsideCulling();
            if (IsInsideCullingNow != wasInsideCulling)
                Cull(!IsInsideCullingNow, CullingFadeTime);
        }

        wasInsideCulling = IsInsideCullingNow;
    }
}
