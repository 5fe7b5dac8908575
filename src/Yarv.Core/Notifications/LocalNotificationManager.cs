using System;
using Dravik;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Lets the player's characters call for a player who has stayed away. Every new sign of life puts the calls off.</summary>
public sealed class LocalNotificationManager : Singleton<LocalNotificationManager>
{
    const string Title = "Ombrelyn";
    const int Minute = 60;
    const int Hour = 60 * Minute;
    const int Day = 24 * Hour;

    int currentAreaId;

    /// <summary>Null on devices that can't; desktops have no such service.</summary>
    public static INotifier? Notifier { get; set; }

    /// <summary>Picks one of the player's characters by chance, null when there are none.</summary>
    public static Func<int?> PickPlayerChara { get; set; } = () => null;

    /// <summary>The area of which the first reminder may speak.</summary>
    public void SetCurrentNotificationAreaId(int areaId) => currentAreaId = areaId;

    public void ClearAll()
    {
        foreach (var type in Enum.GetValues<LocalNotificationType>())
            Notifier?.Cancel(type);
    }

    public void UpdateNoLoginNotification() => UpdateNoLoginNotification(currentAreaId);

    public void UpdateNoLoginNotification(int areaId)
    {
        currentAreaId = areaId;
        ClearAll();
        var first = CalcLoginNotificationSeconds(TimeManager.I.Now());
        var texts = MasterDataManager.I.MasterInnerPushMessages;
        Register(LocalNotificationType.NoLogin1, first, FindFirst);
        Register(LocalNotificationType.NoLogin2, first + 2 * Day,
            chara => texts.FindGeneral(chara, InnerPushMessageMaster.GENERAL_2_MESSAGE_AREA_ID));
        Register(LocalNotificationType.NoLogin3, first + 4 * Day,
            chara => texts.FindGeneral(chara, InnerPushMessageMaster.GENERAL_LAST_MESSAGE_AREA_ID));
    }

    /// <summary>Until the next first ten minutes after noon, and a day more.</summary>
    internal static int CalcLoginNotificationSeconds(DateTime now)
    {
        var hours = (36 - now.Hour) % 24;
        if (hours == 0 && now.Minute >= 10)
            hours = 24;
        return Day + hours * Hour - now.Minute / 10 * 10 * Minute;
    }

    static void Register(LocalNotificationType type, int afterSeconds, Func<int, MasterInnerPushMessage?> find)
    {
        if (PickPlayerChara() is { } chara && find(chara) is { } text)
            Notifier?.Register(type, Title, text.Message.Replace(@"\n", "\n"), afterSeconds);
    }

    /// <summary>Half of the time about the area, if there is something to say.</summary>
    MasterInnerPushMessage? FindFirst(int chara)
    {
        var texts = MasterDataManager.I.MasterInnerPushMessages;
        return (Engine.Random.Float() >= 0.5f ? texts.Find(currentAreaId, chara) : null)
            ?? texts.FindGeneral(chara, InnerPushMessageMaster.GENERAL_MESSAGE_AREA_ID);
    }
}
