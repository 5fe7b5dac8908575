using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>Finds everything of a kind that has a class of its own, so that a new one needs no line anywhere else.</summary>
static class Book
{
    public static IEnumerable<T> Find<T>() where T : class =>
        from type in typeof(Book).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(T)) && !type.IsAbstract
        select (T)Activator.CreateInstance(type)!;
}
