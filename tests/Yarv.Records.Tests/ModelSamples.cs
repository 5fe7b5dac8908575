/*
 * Finds the message models by reflection and fills them with random values for the round trip
 * tests. Create makes one model and asks Value for each field it sets; Value calls Create for
 * models inside it and List for lists, whose elements come from Value again. The depth sinks with
 * every inner model and so ends this recursion. The caller's Random is the only source of chance,
 * so equal seeds give equal models.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Reflection;
using Sunderbow.ProtoGen;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.Records.Tests;

/// <summary>Every message model of the assembly, filled with random values.</summary>
static class ModelSamples
{
    /// <summary>
    /// IsSubclassOf leaves out the base class itself. Create needs a parameterless constructor on
    /// each type found here.
    /// </summary>
    public static readonly Type[] Types = typeof(ProtoGenApi).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(ProtoGenModelBase)))
        .ToArray();

    public static IEnumerable<PropertyInfo> FieldsOf(Type type) =>
        type.GetProperties().Where(property => property.IsDefined(typeof(KeyAttribute)));

    public static ProtoGenModelBase Create(Type type, Random random, int depth = 2)
    {
        var model = (ProtoGenModelBase)Activator.CreateInstance(type)!;
        // Three fields in four get a value; the others keep what the constructor gave them, so
        // defaults are packed as well.
        foreach (var field in FieldsOf(type))
            if (random.Next(4) > 0)
                field.SetValue(model, Value(field.PropertyType, field.GetCustomAttribute<KeyAttribute>()!.Fixed, random, depth));
        return model;
    }

    /// <summary>
    /// NextInt64 gives no negative number. The shift by 0 to 62 bits leaves anything from 63 bits
    /// down to one, and the factor of -1, 0 or 1 adds the sign and makes at least a third of them
    /// zero.
    /// </summary>
    static object? Value(Type type, bool isFixed, Random random, int depth)
    {
        // Numbers of every length.
        var number = (random.NextInt64() >> random.Next(63)) * random.Next(-1, 2);

        if (type.IsGenericType)
            return List(type, isFixed, random, depth);
        // From depth 2, models are nested two levels below the outermost one. At depth 0 null
        // stands in their place, also as an element of a list.
        if (type.IsSubclassOf(typeof(ProtoGenModelBase)))
            return depth > 0 ? Create(type, random, depth - 1) : null;
        if (type.IsEnum)
            return Enum.ToObject(type, (int)number);
        // A fixed number is a multiple of 1/16 between -2048 and 2047.9375, which a float holds
        // exactly.
        if (type == typeof(float))
            return isFixed ? (short)number / 16f : (float)random.NextDouble();
        if (type == typeof(double))
            return random.NextDouble();
        // The three letters take one, two and three bytes in UTF-8. With up to 29 * 9 = 261
        // repeats a text reaches 1566 bytes, and it is empty whenever either factor is 0.
        if (type == typeof(string))
            return string.Concat(Enumerable.Repeat("aé花", random.Next(30) * random.Next(10)));
        if (type == typeof(DateTime))
            return DateTime.UnixEpoch.AddSeconds((int)number);
        if (type == typeof(BitArray))
            return new BitArray(Enumerable.Range(0, random.Next(20)).Select(_ => random.Next(2) > 0).ToArray());
        if (type == typeof(byte[]) || type == typeof(bool))
            return type == typeof(bool) ? random.Next(2) > 0 : new byte[random.Next(300)];

        // The cast to object in the first arm keeps each number boxed in its own type. Without it
        // the arms would share long as their type, and SetValue would refuse that for the smaller
        // ones.
        return type.Name switch
        {
            nameof(Byte) => (object)(byte)number,
            nameof(SByte) => (sbyte)number,
            nameof(Int16) => (short)number,
            nameof(Int32) => (int)number,
            _ => number,
        };
    }

    static IList List(Type type, bool isFixed, Random random, int depth)
    {
        var element = type.GetGenericArguments()[0];
        var list = (IList)Activator.CreateInstance(type)!;
        // At depth 2 a list has up to 3 * 9 = 27 elements, at depth 0 up to 3, so nested lists
        // don't grow out of hand.
        for (var i = random.Next(4) * random.Next(2 + 4 * depth); i > 0; i--)
            list.Add(Value(element, isFixed, random, depth));
        return list;
    }
}
