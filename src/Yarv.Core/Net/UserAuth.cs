using Engine;

namespace Sunderbow;

/// <summary>What makes this device the player's: the server's cookie, kept over restarts. Who has the token has the account.</summary>
public sealed class UserAuth
{
    const string TokenKey = "AUTH_PT";
    const string DomainKey = "DOMAIN";

    public string? AuthToken
    {
        get;
        set
        {
            field = value;
            if (string.IsNullOrEmpty(value))
                Settings.Delete(TokenKey);
            else
                Settings.SetSecret(TokenKey, value);
            Settings.Flush();
        }
    } = Stored(TokenKey);

    /// <summary>Where the token belongs.</summary>
    public string? Domain
    {
        get;
        set
        {
            field = value;
            if (string.IsNullOrEmpty(value))
                Settings.Delete(DomainKey);
            else
                Settings.Set(DomainKey, value);
        }
    } = Stored(DomainKey);

    /// <summary>A token is kept, whoever has read it yet.</summary>
    public static bool HasToken => Settings.Has(TokenKey);

    static string? Stored(string key) => Settings.Has(key) ? Settings.Text(key) : null;
}
