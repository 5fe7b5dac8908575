using System;
using Engine;

namespace Yarv;

/// <summary>What the player has chosen on the option screens.</summary>
public sealed class SettingManager
{
    static readonly float[] CameraZoomOffsets = [-2, -1.7f, 0];

    readonly PrefInt targetFrameRate = new("target_frame_rate", 40);
    readonly PrefBool dropItemNum = new("drop_item_num", true);
    readonly PrefEnum<GraphicsLevel> particleUpdateLevel = new("graphics_particle", GraphicsLevel.High);
    readonly PrefEnum<GraphicsLevel> resolutionLevel = new("graphics_resolution", GraphicsLevel.High);
    readonly PrefBool enabledJumpContinuosly = new("enabled_jump_continuosly", false);
    readonly PrefBool trackJumpDabpad = new("track_jump_dabpad", false);
    readonly PrefBool enabledAutoAttack = new("enabled_auto_attack", true);
    readonly PrefBool changeableEffectiveChara = new("changeable_effective_chara", false);
    readonly PrefBool enabledShake = new("enabled_shake", false);
    readonly PrefBool enabledHitZoom = new("enabled_hit_zoom", false);
    readonly PrefBool isVisibleDabpad = new("is_visible_dabpad", false);
    readonly PrefBool enabledCutIn = new("enabled_cut_in", true);
    readonly PrefBool enabledSideInputRope = new("enabled_side_input_rope", true);
    readonly PrefBool isVisibleOtherUserName = new("is_visible_other_user_name", true);
    readonly PrefBool enabledTapOtherUser = new("enabled_tap_other_user", false);
    readonly PrefEnum<ZoomMode> cameraZoomMode = new("camera_zoom_mode", ZoomMode.Wide);
    readonly PrefBool isRubyAll = new("is_ruby_all", false);

    /// <summary>Those of the player who plays now; null before the first start.</summary>
    public static SettingManager? Current { get; set; }

    /// <summary>Tells the pad to show or hide.</summary>
    public event Action<bool>? OnVisibleDabpad;

    /// <summary>Frames a second.</summary>
    public int TargetFrameRate { get => targetFrameRate.Value; set => targetFrameRate.Value = value; }

    /// <summary>Whether picked up items show their number.</summary>
    public bool DropItemNum { get => dropItemNum.Value; set => dropItemNum.Value = value; }

    public GraphicsLevel ParticleUpdateLevel { get => particleUpdateLevel.Value; set => particleUpdateLevel.Value = value; }

    public GraphicsLevel ResolutionLevel { get => resolutionLevel.Value; set => resolutionLevel.Value = value; }

    public bool EnabledJumpContinuosly { get => enabledJumpContinuosly.Value; set => enabledJumpContinuosly.Value = value; }

    /// <summary>Whether the pad follows the finger.</summary>
    public bool TrackJumpDabpad { get => trackJumpDabpad.Value; set => trackJumpDabpad.Value = value; }

    public bool EnabledAutoAttack { get => enabledAutoAttack.Value; set => enabledAutoAttack.Value = value; }

    /// <summary>Whether the character with the best weapon steps in by itself.</summary>
    public bool ChangeableEffectiveChara { get => changeableEffectiveChara.Value; set => changeableEffectiveChara.Value = value; }

    public bool EnabledShake { get => enabledShake.Value; set => enabledShake.Value = value; }

    public bool EnabledHitZoom { get => enabledHitZoom.Value; set => enabledHitZoom.Value = value; }

    public bool IsVisibleDabpad
    {
        get => isVisibleDabpad.Value;
        set
        {
            isVisibleDabpad.Value = value;
            OnVisibleDabpad?.Invoke(value);
        }
    }

    public bool EnabledCutIn { get => enabledCutIn.Value; set => enabledCutIn.Value = value; }

    /// <summary>Whether a stroke to the side catches a rope that crosses the way.</summary>
    public bool EnabledSideInputRope { get => enabledSideInputRope.Value; set => enabledSideInputRope.Value = value; }

    public bool IsVisibleOtherUserName { get => isVisibleOtherUserName.Value; set => isVisibleOtherUserName.Value = value; }

    public bool EnabledTapOtherUser { get => enabledTapOtherUser.Value; set => enabledTapOtherUser.Value = value; }

    public ZoomMode CameraZoomMode { get => cameraZoomMode.Value; set => cameraZoomMode.Value = value; }

    public float CameraZoomOffset => CameraZoomOffsets[(int)CameraZoomMode];

    /// <summary>Whether all texts show how their characters are read.</summary>
    public bool IsRubyAll { get => isRubyAll.Value; set => isRubyAll.Value = value; }

    /// <summary>Brings all stored values to the disk now, not only these.</summary>
    public void Save() => Settings.Flush();
}
