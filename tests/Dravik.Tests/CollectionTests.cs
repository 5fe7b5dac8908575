/*
 * Pins down the behaviour of the small collection types and extensions: order, use counts,
 * equality, hashes, flattening and defaults. Each test builds its own objects; only Items is
 * shared, to turn a plain enumerator into something that can be compared.
 */
using System.Collections;
using System.Collections.Generic;
using Dravik;

public class CollectionTests
{
    [Fact]
    public void A_priority_queue_keeps_the_order_within_its_levels()
    {
        var queue = new LAFixedPriorityQueue<string>(2);
        Assert.Null(queue.Dequeue());
        foreach (var (elem, level) in new[] { ("a", 1), ("b", 0), ("c", 1), ("d", 0), ("a", 0) })
            queue.Enqueue(elem, level);
        // Removes the "a" of level 0 and leaves the one of level 1: b, d stand before a, c.
        Assert.True(queue.Remove("a"));
        // Moving "b" puts it at the end of level 1. "e" is not in the queue, and the next call
        // adds it: d, e before a, c, b.
        queue.ChangePriority("b", 0, 1);
        queue.ChangePriority("e", 0, 0);
        Assert.Equal(("d", "c", 5), (queue[0], queue.Find(e => e is "b" or "c"), queue.Count));
        Assert.Equal(["d", "e", "a", "c", "b"], [queue.Dequeue(), queue.Dequeue(), queue.Dequeue(), queue.Dequeue(), queue.Dequeue()]);
    }

    [Fact]
    public void A_shared_object_counts_its_users()
    {
        var shared = new ReferenceObject<string>("text");
        Assert.True(shared.IsUnique());
        // Items of a tuple are evaluated from left to right, so Count is read after Get has raised
        // it.
        Assert.Equal(("text", 2), (shared.Get(), shared.Count));
        shared.Restore();
        shared.Reset(null);
        Assert.Equal((0, false), (shared.Count, shared.HasValue));
    }

    [Fact]
    public void Tuples_are_equal_and_hash_by_their_items()
    {
        // The first item's hash counts 29 times and null counts as 0. For 1f the hash is
        // 0x3F800000, and 29 times that wraps round to 0x31800000.
        Assert.Equal(29, Tuple.Create(1, (string?)null).GetHashCode());
        Assert.Equal(76, Tuple.Create(1, 2, 3).GetHashCode());
        Assert.Equal(0x31800000, Tuple.Create(1f, 0f, 0f).GetHashCode());
        Assert.Equal("[Tuple: 3, ]", Tuple.Create(3, (string?)null).ToString());

        var names = new Dictionary<Tuple<int, string>, string> { [Tuple.Create(1, "ab")] = "left" };
        // A new string with the same text, so the key is found by its content and not by
        // reference.
        Assert.Equal("left", names[Tuple.Create(1, new string("ab"))]);
        Tuple<int, int>? none = null;
        Assert.True(none == null && none != Tuple<int, int>.Default && Tuple<int, int>.Default == Tuple.Create(0, 0));
    }

    [Fact]
    public void Nested_sequences_become_one()
    {
        // An enumerator inside the sequence is replaced by its items, and an empty one leaves
        // nothing behind.
        var flat = new object[] { 1, new object[] { 2, new object[0].GetEnumerator(), 3 }.GetEnumerator(), 4 }.GetEnumerator().Flatten();
        Assert.Equal([1, 2, 3, 4], Items(flat));
    }

    [Fact]
    public void A_missing_map_answers_with_the_default()
    {
        Dictionary<string, int>? none = null;
        Assert.Equal(7, none.GetValueOrDefault("a", 7));
        var map = new Dictionary<string, int> { ["a"] = 1 };
        // "a" is present and keeps 1; only "b" is added.
        map.AddNoOverride("a", 2);
        map.AddNoOverride("b", 2);
        Assert.Equal((1, 2, 7), (map.GetValueOrDefault("a", 7), map.GetValueOrDefault("b", 7), map.GetValueOrDefault("c", 7)));
    }

    static IEnumerable<object?> Items(IEnumerator sequence)
    {
        while (sequence.MoveNext())
            yield return sequence.Current;
    }
}
