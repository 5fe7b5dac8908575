using System;
using System.Globalization;
using System.IO;
using System.Threading;
using Sunderbow.MsgPack;

namespace Yarv.Servers;

/// <summary>
/// One player on disk. Each version replaces the whole file, and the one before stays as ".old":
/// it is read when the newest is damaged.
/// </summary>
sealed class PlayerFile(string folder, int id)
{
    const string Extension = ".player";
    const string Old = ".old";

    readonly string path = Path.Combine(folder, id + Extension);
    readonly Lock gate = new();
    byte[]? wanted;
    int lastTurn;
    int writtenTurn;

    /// <summary>Whose state a file holds; null for any other file.</summary>
    public static int? IdOf(string path)
    {
        var name = Path.GetFileName(path);
        if (name.EndsWith(Old))
            name = name[..^Old.Length];
        if (!name.EndsWith(Extension))
            return null;
        return int.TryParse(name[..^Extension.Length], NumberStyles.None, CultureInfo.InvariantCulture, out var id) ? id : null;
    }

    /// <summary>
    /// Takes the state that the file is to hold. The result writes it, and is null if nothing has changed.
    /// States are taken in order, but may be written in any: an older one never replaces a newer.
    /// </summary>
    public Action? Prepare(byte[] state)
    {
        if (wanted.AsSpan().SequenceEqual(state))
            return null;

        wanted = state;
        var turn = ++lastTurn;
        return () => Write(state, turn);
    }

    public PlayerState? Load()
    {
        if (Read(path) is { } newest)
            return newest;
        if (Read(path + Old) is not { } older)
            return null;

        // Out of the way, or the next save would put it in the place of the good one.
        if (File.Exists(path))
            File.Move(path, path + ".damaged", overwrite: true);
        return older;
    }

    void Write(byte[] state, int turn)
    {
        lock (gate)
        {
            if (turn < writtenTurn)
                return;
            try
            {
                if (File.Exists(path))
                    File.Move(path, path + Old, overwrite: true);
                SafeFile.Write(path, PlayerFileContent.Of(state).Pack());
                writtenTurn = turn;
            }
            catch
            {
                wanted = null;      // whatever comes next is written, changed or not
                throw;
            }
        }
    }

    static PlayerState? Read(string path) =>
        SafeFile.Read(path, bytes => PlayerFileContent.Create(new TqMsgPackReader(bytes))?.Open());
}
