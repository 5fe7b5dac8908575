/*
 * Holds two values that are fixed at construction; two pairs are equal only by reference.
 */
namespace Dravik;

public sealed class Pair<T1, T2>(T1 argFirst = default!, T2 argSecond = default!)
{
    public T1 First => argFirst;

    public T2 Second => argSecond;
}
