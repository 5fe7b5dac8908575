using System;
using System.Security.Cryptography;
using System.Text;

namespace Yarv.Servers;

/// <summary>Passwords are kept only as hashes, which take long to reckon and differ from player to player.</summary>
static class Passwords
{
    const int Rounds = 100_000;
    const int HashLength = 32;

    public static string HashOf(Player player, string? password) => Convert.ToHexString(Rfc2898DeriveBytes.Pbkdf2(
        password ?? "", Encoding.UTF8.GetBytes(player.State.PublicId), Rounds, HashAlgorithmName.SHA256, HashLength));
}
