using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A sign that lights up when the player's character comes near it, and then has two buttons: one over its logo and one over its light.
/// Subclasses say what a tap on either does.
/// </summary>
public abstract class LightingPlacementObjectBase : PlacementObject
{
    const float PopTime = 0.2f;

    /// <summary>Seconds after a fight in which a tap may still be meant for the enemy.</summary>
    const double FightEcho = 1;

    /// <summary>Of a stand, in the world. A tap above it is for the button over its light.</summary>
    static readonly Vector2 StandSize = new(3, 3);

    /// <summary>Half of what somebody before the sign hides of it.</summary>
    const float BodyReach = 0.6f;

    static readonly int IsOpenParameter = Crc32.Of("isOpen");

    /// <summary>Without one the sign never lights up, and its buttons do nothing.</summary>
    [Stored] public Renderer? LightMeshRenderer;

    [Stored] public Animator LogoAnimator;
    [Stored] public Color LightDefaultColor = new Color32(0, 0, 0, 128);
    [Stored] public Color LightIlluminanceColor = new Color32(112, 193, 97, 128);

    /// <summary>Seconds in which the light comes up.</summary>
    [Stored] public float ColorChangeInTime = 1;

    [Stored] public float ColorChangeOutTime = 0.5f;

    /// <summary>In the world, whatever the size of the sign.</summary>
    [Stored] public float LogoScale = 1.3f;

    /// <summary>On the canvas, before the scale of the sign.</summary>
    [Stored] public Vector2 LightButtonSize;

    /// <summary>From the light, in stage pixels.</summary>
    [Stored] public Vector2 LightButtonOffset;

    static LightingPlacementObjectBase? lit;

    readonly PropertyBlock lightBlock = new();
    readonly FloatingButton lightButton = new("FieldEventButton");
    FloatingButton logoButton = null!;
    Vector3 logoRest;
    Vector3 lightRest;
    Color color;
    Tween? glow;
    TweenSequence? press;
    LockingContext? pressHold;
    bool isLit;
    bool isForceOpen;
    bool isFingerAway;
    double fightEnd = double.NegativeInfinity;

    /// <summary>The button over the sign that lights up. Null without one.</summary>
    public static RectTransform? LitButton => lit != null && lit.logoButton.Panel != null ? lit.logoButton.Panel.MyRectTransform : null;

    /// <summary>The player's character stands before the sign.</summary>
    public bool IsOpen { get; set; }

    PressedPart LightPart => new(LightMeshRenderer!.Transform, lightRest);

    /// <summary>Presses the sign that is lit if a tap is for it, and not for somebody before it.</summary>
    public static bool TryPress(Vector2 finger)
    {
        if (lit == null || CameraManager.I.MainCamera == null || Clock.Time < lit.fightEnd || !lit.CanPress())
            return false;
        var place = CameraManager.I.MainCamera.MyCamera.ScreenToWorld(new Vector3(finger, 0)).AsVector2();
        var foot = lit.Transform.Position.AsVector2();
        if (MathF.Abs(place.X - foot.X) > StandSize.X / 2 || place.Y < foot.Y || place.Y > foot.Y + StandSize.Y
            || IsHidden(place.X, TeamID.Character) || IsHidden(place.X, TeamID.NPC))
            return false;
        lit.Press([lit.LightPart]);
        return true;
    }

