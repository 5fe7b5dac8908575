/*
 * Keeps secret texts for Settings with AES-GCM. Close and Open both fetch the key through Key,
 * which reads it from disk on each call and makes one if no usable copy is there. A box is 28
 * bytes longer than its UTF-8 text, so "abc" gives 31.
 */
using System;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Encrypts texts with a random key that lies in a file of its own: nonce, tag, then the text.</summary>
static class SecretBox
{
    const string FileName = "settings.key";
    const int KeySize = 32;
    const int NonceSize = 12;
    const int TagSize = 16;

    public static byte[] Close(string name, string text)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        var box = new byte[NonceSize + TagSize + plain.Length];
        // GCM needs a new nonce for each text under the same key, so it is drawn here and travels
        // in the box.
        RandomNumberGenerator.Fill(box.AsSpan(0, NonceSize));
        using var cipher = new AesGcm(Key(), TagSize);
        // The name is authenticated but not stored, so a box moved to another key of the settings
        // fails to open.
        cipher.Encrypt(box.AsSpan(0, NonceSize), plain, box.AsSpan(NonceSize + TagSize), box.AsSpan(NonceSize, TagSize), Encoding.UTF8.GetBytes(name));
        return box;
    }

    /// <summary>Null when the box was closed with another key or for another name.</summary>
    public static string? Open(string name, byte[] box)
    {
        if (box.Length < NonceSize + TagSize)
            return null;
        var plain = new byte[box.Length - NonceSize - TagSize];
        using var cipher = new AesGcm(Key(), TagSize);
        try
        {
            cipher.Decrypt(box.AsSpan(0, NonceSize), box.AsSpan(NonceSize + TagSize), box.AsSpan(NonceSize, TagSize), plain, Encoding.UTF8.GetBytes(name));
            return Encoding.UTF8.GetString(plain);
        }
        catch (AuthenticationTagMismatchException)
        {
            Log.Warning($"The secret setting '{name}' can't be read with the present key.");
            return null;
        }
    }

    static byte[] Key()
    {
        if (Files.ReadSafely(FileName, static key => key.Length == KeySize ? key : null) is { } known)
            return known;
        var key = RandomNumberGenerator.GetBytes(KeySize);
        // Boxes closed with an earlier key stop opening once a new one is written.
        Files.WriteSafely(FileName, key);
        return key;
    }
}
