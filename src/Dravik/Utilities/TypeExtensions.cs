/*
 * Looks up attributes by reflection and keeps them in one static table that the generic lookups
 * share. These go through the non-generic GetAttributes, which fills the table on the first
 * request for a member, and then filter by type. Finding a type by its name is separate and keeps
 * nothing.
 */
using System;
using System.Collections.Generic;
using System.Reflection;

namespace Dravik;

/// <summary>Attributes of types and members, read once.</summary>
public static class TypeExtensions
{
    static readonly Dictionary<MemberInfo, Attribute[]> Attributes = [];

    /// <summary>Inherited ones count.</summary>
    public static Attribute[] GetAttributes(this MemberInfo member)
    {
        if (!Attributes.TryGetValue(member, out var found))
            Attributes[member] = found = Attribute.GetCustomAttributes(member, true);
        // This is the stored array itself, so a caller that writes to it changes what later calls
        // get.
        return found;
    }

    /// <summary>
    /// Being an iterator, it reads the attributes only once the result is enumerated.
    /// </summary>
    public static IEnumerable<T> GetAttributes<T>(this Type type) where T : Attribute
    {
        foreach (var attribute in type.GetAttributes())
            if (attribute is T wanted)
                yield return wanted;
    }

    public static T? GetAttribute<T>(this MemberInfo member) where T : Attribute
    {
        foreach (var attribute in member.GetAttributes())
            if (attribute is T wanted)
                return wanted;
        return null;
    }

    /// <summary>Looks for a full name here first and then in everything that is loaded.</summary>
    public static Type? GetType(string name)
    {
        if (typeof(TypeExtensions).Assembly.GetType(name) is { } own)
            return own;
        // The first loaded assembly that has the name wins.
        foreach (var assembly in AppDomain.CurrentDomain.GetAssemblies())
            if (assembly.GetType(name) is { } found)
                return found;
        return null;
    }
}
