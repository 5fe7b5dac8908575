using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One place on the road: empty, or with a capsule that waits for a machine, charges in one, or is ready.</summary>
public sealed class DisplayCoreMachine
{
    const int LastMinutes = 10;

    public static readonly Color RunningColor = new(0.1f, 0.6f, 0.3f);
    public static readonly Color SelectingColor = new(1, 0.7f, 0);

    /// <summary>Where the place stands in a run of lit lamps.</summary>
    public enum LightStateType
    {
        Off = 0,
        OnSingle = 1,
        OnStart = 2,
        OnCenter = 3,
        OnEnd = 4,
    }

    public LightStateType LightState { get; set; }

    public Color LightColor { get; set; }

    /// <summary>Null for an empty place.</summary>
    public UserCore? UserCore { get; set; }

    /// <summary>The lesson lets the player touch only this one.</summary>
    public bool IsFreeRentalTarget { get; set; }

    public DateTime ExpireAt => UserCore?.ExpireAt ?? DateTime.MinValue;

    public bool HasCore => UserCore is not null;

    public bool HasCoreMachine => IsCharging || IsCompleted;

    public bool IsCharging => UserCore is { Status: CoreStatus.Setting };

    public bool IsCompleted => UserCore is { Status: CoreStatus.Complete };

    public bool HasLimit => TimeManager.HasLimit(ExpireAt);

    public bool IsExpired => TimeManager.I.IsExpired(ExpireAt);

    public void Reset() => (LightState, LightColor, UserCore) = (LightStateType.Off, Color.Black, null);

    /// <summary>How long the capsule waits.</summary>
    /// <param name="isSmall">Only the last minutes are counted down in large figures.</param>
    public string GetTimeLimitMessageEx(out bool isSmall)
    {
        isSmall = true;
        if (!TimeManager.I.IsSynchronized)
            return "";
        var left = ExpireAt - TimeManager.I.UtcNow();
        if (left <= TimeSpan.Zero)
            return MessageManager.I.Get(MessageKey.COREMACHINE_TIMEOVER);
        isSmall = left.TotalMinutes >= LastMinutes;
        return isSmall
            ? MessageManager.SetColorTag(MessageManager.I.Get(MessageKey.COREMACHINE_TIME_REMAIN, MessageManager.GetLimitTimeText(ExpireAt)), "#cccccc")
            : $"{left.Hours:D1}:{left.Minutes:D2}:{left.Seconds:D2}";
    }
}
