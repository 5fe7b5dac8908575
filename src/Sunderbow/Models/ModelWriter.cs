/*
 * Writes the fields of a model as the key and value pairs of a MessagePack map, through extension
 * methods on TqMsgPackWriter. Each field method returns 0 for a default without touching the
 * writer; otherwise it writes the key, then the value, and returns 1, so the sum of the results is
 * the number of pairs. ModelReader takes the same forms apart, so a change to fixed numbers, bits
 * or list elements has to be made on both sides.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Runtime.CompilerServices;
using Sunderbow.MsgPack;

namespace Sunderbow.ProtoGen;

/// <summary>
/// What generated models write themselves with. A field writes its key and value unless it holds its default;
/// it gives the number of pairs that it wrote, 0 or 1.
/// </summary>
public static class ModelWriter
{
    extension(TqMsgPackWriter writer)
    {
        // A zero leaves no trace on the wire, so the receiver can't tell it from a field that was
        // never set.
        public int Field(int key, byte value)
        {
            if (value == 0)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        public int Field(int key, int value)
        {
            if (value == 0)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        public int Field(int key, long value)
        {
            if (value == 0)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        public int Field(int key, bool value)
        {
            if (!value)
                return 0;
            writer.Write(key);
            writer.Write(true);
            return 1;
        }

        public int Field(int key, float value)
        {
            // Negative zero equals 0 and is left out as well; NaN doesn't and is written.
            if (value == 0)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        public int Field(int key, double value)
        {
            if (value == 0)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        // Needs a name of its own, as its parameters are those of the float overload of Field. 2.5
        // goes out as 40 sixteenths.
        public int Fixed(int key, float value)
        {
            if (value == 0)
                return 0;
            writer.Write(key);
            writer.WriteFixed(value, ModelReader.FixedBits);
            return 1;
        }

        public int Field(int key, DateTime value)
        {
            // Zero ticks is the default DateTime, the first moment of the year 1, whatever its
            // Kind.
            if (value.Ticks == 0)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        public int Field(int key, string? value)
        {
            // Only null is left out: an empty string is written, and so are the empty arrays and
            // lists below.
            if (value is null)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        public int Field(int key, byte[]? value)
        {
            if (value is null)
                return 0;
            writer.Write(key);
            writer.Write(value);
            return 1;
        }

        public int Field(int key, BitArray? value)
        {
            if (value is null)
                return 0;

            // Rounds up to whole bytes and adds one for the count of unused bits: 10 bits take (10
            // + 7) / 8 = 2 bytes, and a third holds 16 - 10 = 6. An empty BitArray becomes the
            // single byte 0, which ModelReader.Bits turns back into no bits.
            var size = (value.Length + 7) / 8;
            var bytes = new byte[size + 1];
            value.CopyTo(bytes, 0);
            bytes[size] = (byte)(8 * size - value.Length);

            writer.Write(key);
            writer.Write(bytes);
            return 1;
        }

        public int Field(int key, ProtoGenModelBase? value)
        {
            if (value is null)
                return 0;
            writer.Write(key);
            // The nested model goes into the same writer and must put exactly one value behind the
            // key, or the pairs after it are misread.
            value.Pack(writer);
            return 1;
        }

        /// <summary>A list of anything but models.</summary>
        public int List<T>(int key, List<T>? list)
        {
            if (list is null)
                return 0;
            writer.Write(key);
            writer.WriteArraySize(list.Count);
            foreach (var value in list)
                writer.Element(value);
            return 1;
        }

        public int FixedList(int key, List<float>? list)
        {
            if (list is null)
                return 0;
            writer.Write(key);
            writer.WriteArraySize(list.Count);
            foreach (var value in list)
                writer.WriteFixed(value, ModelReader.FixedBits);
            return 1;
        }

        public int Models<T>(int key, List<T?>? list) where T : ProtoGenModelBase
        {
            if (list is null)
                return 0;
            writer.Write(key);
            writer.WriteArraySize(list.Count);
            // Nil takes the place of a missing model, so the number of elements still matches the
            // size written before them.
            foreach (var model in list)
                if (model is null)
                    writer.WriteNil();
                else
                    model.Pack(writer);
            return 1;
        }

        // Unlike a field, an element is written even when it holds its default, since leaving it
        // out would break the announced size. Strings reach the last branch, and so does a null,
        // even one from a list of byte arrays; a value of a type that isn't listed fails there
        // with an InvalidCastException. The types have to match those of ModelReader.Element.
        void Element<T>(T value)
        {
            // An enum value doesn't match the int pattern below, so it is caught first. Its bits
            // are taken as an int, which needs an underlying type of 4 bytes.
            if (typeof(T).IsEnum)
                writer.Write(Unsafe.As<T, int>(ref value));
            else if (value is int int32)
                writer.Write(int32);
            else if (value is long int64)
                writer.Write(int64);
            else if (value is short int16)
                writer.Write(int16);
            else if (value is byte uint8)
                writer.Write(uint8);
            else if (value is sbyte int8)
                writer.Write(int8);
            else if (value is bool boolean)
                writer.Write(boolean);
            else if (value is float single)
                writer.Write(single);
            else if (value is double number)
                writer.Write(number);
            else if (value is DateTime date)
                writer.Write(date);
            else if (value is byte[] bytes)
                writer.Write(bytes);
            else
                writer.Write((string)(object)value!);
        }
    }
}
