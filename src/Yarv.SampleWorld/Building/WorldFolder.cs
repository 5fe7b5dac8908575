using System;
using System.Collections.Generic;
using System.IO;
using Sunderbow.ProtoGen;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The folder that the program finds beside itself: its own content, and that of the local servers.</summary>
sealed class WorldFolder
{
    const string ProgramContent = "resources.bundle";
    const string ShippedFolder = "shipped";
    const string Version = "version";

    readonly string path;
    readonly WorldFiles servers;

    /// <summary>Begins with an empty folder.</summary>
    public WorldFolder(string path)
    {
        this.path = path;
        servers = new WorldFiles(path);
        if (Directory.Exists(path))
            Directory.Delete(path, true);
        Directory.CreateDirectory(path);
    }

    /// <summary>Tells whether the world would come out as it is; then it counts as written now, for the build's comparison of times.</summary>
    public static bool IsBuiltBy(string version, string path)
    {
        var last = Path.Combine(path, Version);
        if (!File.Exists(last) || File.ReadAllText(last) != version)
            return false;
        File.SetLastWriteTimeUtc(last, DateTime.UtcNow);
        return true;
    }

    /// <summary>Written last.</summary>
    public void WriteVersion(string version) => File.WriteAllText(Path.Combine(path, Version), version);

    public void WriteProgram(byte[] content) => File.WriteAllBytes(Path.Combine(path, ProgramContent), content);

    /// <param name="name">With extension, as in the list of what is shipped.</param>
    public void WriteShipped(string name, byte[] content) => Write(Path.Combine(path, ShippedFolder, name), content);

    /// <param name="name">With extension, as in the manifest.</param>
    public void WriteDownload(string name, byte[] content) => Write(servers.Bundle(name), content);

    public void WritePage(WebviewType type, byte[] content) => Write(servers.Page(type), content);

    public void WriteTable(string name, IReadOnlyCollection<ProtoGenModelBase> rows) => WriteRows(servers.Table(name), rows);

    /// <summary>Rows that only the servers read.</summary>
    public void WriteRows(Type type, IReadOnlyCollection<ProtoGenModelBase> rows) => WriteRows(servers.Rows(type), rows);

    /// <summary>Takes the place of a finished folder.</summary>
    public void MoveTo(string target)
    {
        if (Directory.Exists(target))
            Directory.Delete(target, true);
        Directory.Move(path, target);
    }

    static void WriteRows(string file, IReadOnlyCollection<ProtoGenModelBase> rows)
    {
        foreach (var row in rows)
            RowFiller.Fill(row);
        WorldFiles.Write(file, rows);
    }

    static void Write(string file, byte[] content)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, content);
    }
}
