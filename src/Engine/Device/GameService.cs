using System;
using System.Security.Cryptography;

namespace Engine;

/// <summary>The service in which a player is known on several machines. Here it is this machine alone: the first sign-in makes an id, which is kept.</summary>
public static class GameService
{
    const string IdKey = "GameServiceId";
    const string AchievementsKey = "GameServiceAchievements";

    /// <summary>Empty before the first sign-in. Whoever knows it can have the accounts linked to it.</summary>
    public static string PlayerId => Settings.Text(IdKey);

    public static void SignIn()
    {
        if (PlayerId != "")
            return;
        Settings.SetSecret(IdKey, RandomNumberGenerator.GetHexString(32, lowercase: true));
        Settings.Flush();
    }

    /// <summary>Remembers a deed of the player who is signed in, whatever becomes of his account.</summary>
    public static void UnlockAchievement(string achievement)
    {
        if (PlayerId == "" || achievement == "" || HasAchievement(achievement))
            return;
        Settings.Set(AchievementsKey, $"{Settings.Text(AchievementsKey)}{achievement}\n");
        Settings.Flush();
    }

    public static bool HasAchievement(string achievement) => Array.IndexOf(Settings.Text(AchievementsKey).Split('\n'), achievement) >= 0;
}
