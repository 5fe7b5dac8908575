using System;
using System.Collections.Generic;
using System.IO;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>
/// Values by key that outlast the run. Changes act at once and reach the disk one second after the last of them, on <see cref="Flush"/> and at the end.
/// </summary>
public static class Settings
{
    const string FileName = "settings.json";
    const double Delay = 1;

    static readonly JsonSerializerOptions Format = new() { WriteIndented = true, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };

    static SortedDictionary<string, Setting>? entries;
    static double? changedAt;

    static SortedDictionary<string, Setting> Entries => entries ??= Load();

    /// <summary>The default also answers where the key holds another kind of value.</summary>
    public static int Int(string key, int byDefault = 0) => Find(key)?.Int ?? byDefault;

    public static float Float(string key, float byDefault = 0) => Find(key)?.Float ?? byDefault;

    /// <summary>Gives plain texts and secrets.</summary>
    public static string Text(string key, string byDefault = "") =>
        Find(key) is not { } entry ? byDefault
        : entry.Secret is { } secret ? SecretBox.Open(key, secret) ?? byDefault
        : entry.Text ?? byDefault;

    public static void Set(string key, int value) => Change(key, new Setting { Int = value });

    public static void Set(string key, float value) => Change(key, new Setting { Float = value });

    public static void Set(string key, string value) => Change(key, new Setting { Text = value });

    /// <summary>Stores a text encrypted: tokens, passwords.</summary>
    public static void SetSecret(string key, string value) => Change(key, new Setting { Secret = SecretBox.Close(key, value) });

    public static bool Has(string key) => Entries.ContainsKey(key);

    public static void Delete(string key)
    {
        if (Entries.Remove(key))
            changedAt = Clock.RealTime;
    }

    public static void Flush()
    {
        if (changedAt is null)
            return;
        try
        {
            Files.Write(FileName, JsonSerializer.SerializeToUtf8Bytes(Entries, Format));
            changedAt = null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            changedAt = Clock.RealTime;
            Log.Error($"The settings could not be saved: {e.Message}");
        }
    }

    /// <summary>Forgets what is in memory, so that the file is read anew.</summary>
    internal static void Reread()
    {
        entries = null;
        changedAt = null;
    }

    internal static void Run()
    {
        if (Clock.RealTime >= changedAt + Delay)
            Flush();
    }

    static Setting? Find(string key) => Entries.GetValueOrDefault(key);

    static void Change(string key, Setting value)
    {
        Entries[key] = value;
        changedAt = Clock.RealTime;
    }

    /// <summary>A file that can't be read is kept under another name.</summary>
    static SortedDictionary<string, Setting> Load()
    {
        if (Files.Exists(FileName))
            try
            {
                return new(JsonSerializer.Deserialize<Dictionary<string, Setting>>(Files.Read(FileName)) ?? [], StringComparer.Ordinal);
            }
            catch (JsonException e)
            {
                Log.Error($"The settings are damaged and begin anew: {e.Message}");
                Files.Move(FileName, FileName + ".damaged");
            }

        return new SortedDictionary<string, Setting>(StringComparer.Ordinal);
    }
}
