using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading;

namespace Engine;

/// <summary>A file of errors, each with what the program was doing. May be called from any thread.</summary>
public static class CrashLog
{
    public const string FileName = "crashes.log";
    const int LargestSize = 1 << 20;

    static readonly Lock Gate = new();
    static readonly SortedDictionary<string, string> Notes = new(StringComparer.Ordinal);

    /// <summary>Goes with every later report. Neither notes nor reports may hold secrets.</summary>
    public static void Note(string key, string value)
    {
        lock (Gate)
            Notes[key] = value;
    }

    public static void Report(string text)
    {
        lock (Gate)
            try
            {
                Append($"""
                    == {DateTime.UtcNow:yyyy-MM-dd HH:mm:ss} UTC, version {Device.VersionName}
                    {string.Concat(Notes.Select(note => $"{note.Key}: {note.Value}\n"))}{text}


                    """);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                Log.Warning($"The report of an error could not be written: {e.Message}");
            }
    }

    static void Append(string entry)
    {
        if (Files.Exists(FileName) && Files.Length(FileName) > LargestSize)
            Files.Move(FileName, FileName + ".old");
        if (!Files.Exists(FileName))
            Files.Write(FileName, []);
        File.AppendAllText(Files.PathOf(FileName), entry);
    }
}