    /// <summary>Shows the buttons wherever the player is.</summary>
    public void ForceOpenUI(bool isOpen) => isForceOpen = isOpen;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        if (LogoAnimator != null)
            LogoAnimator.Update(MathF.Max(1 - LogoAnimator.State.Time, 0));       // not in the middle of a former closing
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        LogoAnimator.Object.Active = isForceOpen || LocalPlayer.User() is not { IsFadeOutForEvent: true };       // no part in a talk, no place on the stage
        if (!GetObjectActivete())
            CloseEventButtons();
        else if (!IsWanted())
        {
            AnimationActive(false);
            CloseEventButtons();
        }
        else if (CameraManager.I.MainCamera != null && CameraManager.I.MainCamera!.Working)
        {
            if (!logoButton.IsBusy)
            {
                AnimationActive(true);
                OpenUI();
            }

            UpdateLightButton();
        }
    }

    /// <summary>The buttons go with the camera.</summary>
    public override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        base.OnCameraLateUpdate(cameraManager);
        logoButton.Follow(cameraManager, LogoAnimator.Transform.Position);
        if (LightMeshRenderer != null)
            lightButton.Follow(cameraManager, LightMeshRenderer.Transform.Position, LightButtonOffset);
    }

    protected virtual string GetLogoButtonTemplateName() => "LogoButtons/FieldLogoButton";

    /// <summary>A tap on one of the buttons.</summary>
    protected virtual void OnClick()
    {
    }

    /// <summary>The light begins to come up or to go down.</summary>
    protected virtual void OnLit(bool isLit)
    {
    }

    /// <summary>Whether the sign counts as present.</summary>
    protected virtual bool GetObjectActivete() => Object.Active;

    protected virtual void OpenUI() => logoButton.Open(button =>
    {
        button.Rect.Pivot = new Vector2(0.5f, 0.6f);
        var rest = LogoAnimator.Transform.Scale * 0.5f;
        button.Transform.LocalScale = Vector3.Zero;
        button.Transform.ScaleTo(rest, PopTime);
        Listen(button, new(LogoAnimator.Transform, logoRest), new(button.Transform, rest));
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        logoButton = new FloatingButton(GetLogoButtonTemplateName());
        color = LightDefaultColor;
        if (LightMeshRenderer != null)
            LightMeshRenderer!.Enabled = false;
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        var logo = LogoAnimator.Transform;
        logo.LocalScale = logoRest = LogoScale * logo.LocalScale / logo.Scale;
        if (LightMeshRenderer != null)
            lightRest = LightMeshRenderer!.Transform.LocalScale;
    }

    protected override void OnDisabled()
    {
        IsOpen = false;
        AnimationActive(false);
        CloseEventButtons();
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(lit, this))
            lit = null;
        EndPress();
        logoButton.Release();
        lightButton.Release();
        base.OnDestroyed();
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.Get<Character>() is { IsOwnCharacter: true };

    protected override void OnTouchEvent(Collider2D coll)
    {
        base.OnTouchEvent(coll);
        IsOpen = true;
    }

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && LocalPlayer.IsMain(coll.Get<Character>());

    protected override void OnExitEvent(Collider2D coll)
    {
        base.OnExitEvent(coll);
        IsOpen = false;
    }

    static bool IsHidden(float x, int team)
    {
        foreach (var person in CharacterManager.I.GetAliveCharaList(team))
            if (MathF.Abs(person.GetPosition2D().X - x) < BodyReach)
                return true;
        return false;
    }

    /// <summary>Who strikes at an enemy before the sign doesn't touch its light.</summary>
    void UpdateLightButton()
    {
        if (LocalPlayer.MainChara() is { TargetController.HasTargetObject: true })
            fightEnd = Clock.Time + FightEcho;
        if (Clock.Time < fightEnd)
            lightButton.Close();
        else if (isLit && LightMeshRenderer != null && !lightButton.IsBusy)
            OpenLightButton();
    }

    void OpenLightButton() => lightButton.Open(button =>
    {
        button.Rect.SizeDelta = LightButtonSize;
        button.Transform.LocalScale = Transform.Scale;
        Listen(button, LightPart);
    });

    bool IsWanted() => isForceOpen
        || IsOpen && InputManager.I.IsSettled && LocalPlayer.MainChara() is { } player && !player.CurrentStateType.IsTouchEvent();

    void AnimationActive(bool active)
    {
        if (active != isLit)
            Light(active);
    }

    void Light(bool active)
    {
        isLit = active;
        if (active)
            lit = this;
        else if (ReferenceEquals(lit, this))
            lit = null;
        Log.Info($"{GetType().Name} {(active ? "lights up" : "goes out")}");
        LogoAnimator.Set(IsOpenParameter, active);
        OnLit(active);
        if (LightMeshRenderer == null)
            return;
        glow?.Kill();
        LightMeshRenderer.Enabled = true;
        glow = Tween.To(
                this, static sign => sign.color, static (sign, value) => sign.Shine(value),
                active ? LightIlluminanceColor : LightDefaultColor, active ? ColorChangeInTime : ColorChangeOutTime)
            .OnComplete(() => LightMeshRenderer.Enabled = active);
    }

    void Shine(Color value)
    {
        color = value;
        lightBlock.Set(GraphicsManager.I.PropertyID.TintColor, value);
        LightMeshRenderer!.SetBlock(lightBlock);
    }

    void CloseEventButtons()
    {
        EndPress();
        logoButton.Close(PopTime);
        lightButton.Close();
    }

    /// <summary>What the finger presses gives way a little, and springs up when it is released there.</summary>
    void Listen(FieldEventButton button, params PressedPart[] parts)
    {
        button.OnDown.Add(() =>
        {
            isFingerAway = false;
            Lean(0.95f);
        });
        button.OnExit.Add(() =>
        {
            isFingerAway = true;
            Lean(1);
        });
        button.OnUp.Add(() =>
        {
            if (!isFingerAway && CanPress())
                Press(parts);
        });

        void Lean(float share)
        {
            if (press is { Alive: true })
                return;
            foreach (var part in parts)
                part.Lean(share);
        }
    }

    /// <summary>Like the HUD's buttons, it rests a little after a scene.</summary>
    bool CanPress() => GetObjectActivete() && press is not { Alive: true } && LightMeshRenderer != null && !InputManager.I.IsLocked
        && LocalPlayer.Hud() is not ({ IsOpened: false } or { InputLocker.IsLocked: true });

    void Press(PressedPart[] parts)
    {
        SoundManager.I.PlaySystemSE("SE_CLICK");
        if (LocalPlayer.Hud() is { } hud)
            pressHold = hud.InputLocker.Hold(this);
        press = new TweenSequence();
        foreach (var part in parts)
            press.Insert(0, part.Spring());
        press.On(this).OnComplete(() =>
        {
            EndPress();
            OnClick();
        });
    }

    /// <summary>A press that is cut short does nothing.</summary>
    void EndPress()
    {
        press?.Kill();
        press = null;
        pressHold?.Dispose();
        pressHold = null;
    }
}
