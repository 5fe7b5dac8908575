using System.Text;

namespace Engine;

/// <summary>CRC-32 of names, by which content refers to animator states and parameters.</summary>
public static class Crc32
{
    static readonly uint[] Table = MakeTable();

    /// <summary>Of the name's UTF-8 bytes.</summary>
    public static int Of(string name)
    {
        var crc = uint.MaxValue;
        foreach (var part in Encoding.UTF8.GetBytes(name))
            crc = crc >> 8 ^ Table[(byte)(crc ^ part)];
        return (int)~crc;
    }

    static uint[] MakeTable()
    {
        var table = new uint[256];
        for (uint i = 0; i < 256; i++)
        {
            table[i] = i;
            for (var bit = 0; bit < 8; bit++)
                table[i] = table[i] >> 1 ^ (table[i] & 1) * 0xEDB88320;
        }

        return table;
    }
}
