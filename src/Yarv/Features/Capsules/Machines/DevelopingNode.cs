/*
 * Shows one place of the machine road and keeps it in line with the DisplayCoreMachine it is
 * given. Setup stores the place, lets SetCore find the capsule's picture, which may arrive later
 * through Take, and has UpdateMachineDisp switch the parts on or off. From then on OnFrame drives
 * pulse, glow and sway and renews the time limit once a second, while clicks go out through the
 * callbacks. Until Setup has run, SlotId is −1 and Machine is null, so OnFrame does nothing.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A place on the road as it is seen: its machine, the capsule in it, and how long that takes or waits.</summary>
public sealed partial class DevelopingNode : BehaviourBase
{
    static readonly int SparkOneShot = Crc32.Of("SparkOneShot");
    static readonly int Charge = Crc32.Of("Charge");
    static readonly Color InMachine = new(0.85f, 0.85f, 0.85f);
    static readonly Color WaitingColour = new(0.745f, 0.745f, 0.745f);

    /// <summary>Carries capsule and machine, and moves on when others leave.</summary>
    [Stored] public RectTransform MachineAnchor;

    [Stored] public YarvButton Button;

    /// <summary>Where a machine could stand.</summary>
    [Stored] public Image Bg;

    [Stored] public SceneObject MachineRoot;
    [Stored] public Label IdLabel;
    [Stored] public SceneObject GaugeRoot;
    [Stored] public Image Gauge;
    [Stored] public Image GaugeMaxImage;
    [Stored] public SceneObject LimitRoot;

    /// <summary>Above large figures.</summary>
    [Stored] public Label LimitTitle;

    [Stored] public Label LimitText;

    /// <summary>Of the last minutes, which count down in figures, and of all longer times.</summary>
    [Stored] public int LargeLetters = 16;

    [Stored] public int SmallLetters = 12;

    /// <summary>The capsule.</summary>
    [Stored] public Image Rare;

    /// <summary>Height of the capsule in its machine, and of one that waits.</summary>
    [Stored] public float MachineHeight = -35;

    [Stored] public float WaitingHeight = -50;

    // What only rare capsules have.
    [Stored] public RectTransform RareCapsuleBase;
    [Stored] public SceneObject RareCapsuleEffect;
    [Stored] public ParticleSystem RareCapsuleParticle;
    [Stored] public Image CapsuleSImage;

    [Stored] public Animator CoreMachineEffectAnimator;
    [Stored] public SceneObject Lamp;

    /// <summary>Until the capsule is complete.</summary>
    [Stored] public SceneObject Snore;

    [Stored] public DevelopingStarPointEmitter StarPointEmitter;

    // What looks different during an event with medals.
    [Stored] public Image CapsuleCover;
    [Stored] public Image[] CapsuleLights = [];
    [Stored] public Image CapsuleHolder;
    [Stored] public Sprite EventCapsuleCoverSprite;
    [Stored] public Sprite EventCapsuleLightSprite;
    [Stored] public Sprite EventCapsuleHolderSprite;

    AssetRef<Sprite>? spriteHolder;
    (int CoreId, CoreRare Rarity) shown;
    Canvas myCanvas = null!;
    Tween? shakeTween;
    double nextUpdateTime;
    float blinkTimer;
    float swingPower;
    float lastPositionY;

    public Action<DisplayCoreMachine>? OnClickBuy { get; set; }

    public Action<DevelopingNode>? OnCompleteDeveloping { get; set; }

    public Action<DevelopingNode>? OnClickCoreInfo { get; set; }

    public RectTransform MyRectTransform => (RectTransform)Transform;

    /// <summary>The place that it shows now.</summary>
    public DisplayCoreMachine Machine { get; private set; } = null!;

    /// <summary>The kind of its capsule.</summary>
    public MasterCore? MasterCore { get; private set; }

    /// <summary>Of the place, from 0; −1 before it shows one.</summary>
    public int SlotId { get; private set; } = -1;

    /// <summary>Energy that the capsule needs.</summary>
    public int MaxPoint { get; set; }

    bool IsRare => Machine.UserCore is { CoreRare: CoreRare.S or CoreRare.Ss };

    public void Setup(int id, DisplayCoreMachine machine, IReadOnlyList<MasterCore> masterCores)
    {
        (SlotId, Machine) = (id, machine);
        // Has to come before UpdateMachineDisp, whose gauge needs the MaxPoint that is set here.
        SetCore(masterCores);
        IdLabel.Text = (id + 1).ToString();
        LimitTitle.Text = MessageManager.I.Get(MessageKey.COREMACHINE_TIME_REMAIN_BIG);
        Button.Object.Name = machine.IsFreeRentalTarget ? "TutorialNode" : machine.IsCompleted ? "CompleteNode" : "Node";
        UpdateMachineDisp();
    }

    public void SetVisibleCore(bool isVisible) => Rare.Object.Active = isVisible;

    /// <summary>Brings everything in line with the place's state.</summary>
    public void UpdateMachineDisp()
    {
        // The shake loops without end and can stop at any angle, so it is killed and the rotation
        // put back before the state is shown anew.
        shakeTween?.Kill();
        Button.Transform.LocalRotation = Quaternion.Identity;
        var (hasMachine, isWaiting) = (Machine.HasCoreMachine, Machine.HasCore && !Machine.HasCoreMachine);
        ShowMachine(hasMachine);
        LimitRoot.Active = isWaiting && Machine.HasLimit;
        if (LimitRoot.Active)
            ShowLimit();
        Button.Enabled = Machine.HasCore;
        GaugeMaxImage.Object.Active = Lamp.Active = Machine.IsCompleted;
        Snore.Active = !Machine.IsCompleted;
        CoreMachineEffectAnimator.Set(Charge, hasMachine);

        RareCapsuleBase.Object.Active = IsRare;
        RareCapsuleEffect.Active = IsRare && isWaiting;
        CapsuleSImage.Object.Active = IsRare && DevelopingExtensions.IsNormalSCore(Machine.UserCore);
        if (Machine.IsCompleted)
            shakeTween = Button.Transform.Shake(Placement.Angles, new Vector3(0, 0, 20), 1, 20, 10, fades: false).Loops(-1);
        UpdateGauge();
        // Shifts the phase by a fifth per place, so that neighbours don't pulse together: place 0
        // starts at 1, place 3 at 0.4.
        blinkTimer = 1 - SlotId / 5f;
        // Otherwise Sway would take the jump to a new position for movement of the list.
        lastPositionY = Transform.Position.Y;
    }

    public void UpdateGauge()
    {
        if (Machine is { HasCoreMachine: true, UserCore: { } core })
            Gauge.FillAmount = GaugeFilling.Share(core.Ether, MaxPoint);
    }

    /// <summary>A machine comes for the capsule that has been waiting. False if there is nothing new.</summary>
    public bool PlayMachineAnimation()
    {
        // MachineRoot still shows the last update while Machine may have changed since, so a
        // difference means that a machine has come. ShowMachine makes the two agree, and a second
        // call returns false.
        if (MachineRoot.Active || !Machine.HasCoreMachine)
            return false;
        EmitMachineEffect();
        UpdateGauge();
        ShowMachine(true);
        LimitRoot.Active = GaugeMaxImage.Object.Active = false;
        return true;
    }

    public void EmitMachineEffect()
    {
        CoreMachineEffectAnimator.Set(SparkOneShot, true);
        StarPointEmitter.Emit(Rare.Transform.Position);
    }

    public void SetEnableParticle(bool enable)
    {
        if (!enable)
            RareCapsuleParticle.Clear();
        RareCapsuleParticle.SetEmission(enable);
    }

    public void SetupEventMachine()
    {
        CapsuleCover.Sprite = EventCapsuleCoverSprite;
        CapsuleHolder.Sprite = EventCapsuleHolderSprite;
        foreach (var light in CapsuleLights)
            light.Sprite = EventCapsuleLightSprite;
    }

    /// <summary>Opens, rents, or tells how far the capsule is.</summary>
    public void OnClick()
    {
        // Completed is asked first and charging second, so the last case gets only capsules that
        // are neither, and an empty place falls through without effect.
        if (Machine.IsCompleted)
            AskToOpen();
        else if (Machine.IsCharging)
            OnClickCoreInfo?.Invoke(this);
        else if (Machine.HasCore)
            OnClickBuy?.Invoke(Machine);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        myCanvas = Get<Canvas>()!;
    }

    protected override void OnFrame()
    {
        if (SlotId < 0)
            return;
        blinkTimer += (float)Clock.Delta * 0.5f;
        // The shake tween turns the button of a completed capsule, so Sway, which sets the same
        // rotation, runs only for the others. The size swings between 1.1, when the timer is
        // whole, and 0.9 half-way, once in two seconds.
        if (Machine.IsCompleted)
            GaugeMaxImage.Transform.LocalScale = new Vector3(1 + 0.2f * (2 * MathF.Abs(blinkTimer - MathF.Floor(blinkTimer) - 0.5f) - 0.5f));
        else
            Sway();
        if (CapsuleSImage.Object.Active)
        {
            // A round takes 1.4 on the timer, which is 2.8 seconds. In the first half the size
            // stays 1 while the opacity climbs from 0 to 0.84; in the second it grows to 5.2 (1 +
            // 6 × 0.7) and fades to 0, so the jump back to size 1 isn't seen.
            CapsuleSImage.Transform.LocalScale = new Vector3(1 + 6 * System.Math.Clamp(Cycle.Repeat(blinkTimer, 1.4f) - 0.7f, 0, 1));
            CapsuleSImage.Colour = Color.White.Faded(1.2f * Cycle.PingPong(blinkTimer, 0.7f));
        }

        if (Clock.RealTime < nextUpdateTime)
            return;
        // The next whole second, not one second from now: at 12.3 it is 13. That way the places
        // change their figures together.
        nextUpdateTime = System.Math.Floor(Clock.RealTime) + 1;
        if (LimitRoot.Active)
            ShowLimit();
    }

    protected override void OnDestroyed()
    {
        shakeTween?.Kill();
        spriteHolder.SafeRelease();
        base.OnDestroyed();
    }

    /// <summary>A picture that comes when the place holds another capsule by now is given back.</summary>
    void SetCore(IReadOnlyList<MasterCore> masterCores)
    {
        if (Machine.UserCore is not { } core)
        {
            SetVisibleCore(false);
            return;
        }

        (MaxPoint, MasterCore) = (core.ReqEther, masterCores.FirstOrDefault(kind => kind.Id == core.CoreId));
        // The picture is loaded by kind and rarity alone, so another capsule that shares both
        // needs no new load.
        if (spriteHolder is not null && shown == (core.CoreId, core.CoreRare))
        {
            ShowCapsule();
            return;
        }

        // Hides the previous capsule's picture until the new one arrives; for a kind that isn't in
        // the list nothing is loaded and it stays hidden.
        SetVisibleCore(false);
        if (MasterCore is not null)
            IconManager.LoadCapsuleSprite(core.CoreId, core.CoreRare, arrived => Take(core, arrived));
    }

    void Take(UserCore core, AssetRef<Sprite>? arrived)
    {
        // The comparison is by the capsule's own Id, so even another one of the same kind is
        // turned away and gets its picture from its own load.
        if (arrived is null || this == null || Machine.UserCore?.Id != core.Id)
        {
            arrived.SafeRelease();
            return;
        }

        spriteHolder.SafeRelease();
        (spriteHolder, shown) = (arrived, (core.CoreId, core.CoreRare));
        ShowCapsule();
    }

    void ShowCapsule()
    {
        Rare.Sprite = spriteHolder!.Asset;
        // Rare capsules keep full brightness; others are dimmed, more while they wait (0.745) than
        // in a machine (0.85).
        Rare.Colour = IsRare ? Color.White : Machine.HasCoreMachine ? InMachine : WaitingColour;
        Rare.SetNativeSize();
        SetVisibleCore(true);
    }

    void ShowMachine(bool isThere)
    {
        Bg.Object.Active = !isThere;
        MachineRoot.Active = GaugeRoot.Active = isThere;
        var rect = Rare.RectTransform;
        // Only the height changes. The base of rare capsules is then put at the same position, or
        // it would come apart from the capsule.
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = isThere ? MachineHeight : WaitingHeight };
        RareCapsuleBase.AnchoredPosition = rect.AnchoredPosition;
    }

    void ShowLimit()
    {
        LimitText.Text = Machine.GetTimeLimitMessageEx(out var isSmall);
        LimitText.Size = isSmall ? SmallLetters : LargeLetters;
        LimitTitle.Object.Active = !isSmall;
    }

    /// <summary>Sways while the list moves, and comes to rest.</summary>
    void Sway()
    {
        var y = Transform.Position.Y;
        // Movement since the last frame adds to the swing, and the loss of a twentieth per frame
        // below lets it die away: from full power it takes 59 frames to fall under 0.05, where the
        // angle becomes 0.
        swingPower = System.Math.Clamp(swingPower + MathF.Abs(lastPositionY - y) * 10 * (float)Clock.Delta, 0, 1);
        lastPositionY = y;
        // PingPong gives 0 to 1, stretched here to −1 to 1, so the angle reaches 5 degrees at full
        // power and 2.5 at half. The 1.8 per place keeps neighbours out of step.
        var angle = swingPower < 0.05f ? 0 : 5 * swingPower * (2 * Cycle.PingPong(2 * blinkTimer + 1.8f * SlotId, 1) - 1);
        if (Button.Transform.LocalAngles.Z != angle)
            Button.Transform.LocalAngles = new Vector3(0, 0, angle);
        swingPower *= 0.95f;
    }

    void AskToOpen()
    {
        // With money at its maximum, a capsule that includes money isn't opened at once; Open is
        // handed to the dialog as its callback.
        if (UserManager.I.IsMaxMoney && PanelDeveloping.IsIncludeMoney(this))
            UIManager.I.OpenDialog(MessageManager.GetConfirmMaxMoney(), DialogType.YesCancel, Open);
        else
            Open();

        void Open() => OnCompleteDeveloping?.Invoke(this);
    }
}
