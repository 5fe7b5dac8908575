using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>
/// The ring that a long touch opens around the finger: the special skill above, the other characters of the party to one side, and to the
/// other the switch that lets them step in by themselves. Places are stage pixels.
/// </summary>
public sealed class LongTapButtons : BehaviourBase, ILongTapButtons
{
    /// <summary>Of the first character's icon, for a finger on the right half of the stage.</summary>
    const float CharaChangeAngle = 48;

    /// <summary>From one character's icon to the next.</summary>
    const float CharaChangeMarginAngle = 33;

    const float AutoChangeAngle = -90;

    /// <summary>Half of an icon, as a share of the ring's radius.</summary>
    const float IconShare = 0.35f;

    /// <summary>Stored once the player knows whose faces these are.</summary>
    const string PartySeenKey = "partySeen";

    const float HintSeconds = 4;

    /// <summary>What moves to the finger.</summary>
    [Stored] public RectTransform ActionDabpadRoot;

    [Stored] public ActionDabpadIcon ActionDabpadIcon;
    [Stored] public CharaChangeDabpadIcon[] CharaChangeDabpadIcons = [];
    [Stored] public AutoCharaChangeDabpadIcon AutoChangeIcon;

    readonly List<DabpadIcon> icons = new(6);

    static LongTapButtons() => World.OnReload(static () => RadiusSqrMag = float.PositiveInfinity);

    /// <summary>From the finger to the icons, squared. Endless before the ring was first open.</summary>
    public static float RadiusSqrMag { get; internal set; } = float.PositiveInfinity;

    public static float RadiusCm => float.Sqrt(RadiusSqrMag) / InputDetectManager.Cm2Px;

    public bool IsOpendActionDabpadIcons { get; private set; }

    /// <summary>There is something to choose. The switch alone doesn't count.</summary>
    public bool HasAnyButton
    {
        get
        {
            foreach (var icon in icons)
                if (icon.Attached && !ReferenceEquals(icon, AutoChangeIcon))
                    return true;
            return false;
        }
    }

    /// <summary>Measures the ring, whose size in pixels changes with the window.</summary>
    public void SyncRadius()
    {
        var camera = UIManager.I.UICamera;
        var way = camera.WorldToScreen(ActionDabpadIcon.IconTransform.Position) - camera.WorldToScreen(ActionDabpadRoot.Position);
        RadiusSqrMag = way.X * way.X + way.Y * way.Y;
    }

    /// <summary>Fills the ring anew, whenever another character is played or something about the party has changed.</summary>
    public IEnumerator Init(Character chara)
    {
        if (chara.Controller is not UserController controller)
            yield break;
        CloseActionDabpadIcons();
        ActionDabpadIcon.Attached = controller.SkillItem is not null;
        if (controller.SkillItem is { } skill)
            ActionDabpadIcon.Setup(skill);

        var charas = LocalPlayer.User() is { } user ? user.Charas : [];
        var hasParty = charas.Count > 1;
        for (var i = 0; i < CharaChangeDabpadIcons.Length; i++)
        {
            CharaChangeDabpadIcons[i].Attached = hasParty && i < charas.Count;
            if (CharaChangeDabpadIcons[i].Attached && charas[i] is Human human)
                CharaChangeDabpadIcons[i].Setup(human);
        }

        AutoChangeIcon.Attached = hasParty;
    }

    public void OpenActionDabpadIcons(Vector2 center)
    {
        if (IsOpendActionDabpadIcons)
            return;
        ActionDabpadRoot.LocalPosition = new Vector3(UIManager.I.GetUIPos(center), 0);
        SyncRadius();
        SetupCharaChangeAngle(forLefty: center.X < Screen.Width / 2f);
        KeepSwitchInView(center.X);
        foreach (var icon in icons)
            icon.OnOpen();
        IsOpendActionDabpadIcons = true;
        ActionDabpadRoot.Object.Active = true;
        if (AutoChangeIcon.Attached && !MmoManager.I.IsSingleDeckRoom() && Settings.Int(PartySeenKey) == 0)
            IntroduceParty();
    }

    public void CloseActionDabpadIcons()
    {
        foreach (var icon in icons)
            icon.OnClose();
        IsOpendActionDabpadIcons = false;
        ActionDabpadRoot.Object.Active = false;
    }

    /// <summary>Only the icon that the finger points at is large.</summary>
    public void OnUpdateTouch(Vector2 center, Vector2 target)
    {
        var hovered = Find(center, target);
        foreach (var icon in icons)
            icon.SetHovered(ReferenceEquals(icon, hovered));
    }

    public void OnTouchUp(Vector2 center, Vector2 target)
    {
        var chosen = Find(center, target);
        if (chosen != null)
            chosen.OnSelect();
    }

    /// <param name="isCoolTime">Nobody can step in for a while.</param>
    public void RefreshCharaChangeButtonColors(bool isCoolTime)
    {
        foreach (var icon in CharaChangeDabpadIcons)
            icon.Icon.RefreshButtonColor(isCoolTime);
    }

    protected override void OnCreated()
    {
        icons.Add(ActionDabpadIcon);
        icons.Add(AutoChangeIcon);
        icons.AddRange(CharaChangeDabpadIcons);
        CloseActionDabpadIcons();
    }

    protected override void OnFrame()
    {
        if (!IsOpendActionDabpadIcons)
            return;
        foreach (var icon in icons)
            if (icon.Attached)
                icon.OnUpdate();
    }

    /// <summary>A new player doesn't know yet that he leads more than one.</summary>
    static void IntroduceParty()
    {
        Settings.Set(PartySeenKey, 1);
        var members = LocalPlayer.User()!.Charas.Count;
        PanelBattle.InformationManager.Play($"{members}人で、ひと組！ 顔へすべらせると、交代します。", InformationType.Info, HintSeconds, JingleType.Positive);
    }

    DabpadIcon? Find(Vector2 center, Vector2 target)
    {
        foreach (var icon in icons)
            if (icon.Object.ActiveInTree && icon.IsHovered(center, target))
                return icon;
        return null;
    }

    /// <param name="forLefty">Mirrors the ring, for a finger at the left.</param>
    void SetupCharaChangeAngle(bool forLefty)
    {
        var side = forLefty ? -1 : 1;
        ActionDabpadIcon.SetupAngle(0);
        AutoChangeIcon.SetupAngle(side * AutoChangeAngle);
        for (var i = 0; i < CharaChangeDabpadIcons.Length; i++)
            CharaChangeDabpadIcons[i].SetupAngle(side * (CharaChangeAngle + i * CharaChangeMarginAngle));
    }

    /// <summary>The switch lies towards the nearer edge. Beside it, it moves down along the ring.</summary>
    void KeepSwitchInView(float x)
    {
        var room = MathF.Min(x, Screen.Width - x) / MathF.Sqrt(RadiusSqrMag) - IconShare;
        if (room >= 1)
            return;
        var down = float.RadiansToDegrees(MathF.Acos(System.Math.Clamp(room, -1, 1)));
        AutoChangeIcon.SetupAngle((AutoChangeAngle - down) * (x < Screen.Width / 2f ? -1 : 1));
    }
}
