/*
 * Stateless helpers, most of which wrap a delegate with its arguments so that it can be passed
 * where fewer parameters are expected. The rest count enum names, append a query parameter to an
 * address and deal with plain values.
 */
using System;

namespace Dravik;

public static class SystemUtility
{
    /// <summary>
    /// The argument is captured now, but the action runs only when the result is called, and again
    /// at each call.
    /// </summary>
    public static Action Bind<T>(Action<T> action, T p) => () => action(p);

    public static Action Bind<T1, T2>(Action<T1, T2> action, T1 p1, T2 p2) => () => action(p1, p2);

    public static Action Bind<T1, T2, T3>(Action<T1, T2, T3> action, T1 p1, T2 p2, T3 p3) => () => action(p1, p2, p3);

    public static Action Bind<T1, T2, T3, T4>(Action<T1, T2, T3, T4> action, T1 p1, T2 p2, T3 p3, T4 p4) => () => action(p1, p2, p3, p4);

    /// <summary>
    /// Nothing is cached: each call of the result runs the function anew.
    /// </summary>
    public static Func<R> Bind<T, R>(Func<T, R> function, T p) => () => function(p);

    /// <summary>Leaves the first parameter open.</summary>
    public static Action<T1> BindWithout1st<T1, T2>(Action<T1, T2> action, T2 p2) => p1 => action(p1, p2);

    public static Action<T1> BindWithout1st<T1, T2, T3>(Action<T1, T2, T3> action, T2 p2, T3 p3) => p1 => action(p1, p2, p3);

    /// <summary>
    /// Counts names, not distinct values, so two names for one value count twice.
    /// </summary>
    public static int EnumElementCount<E>() where E : struct, Enum => Enum.GetNames<E>().Length;

    /// <summary>Key and value are taken as they are; escape them before.</summary>
    public static string? AddGetParam(string? url, string? key, string? value) =>
        url is null || value is null || string.IsNullOrEmpty(key) ? url : $"{url}{(url.Contains('?') ? '&' : '?')}{key}={value}";

    /// <summary>Cuts the fraction off.</summary>
    public static int Ftoi(float value) => (int)value;

    public static bool IsNullOrEmptyArray<T>(T[]? array) => array is null or { Length: 0 };
}
