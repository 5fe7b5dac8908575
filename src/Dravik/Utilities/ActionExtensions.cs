namespace Dravik.Extensions.Action;

/// <summary>Callbacks are optional all over the game; this is how they are called.</summary>
public static class ActionExtensions
{
    public static void SafeInvoke(this System.Action? action) => action?.Invoke();

    public static void SafeInvoke<T>(this System.Action<T>? action, T p) => action?.Invoke(p);

    public static void SafeInvoke<T1, T2>(this System.Action<T1, T2>? action, T1 p1, T2 p2) => action?.Invoke(p1, p2);

    public static void SafeInvoke<T1, T2, T3>(this System.Action<T1, T2, T3>? action, T1 p1, T2 p2, T3 p3) => action?.Invoke(p1, p2, p3);
}
