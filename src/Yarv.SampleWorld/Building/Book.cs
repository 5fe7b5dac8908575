using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Finds everything of a kind that has a class of its own, so that a new one needs no line anywhere else.</summary>
public static class Book
{
    public static IEnumerable<T> Find<T>() where T : class => TypesOf(typeof(T)).Select(static type => (T)Activator.CreateInstance(type)!);

    internal static IEnumerable<Type> TypesOf(Type kind) => kind.Assembly.GetTypes().Where(type => type.IsSubclassOf(kind) && !type.IsAbstract);
}
