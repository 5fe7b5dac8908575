using System.Security.Cryptography;

namespace Engine;

/// <summary>The service in which a player is known on several machines. Here it is this machine alone: the first sign-in makes an id, which is kept.</summary>
public static class GameService
{
    const string IdKey = "GameServiceId";

    /// <summary>Empty before the first sign-in. Whoever knows it can have the accounts linked to it.</summary>
    public static string PlayerId => Settings.Text(IdKey);

    public static void SignIn()
    {
        if (PlayerId != "")
            return;
        Settings.SetSecret(IdKey, RandomNumberGenerator.GetHexString(32, lowercase: true));
        Settings.Flush();
    }
}
