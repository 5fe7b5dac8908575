using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

// What hangs over the character or goes by its place on the screen: gauges, labels, balloons, cursors, and its face in the HUD.
public abstract partial class Character
{
    const float BalloonDistance = 0.5f;

    /// <summary>Lifts the quest cursor above an open balloon.</summary>
    const float PopUpLimitPoint = 1.3f;

    const float PopUpTime = 0.2f;

    /// <summary>In percent; below it the character is in danger.</summary>
    const int PinchHp = 20;

    readonly AssetHolder<Texture> faceIconTextureHolder = new();
    Vector3? shadowPositionUI;
    float popUpPoint;
    float popUpTarget;

    /// <summary>Balloons hang here. Without it, above the body.</summary>
    [Stored] public Transform? BalloonRoot;

    public override Vector3? ShadowPositionUI => shadowPositionUI;

    public LabelLevelAndName? LabelLevelAndName { get; set; }

    /// <summary>The armour of a boss.</summary>
    public AttachedOtherGauge? BreakGauge { get; set; }

    /// <summary>Kept for the player's own characters; all others have 100.</summary>
    public int HpPercent { get; private set; } = 100;

    public override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        shadowPositionUI = null;
        base.OnCameraLateUpdate(cameraManager);
    }

    public override void UpdateUiPosition(CameraManager cameraManager)
    {
        base.UpdateUiPosition(cameraManager);
        shadowPositionUI = null;
        if (GetRaycastHitForShadow() is not { } ground)
            return;
        var point = new Vector3(ground.Point, Transform.Position.Z) + DamageShakeOffset;
        if (cameraManager.TryGet2DPosition(point, Vector3.Zero, out var place))
            shadowPositionUI = place;
    }

    public override Vector3 GetBalloonPosition() =>
        BalloonRoot != null ? BalloonRoot!.Position : base.GetBalloonPosition() + new Vector3(0, ColliderHeight + BalloonDistance, 0);

    /// <summary>Makes room for the balloon of somebody with a quest, when it opens.</summary>
    public override Vector3 GetQuestCursorPosition()
    {
        var balloon = NpcCharaData == null ? null : NpcCharaData.QuestBalloon;
        var target = balloon != null && balloon.IsAppear ? PopUpLimitPoint : 0;
        if (target != popUpTarget)
            Tween.To(this, static c => c.popUpPoint, static (c, value) => c.popUpPoint = value, target, PopUpTime);
        popUpTarget = target;
        return GetBalloonPosition() + new Vector3(0, popUpPoint, 0);
    }

    /// <summary>Where the skeleton has its point for balloons.</summary>
    public virtual string GetBalloonPositionDirectory() => "Root/BalloonPosition";

    public override void SetupHPGauge(bool isPinchFlash)
    {
        if (!UIManager.IsValid || UIManager.I.PanelCharacterInformation == null)
            return;
        var panel = UIManager.I.PanelCharacterInformation!;
        var color = PanelCharacterInformation.GetGaugeColor(TeamId);
        if (HpGauge != null)
        {
            HpGauge!.SetGaugeBarColor(color);
            if (TeamId is TeamID.Enemy or TeamID.None)
                HpGauge.SetVisible(false);
            else
                HpGauge.SetPinchCheck(isPinchFlash);
        }
        else if (EnemyCharaType.IsBoss())
        {
            HpGauge = panel.CreateBossHPGauge(this);
            BreakGauge = panel.CreateGuardBreakGauge(this);
        }
        else
            HpGauge = panel.CreateHPGauge(this, color);
    }

    /// <summary>The gauge of a boss shows while somebody is in its territory or fights it.</summary>
    public void SetVisibleHpGauge()
    {
        if (LocalPlayer.MainChara() is not { } player || HpGauge == null)
            return;
        var isFighting = !player.IsDead()
            && (TargetController.HasTargetObject || Territory.Contains(player.MoveController.Position));
        if (isFighting == HpGauge.Object.Active)
            return;
        HpGauge.SetNeverVisible(isFighting);
        if (isFighting)
            SetUpHpGaugeData();
    }

    public override void RemoveGauge()
    {
        base.RemoveGauge();
        if (BreakGauge != null)
            BreakGauge!.Cache();
        BreakGauge = null;
    }

    public void CleanupLabelLevelAndName()
    {
        if (LabelLevelAndName != null)
            LabelLevelAndName!.Cache();
        LabelLevelAndName = null;
    }

    /// <summary>Takes away all that follows the character on the screen and in the field, as when it leaves alive.</summary>
    public void CleanupAdditionalObject()
    {
        RemoveGauge();
        RemoveShadow();
        CleanupLabelLevelAndName();
        HasTerritory = false;
    }

    /// <summary>The game speaks over the character.</summary>
    public void PopMessageSystemBalloon(string text) => UIManager.I.MessageBalloons.PopMessageSystem(this, text, autoClose: true);

    /// <summary>The player behind the character speaks.</summary>
    public void PopMessageChatBalloon(string text) => UIManager.I.MessageBalloons.PopMessageChat(this, text);

    /// <summary>Loads the face of a player's character and calls back in any case, with or without it.</summary>
    public void SetupFaceIconTexture(Action? onComplete = null)
    {
        if (DataSet.UserCharacter is not { } character)
        {
            onComplete?.Invoke();
            return;
        }

        faceIconTextureHolder.Load(
            AssetPath.Character.FaceIcon.Of(character),
            _ => onComplete?.Invoke(),
            _ => onComplete?.Invoke());
    }

    /// <param name="isCaptured">A picture of the character as it is dressed now, where there is one.</param>
    public virtual Texture? GetFaceIcon(bool isCaptured) => faceIconTextureHolder.Asset;

    protected override void OnUpdateHp()
    {
        var percent = MaxHp >= 1 && Hp != InvulnerableHp ? (int)((long)Hp * 100 / MaxHp) : 100;
        StateParam.IsPinch = BattleSceneManager.IsValid && percent < PinchHp;
        if (CharacterType == CharacterControlType.User && percent != HpPercent)
        {
            HpPercent = percent;
            CalcCurrentStatus();
            SetUpHpGaugeData();
        }

        if (IsDead())
            maxDamage = 0;
    }

    void CleanupAnchors()
    {
        CleanupAdditionalObject();
        faceIconTextureHolder.Release();
        shadowPositionUI = null;
        popUpPoint = popUpTarget = 0;
    }
}
