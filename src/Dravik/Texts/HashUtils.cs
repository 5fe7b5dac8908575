using System;
using System.Security.Cryptography;
using System.Text;

namespace Dravik;

public static class HashUtils
{
    /// <summary>SHA-1 of the text's UTF-8 bytes, in upper-case digits.</summary>
    public static string GetSha1String(string text) => GetSha1String(Encoding.UTF8.GetBytes(text));

    public static string GetSha1String(byte[] bytes) => Convert.ToHexString(SHA1.HashData(bytes));
}
