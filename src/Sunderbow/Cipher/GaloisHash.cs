using System;
using System.Buffers.Binary;
using System.Runtime.Intrinsics;
using System.Runtime.Intrinsics.X86;

namespace Sunderbow.Security.Cryptography;

/// <summary>
/// Multiplies by a fixed hash key in the field of Galois/Counter Mode, where the first bit of a block stands for 1.
/// Processors without carry-less multiplication go through a table of the key's multiples, four bits at a time.
/// </summary>
sealed class GaloisHash
{
    readonly UInt128 key;
    readonly UInt128[]? table;

    public GaloisHash(ReadOnlySpan<byte> key, bool hardware)
    {
        this.key = BinaryPrimitives.ReadUInt128BigEndian(key);
        if (!hardware)
            table = MultiplesOf(this.key);
    }

    public static bool HasHardware => Pclmulqdq.IsSupported;

    public UInt128 Multiply(UInt128 value) => table is null ? MultiplyInHardware(value, key) : MultiplyByTable(value, table);

    static UInt128 MultiplyInHardware(UInt128 a, UInt128 b)
    {
        var left = Vector128.Create((ulong)a, (ulong)(a >> 64));
        var right = Vector128.Create((ulong)b, (ulong)(b >> 64));
        var middle = Number(Pclmulqdq.CarrylessMultiply(left, right, 0x01) ^ Pclmulqdq.CarrylessMultiply(left, right, 0x10));
        var low = Number(Pclmulqdq.CarrylessMultiply(left, right, 0x00)) ^ (middle << 64);
        var high = Number(Pclmulqdq.CarrylessMultiply(left, right, 0x11)) ^ (middle >> 64);

        // The product of two mirrored numbers comes out one bit too far right.
        high = (high << 1) | (low >> 127);
        low <<= 1;

        // Fold the low half back in, modulo x^128 + x^7 + x^2 + x + 1.
        var lowest = (ulong)low;
        low ^= (UInt128)((lowest << 63) ^ (lowest << 62) ^ (lowest << 57)) << 64;
        return high ^ low ^ (low >> 1) ^ (low >> 2) ^ (low >> 7);
    }

    static UInt128 Number(Vector128<ulong> vector) => new(vector.GetElement(1), vector.GetElement(0));

    static UInt128 MultiplyByTable(UInt128 value, UInt128[] table)
    {
        var result = UInt128.Zero;
        for (var shift = 0; shift < 128; shift += 4)
        {
            var remainder = (int)(ulong)result & 0xF;
            result = (result >> 4) ^ (Reduction(remainder) << 112) ^ table[(int)(ulong)(value >> shift) & 0xF];
        }
        return result;
    }

    /// <summary>What the four bits that leave on the right add on the left.</summary>
    static UInt128 Reduction(int remainder) => (ushort)(
        ((remainder & 8) != 0 ? 0xE100 : 0) ^ ((remainder & 4) != 0 ? 0x7080 : 0)
        ^ ((remainder & 2) != 0 ? 0x3840 : 0) ^ ((remainder & 1) != 0 ? 0x1C20 : 0));

    static UInt128[] MultiplesOf(UInt128 key)
    {
        var table = new UInt128[16];
        table[8] = key;
        for (var i = 4; i > 0; i /= 2)
            table[i] = (table[i * 2] >> 1) ^ ((ulong)table[i * 2] % 2 == 0 ? 0 : (UInt128)0xE1 << 120);
        for (var i = 1; i < 16; i++)
            table[i] = table[i & 8] ^ table[i & 4] ^ table[i & 2] ^ table[i & 1];
        return table;
    }
}
