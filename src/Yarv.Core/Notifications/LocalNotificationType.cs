namespace Yarv;

/// <summary>Reminders for players who have stayed away; there is at most one of each.</summary>
public enum LocalNotificationType
{
    NoLogin1 = 1,
    NoLogin2 = 2,
    NoLogin3 = 3,
}
