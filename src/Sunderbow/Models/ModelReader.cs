/*
 * Turns the tokens of a TqMsgPackReader into the field values of a model, through extension
 * methods that share only the reader and its position. Pairs takes the size of the map that the
 * reader stands on; then Key and one method for the value have to alternate, with Unknown for a
 * key that has no field. The value methods step onto their token themselves, so a call too many or
 * too few puts the reader out of step with the data. Lists pass through NextList, which checks the
 * array and its size before the elements are read one by one.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using Sunderbow.MsgPack;

namespace Sunderbow.ProtoGen;

/// <summary>
/// What generated models read themselves with. <c>name</c> is the field's name in errors;
/// <c>current</c> is what a field keeps when nil comes for it.
/// </summary>
public static class ModelReader
{
    /// <summary>Fixed-point numbers travel as sixteenths.</summary>
    internal const int FixedBits = 4;

    extension(TqMsgPackReader reader)
    {
        /// <summary>Steps to a model that another one contains; false when nil stands in its place.</summary>
        public bool NextModel()
        {
            if (!reader.Read())
                throw new FormatException("read map size");
            // Only nil is told apart here. The reader stays on the token, and Pairs is what
            // refuses one that isn't a map.
            return reader.CurrentFormat != Format.Nil;
        }

        /// <summary>The number of pairs in the model's map; nil and an empty array count as an empty one.</summary>
        public int Pairs()
        {
            // Looks at the token that the reader already stands on and doesn't move, so it has to
            // come before the first Key.
            if (reader.CurrentFormat == Format.Nil || reader is { IsArray: true, ContainerLength: 0 })
                return 0;
            return reader.IsMap ? reader.ContainerLength : throw reader.WrongFormat();
        }

        public int Key()
        {
            if (!reader.Read())
                throw new FormatException("read map");
            return reader.ReadI32();
        }

        /// <summary>Skips the value of a key that the model doesn't know.</summary>
        public void Unknown(int key)
        {
            // The reader still stands on the key, so it must step onto the value before it can
            // skip it.
            if (!reader.Read())
                throw new FormatException("read unknown: " + key);
            reader.SkipValue();
        }

        // There is no current to fall back on, so nil isn't caught here: ReadU8 decides what
        // becomes of it.
        public byte Byte(string name)
        {
            reader.Step(name);
            return reader.ReadU8();
        }

        public sbyte SByte(string name)
        {
            reader.Step(name);
            return reader.ReadI8();
        }

        public short Int16(string name)
        {
            reader.Step(name);
            return reader.ReadI16();
        }

        public int Int32(string name)
        {
            reader.Step(name);
            return reader.ReadI32();
        }

        // Gives the plain number and doesn't check that the enumeration has a member for it.
        public int Enum(string name)
        {
            if (!reader.Read())
                throw new FormatException("read enum: " + name);
            return reader.ReadI32();
        }

        public long Int64(string name, long current)
        {
            reader.Step(name);
            return reader.CurrentFormat == Format.Nil ? current : reader.ReadInteger();
        }

        public bool Boolean(string name)
        {
            reader.Step(name);
            return reader.ReadBoolean();
        }

        // Goes through Double and so has its rules for formats and nil; a 64-bit number is rounded
        // to the nearest float.
        public float Single(string name, float current) => (float)reader.Double(name, current);

        public double Double(string name, double current)
        {
            reader.Step(name);
            // Only real numbers pass. A 3 that was sent as an integer is an error and isn't
            // converted to 3.0.
            return reader.CurrentFormat switch
            {
                Format.Float32 or Format.Float64 => reader.ReadDouble(),
                Format.Nil => current,
                _ => throw reader.WrongFormat(),
            };
        }

        // Undoes ModelWriter.Fixed with the same FixedBits: 40 on the wire is 40 / 16 = 2.5.
        public float Fixed(string name)
        {
            reader.Step(name);
            return reader.ReadFixed(FixedBits);
        }

        public string? String(string name)
        {
            reader.Step(name);
            return reader.ReadString();
        }

        public byte[]? Binary(string name)
        {
            reader.Step(name);
            return reader.ReadBinary();
        }

        public DateTime Date(string name, DateTime current)
        {
            reader.Step(name);
            if (reader.CurrentFormat == Format.Nil)
                return current;
            // Dates travel as integers; the check turns any other token, such as a string, into a
            // format error.
            return reader.IsSigned || reader.IsUnsigned ? reader.ReadDatetime() : throw reader.WrongFormat();
        }

        /// <summary>Bits come as whole bytes, and one more byte with the number of unused bits in the last of them.</summary>
        public BitArray? Bits(string name, BitArray? current)
        {
            reader.StepToArray(name);
            if (reader.ReadBinary() is not { } bytes)
                return current;

            // The last byte is a count and not data: 3 bytes that end in 6 give 8 * 2 - 6 = 10
            // bits. No bytes at all, or a count above the bits that are there, such as a lone 1
            // with 8 * 0 - 1 = -1, comes out negative and is refused.
            var bits = bytes.Length == 0 ? -1 : 8 * (bytes.Length - 1) - bytes[^1];
            // The new BitArray holds the count byte as bits too; cutting its length drops them
            // along with the unused ones.
            return bits < 0 ? throw reader.WrongFormat() : new BitArray(bytes) { Length = bits };
        }

        /// <summary>A list of anything but models.</summary>
        public List<T>? List<T>(string name, List<T>? current)
        {
            // Null from NextList means nil on the wire, and then the field keeps its list, filled
            // or not.
            if (reader.NextList(name, current, out var count) is not { } list)
                return current;
            for (; count > 0; count--)
                list.Add(reader.Element<T>(name));
            return list;
        }

        public List<float>? FixedList(string name, List<float>? current)
        {
            if (reader.NextList(name, current, out var count) is not { } list)
                return current;
            for (; count > 0; count--)
                list.Add(reader.Fixed(name));
            return list;
        }

        public List<T?>? Models<T>(string name, List<T?>? current, Func<TqMsgPackReader, T?> create) where T : ProtoGenModelBase
        {
            if (reader.NextList(name, current, out var count) is not { } list)
                return current;
            // The reader stands before the element here, so create has to step onto it and use up
            // exactly one. A null that it returns is added as well, which keeps the others in
            // their places.
            for (; count > 0; count--)
                list.Add(create(reader));
            return list;
        }

        // Chooses the method by the type argument. A type that isn't listed falls through to
        // Binary, and the byte array is then taken for a T, so a new element type needs a branch
        // here and in ModelWriter.Element. Nil for a long, float, double or date gives zero or the
        // default, as an element has no earlier value to keep.
        T Element<T>(string name)
        {
            // Cast reinterprets the int without converting it, so the enum's underlying type has
            // to be 4 bytes wide.
            if (typeof(T).IsEnum)
                return Cast<int, T>(reader.Enum(name));
            if (typeof(T) == typeof(int))
                return Cast<int, T>(reader.Int32(name));
            if (typeof(T) == typeof(long))
                return Cast<long, T>(reader.Int64(name, 0));
            if (typeof(T) == typeof(short))
                return Cast<short, T>(reader.Int16(name));
            if (typeof(T) == typeof(byte))
                return Cast<byte, T>(reader.Byte(name));
            if (typeof(T) == typeof(sbyte))
                return Cast<sbyte, T>(reader.SByte(name));
            if (typeof(T) == typeof(bool))
                return Cast<bool, T>(reader.Boolean(name));
            if (typeof(T) == typeof(float))
                return Cast<float, T>(reader.Single(name, 0));
            if (typeof(T) == typeof(double))
                return Cast<double, T>(reader.Double(name, 0));
            if (typeof(T) == typeof(DateTime))
                return Cast<DateTime, T>(reader.Date(name, default));
            if (typeof(T) == typeof(string))
                return Cast<string?, T>(reader.String(name));
            return Cast<byte[]?, T>(reader.Binary(name));
        }

        void Step(string name)
        {
            if (!reader.Read())
                FailValue(name);
        }

        void StepToArray(string name)
        {
            if (!reader.Read())
                throw new FormatException("read array: " + name);
        }

        /// <summary>An empty list with room for what is announced, as far as the data can hold it; null for nil.</summary>
        /// <param name="current">Is taken when it is empty.</param>
        List<T>? NextList<T>(string name, List<T>? current, out int count)
        {
            reader.StepToArray(name);
            count = reader.ContainerLength;
            if (reader.CurrentFormat == Format.Nil)
                return null;
            // Refuses an excessive count before room is made or an element is read.
            if (count > reader.LongestList)
                throw new FormatException($"{name} is longer than anybody needs: {count}");
            if (!reader.IsArray)
                throw reader.WrongFormat();
            // An element takes at least one byte, so BytesLeft limits the room: with 1000000
            // announced and 20 bytes left, 20 places are reserved. A current list that holds
            // something is left alone and a new one is filled, so old and new elements don't mix.
            return current is { Count: 0 } ? current : new List<T>(Math.Min(count, reader.BytesLeft));
        }
    }

    /// <summary>Names a type that is known to be another; it costs nothing at run time.</summary>
    static TTo Cast<TFrom, TTo>(TFrom value) => Unsafe.As<TFrom, TTo>(ref value);

    [DoesNotReturn]
    static void FailValue(string name) => throw new FormatException("read value: " + name);
}
