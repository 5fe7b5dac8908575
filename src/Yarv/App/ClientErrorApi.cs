using System.IO;
using System.Text.Json;
using Engine;

namespace Yarv;

/// <summary>Keeps one report of an error on this device, so that a later start can deal with it.</summary>
public static class ClientErrorApi
{
    const string FilePath = "data/temp.dat";

    static readonly JsonSerializerOptions Pretty = new() { WriteIndented = true };

    /// <summary>Replaces an earlier report.</summary>
    public static void SaveToJson(SavedErrorParam param)
    {
        using var content = new MemoryStream();
        using (var writer = new BinaryWriter(content))
            writer.Write(JsonSerializer.Serialize(param, Pretty));
        Files.Write(FilePath, content.ToArray());
    }

    /// <summary>Null when there is none.</summary>
    public static SavedErrorParam? LoadFromJson()
    {
        if (!Files.Exists(FilePath))
            return null;
        using var reader = new BinaryReader(Files.Open(FilePath));
        return JsonSerializer.Deserialize<SavedErrorParam>(reader.ReadString());
    }
}
