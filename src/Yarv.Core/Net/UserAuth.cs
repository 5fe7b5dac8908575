using System;
using System.Collections.Generic;
using System.Linq;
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

    /// <summary>For servers whose token is a whole cookie: gives it if it belongs to that domain. Any other is forgotten.</summary>
    public string GetToken(string domain)
    {
        if (string.IsNullOrEmpty(AuthToken))
            return "";
        var domains = AuthToken.Split(';')
            .Select(static part => part.Split('=', StringSplitOptions.TrimEntries))
            .Where(static part => part is ["domain", _, ..])
            .Select(static part => part[1].Split(',')[0])
            .ToList();
        if (domains.Count == 0 || domains.Exists(other => other != domain))
            AuthToken = "";
        return AuthToken;
    }

    /// <summary>Takes such a cookie from an answer.</summary>
    /// <returns>The answer's signature, if it has one.</returns>
    public string? CheckHeaders(IReadOnlyDictionary<string, string> responseHeaders)
    {
        string? signature = null;
        foreach (var (name, value) in responseHeaders)
            if (name.Equals("set-cookie", StringComparison.OrdinalIgnoreCase))
                AuthToken = string.Join(';', value.Split(';').Where(static part => part.Contains("pt") || part.Contains("domain"))) + ";";
            else if (name.Equals("x-signature", StringComparison.OrdinalIgnoreCase))
                signature = value.Trim();
        return signature;
    }

    static string? Stored(string key) => Settings.Has(key) ? Settings.Text(key) : null;
}
