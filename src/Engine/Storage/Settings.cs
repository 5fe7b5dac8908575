using System;
using System.Collections.Generic;
using System.IO;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Threading.Tasks;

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
    static Task writing = Task.CompletedTask;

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

    /// <summary>Has changes written now, by a worker.</summary>
    public static void Flush()
    {
        if (changedAt is null)
            return;
        changedAt = null;
        var content = JsonSerializer.SerializeToUtf8Bytes(Entries, Format);
        writing = writing.ContinueWith(_ => Write(content), TaskScheduler.Default);
    }

    /// <summary>Returns when the disk has everything.</summary>
    internal static void Finish()
    {
        Flush();
        writing.Wait();
    }

    /// <summary>Forgets what is in memory, so that the file is read anew.</summary>
    internal static void Reread()
    {
        writing.Wait();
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

    /// <summary>What could not be written is tried again with the next change, or a second later.</summary>
    static void Write(byte[] content)
    {
        try
        {
            Files.WriteSafely(FileName, content);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The settings could not be saved: {e.Message}");
            World.Post(static () => changedAt ??= Clock.RealTime);
        }
    }

    static SortedDictionary<string, Setting> Load() =>
        new(Files.ReadSafely(FileName, Parse) ?? [], StringComparer.Ordinal);

    static Dictionary<string, Setting>? Parse(byte[] content)
    {
        try
        {
            return JsonSerializer.Deserialize<Dictionary<string, Setting>>(content);
        }
        catch (JsonException e)
        {
            Log.Error($"The settings are damaged: {e.Message}");
            return null;
        }
    }
}
