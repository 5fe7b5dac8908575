/*
 * Keeps one float per enum value in an array, type 1 at index 0. Only the first count slots are
 * valid, and whatever lies outside reads as Default. SetValue and Add both call Extend first, so a
 * slot holds the default before it is changed.
 */
using System;
using System.Collections.Generic;
using System.Runtime.CompilerServices;

namespace Yarv;

public sealed partial class Status
{
    /// <summary>A value for each member of an enumeration. Types without one of their own share the default, as does type 0.</summary>
    public sealed class Parameters<T>(float defaultValue) where T : struct, Enum
    {
        float addedDefault;
        float[] values = [];
        int count;

        float Default => defaultValue + addedDefault;

        /// <summary>Takes one value for each type, from type 1 on.</summary>
        public void SetParameters(IReadOnlyList<int>? parameterList)
        {
            // The array and addedDefault stay, unlike addedDefault in Clear. A null list sets
            // nothing, so each type reads Default.
            count = 0;
            for (var i = 0; i < parameterList?.Count; i++)
                SetValue(i + 1, parameterList[i]);
        }

        public void Clear()
        {
            count = 0;
            addedDefault = 0;
        }

        public void Add(Parameters<T> other) => Add(other, 1);

        public void Sub(Parameters<T> other) => Add(other, -1);

        /// <summary>Without its fraction.</summary>
        public int GetValue(T type) => (int)GetRawValue(type);

        public float GetRawValue(T type) => GetRawValue(ToInt(type));

        public void SetValue(T type, float value) => SetValue(ToInt(type), value);

        public void AddValue(T type, float value) => SetValue(type, GetRawValue(type) + value);

        /// <summary>
        /// BitCast throws unless T is as wide as an int.
        /// </summary>
        static int ToInt(T type) => Unsafe.BitCast<T, int>(type);

        float GetRawValue(int type) => type > 0 && type <= count ? values[type - 1] : Default;

        void SetValue(int type, float value)
        {
            if (type <= 0)
                return;
            Extend(type);
            values[type - 1] = value;
        }

        void Add(Parameters<T> other, float sign)
        {
            Extend(other.count);
            for (var i = 0; i < count; i++)
                values[i] += sign * other.GetRawValue(i + 1);
            // This must come last, since Extend fills new slots with the old default. With a
            // default of 100 and no values, adding a sum of 20 for type 1 first fills in 100, then
            // gives 120.
            addedDefault += sign * other.Default;
        }

        void Extend(int newCount)
        {
            if (newCount <= count)
                return;
            if (newCount > values.Length)
                Array.Resize(ref values, newCount);
            // Slots beyond count may hold values from before a Clear, so they are overwritten.
            Array.Fill(values, Default, count, newCount - count);
            count = newCount;
        }
    }
}
