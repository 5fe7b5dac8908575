using System;
using System.Globalization;
using System.IO;
using System.Net.Sockets;
using System.Threading.Tasks;

namespace Yarv.Servers;

/// <summary>Where the servers listened last time. There, running games and all files that name the address find them after a restart.</summary>
sealed class LastPorts
{
    readonly string file;

    public LastPorts(string file)
    {
        this.file = file;
        if (File.Exists(file) && File.ReadAllText(file).Split(' ') is [var web, var rooms])
            (Web, Rooms) = (Read(web), Read(rooms));
    }

    /// <summary>0 if it isn't known, as for the rooms.</summary>
    public int Web { get; }

    public int Rooms { get; }

    /// <summary>Listens on the wanted port. If any will do, the one of last time comes first, unless somebody else has it now.</summary>
    public static async Task<T> Take<T>(int wanted, int last, Func<int, Task<T>> listen)
    {
        if (wanted == 0 && last != 0)
            try
            {
                return await listen(last);
            }
            catch (Exception e) when (e is IOException or SocketException)
            {
            }

        return await listen(wanted);
    }

    public void Keep(int web, int rooms) => File.WriteAllText(file, $"{web} {rooms}");

    static int Read(string port) => ushort.TryParse(port, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
