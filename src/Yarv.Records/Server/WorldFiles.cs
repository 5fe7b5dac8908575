using System;
using System.Collections.Generic;
using System.IO;
using Sunderbow.MsgPack;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Where things lie in the content folder. README.md beside this file lists them.</summary>
public sealed class WorldFiles(string folder)
{
    const string Extension = ".rows";

    /// <summary>The rows of a master table, under the name by which clients ask for it.</summary>
    public string Table(string name) => Path.Combine(folder, "tables", name + Extension);

    /// <summary>Rows that only the servers read.</summary>
    public string Rows<T>() => Rows(typeof(T));

    public string Rows(Type type) => Path.Combine(folder, "server", type.Name + Extension);

    /// <summary>A file for download. Its name has folders of its own.</summary>
    public string Bundle(string name) => Path.Combine(folder, "bundles", name);

    /// <summary>A page for the game's web view.</summary>
    public string Page(WebviewType type) => Path.Combine(folder, "pages", PageName(type));

    /// <summary>Its file name, which is also the last part of its address.</summary>
    public static string PageName(WebviewType type) => type.ToString().ToLowerInvariant() + ".html";

    /// <summary>The names of the tables that are there.</summary>
    public IEnumerable<string> TableNames()
    {
        var tables = Path.Combine(folder, "tables");
        if (!Directory.Exists(tables))
            yield break;
        foreach (var file in Directory.EnumerateFiles(tables, "*" + Extension))
            yield return Path.GetFileNameWithoutExtension(file);
    }

    public static void Write<T>(string path, IReadOnlyCollection<T> rows) where T : ProtoGenModelBase
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, Pack(rows));
    }

    /// <summary>Rows travel and lie as one array; without rows it is an empty one.</summary>
    static byte[] Pack<T>(IReadOnlyCollection<T> rows) where T : ProtoGenModelBase
    {
        var writer = new TqMsgPackWriter();
        writer.WriteArraySize(rows.Count);
        foreach (var row in rows)
            row.Pack(writer);
        return writer.ToArray();
    }

    public static List<T> Unpack<T>(byte[] bytes) where T : ProtoGenModelBase, new()
    {
        var reader = new TqMsgPackReader(bytes);
        if (!reader.Read() || !reader.IsArray)
            throw new FormatException("Rows of " + typeof(T).Name + " are an array.");

        var rows = new List<T>();
        for (var count = reader.ContainerLength; count > 0; count--)
        {
            if (!reader.Read())
                throw new FormatException("Rows of " + typeof(T).Name + " are missing.");
            var row = new T();
            row.Unpack(reader);
            rows.Add(row);
        }

        return rows;
    }
}
