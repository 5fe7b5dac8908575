/*
 * Checks which Set-Cookie headers UserAuth keeps as token, and that it returns the signature
 * without the spaces around it.
 */
using System.Collections.Generic;
using Sunderbow;

namespace Yarv.Tests;

public sealed class UserAuthTests : NetworkTest
{
    /// <summary>
    /// Only a cookie that names the asked domain is kept, and its path is dropped; another domain
    /// or none gives an empty token.
    /// </summary>
    [Theory]
    [InlineData("pt=abc; path=/; domain=game.example,x", "pt=abc; domain=game.example,x;")]
    [InlineData("pt=abc; domain=other.example", "")]
    [InlineData("pt=abc; path=/", "")]
    public void A_cookie_is_kept_as_token_for_its_own_domain(string cookie, string kept)
    {
        var auth = new UserAuth();
        Assert.Equal("sig", auth.CheckHeaders(new Dictionary<string, string> { ["Set-Cookie"] = cookie, ["X-Signature"] = " sig " }));
        Assert.Equal(kept, auth.GetToken("game.example"));
        Assert.Equal(kept != "", UserAuth.HasToken);
    }
}
