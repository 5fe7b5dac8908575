namespace Sunderbow.Security.Cryptography;

/// <summary>The counter modes of <see cref="AesManaged"/>.</summary>
enum CipherMode
{
    CTR = 6,
    CCM = 7,
    GCM = 8,
}
