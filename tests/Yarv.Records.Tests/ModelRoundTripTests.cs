/*
 * Checks that message models survive packing and unpacking, that old values don't linger, and that
 * damaged bytes end in a known error. CsCheck supplies seeds, and from each seed ModelSamples
 * fills the models with random values. Read turns bytes into a fresh model, and AssertSame walks
 * through two models field by field. A last test follows the types alone and shows that their
 * nesting is finite.
 */
using System;
using System.Collections;
using System.Linq;
using CsCheck;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;
using Yarv.Proto.Game2room;

namespace Yarv.Records.Tests;

public class ModelRoundTripTests
{
    [Fact]
    public void Every_model_is_read_as_it_was_written() => Gen.Int.Sample(iter: 20, assert: seed =>
    {
        // All randomness comes from the seed, so a seed that CsCheck reports as failing builds the
        // same models again.
        var random = new Random(seed);
        foreach (var type in ModelSamples.Types)
        {
            var model = ModelSamples.Create(type, random);
            AssertSame(model, Read(type, model.Pack()), type.Name);
        }
    });

    [Fact]
    public void A_status_read_into_a_former_one_keeps_nothing_of_that() => Gen.Int.Sample(iter: 20, assert: seed =>
    {
        // The former model is full of random values and the next one nearly empty, so a field that
        // Unpack passes over would still show its old value.
        var former = (StatusPcApiParam)ModelSamples.Create(typeof(StatusPcApiParam), new Random(seed));
        var next = new StatusPcApiParam { UserId = 7, Pos = [1, 2], Velocity = [], Enchants = [], View = [] };
        former.Unpack(Reader(next));
        AssertSame(next, former, nameof(StatusPcApiParam));

        static TqMsgPackReader Reader(StatusPcApiParam model)
        {
            var reader = new TqMsgPackReader(model.Pack());
            // Unpack expects the reader to stand on the first token already, so one Read comes
            // before it, as in the other Read below.
            reader.Read();
            return reader;
        }
    });

    [Fact]
    public void Damaged_messages_end_in_an_error_that_names_the_damage() => Gen.Int.Sample(iter: 20, assert: seed =>
    {
        var random = new Random(seed);
        foreach (var type in ModelSamples.Types)
        {
            var bytes = ModelSamples.Create(type, random).Pack();
            Damage(ref bytes, random);
            // Getting through without an error is allowed too, since a changed byte may just be
            // another valid value. Only an error whose message begins in none of the known ways
            // fails.
            try
            {
                Read(type, bytes);
            }
            catch (Exception error)
            {
                string[] known = ["read ", "type:", "FormatType:", "stream end."];
                Assert.True(known.Any(error.Message.StartsWith), $"{type.Name}: {error}");
            }
        }
    });

    /// <summary>A message can only nest as deep as its models do: no model may contain itself, or a sender could exhaust the stack.</summary>
    [Fact]
    public void No_model_contains_itself()
    {
        foreach (var type in ModelSamples.Types)
            Visit(type, []);

        static void Visit(Type type, Type[] outer)
        {
            // Outer holds only the chain from the root down to this type. Two fields of the same
            // model side by side are therefore fine, while A in B in A fails. As a repeated type
            // stops the walk, the recursion ends.
            Assert.DoesNotContain(type, outer);
            foreach (var field in ModelSamples.FieldsOf(type))
            {
                // For a generic type such as a list the element type counts, so models inside
                // lists are followed as well.
                var inner = field.PropertyType.IsGenericType ? field.PropertyType.GetGenericArguments()[0] : field.PropertyType;
                if (inner.IsSubclassOf(typeof(ProtoGenModelBase)))
                    Visit(inner, [.. outer, type]);
            }
        }
    }

    static ProtoGenModelBase Read(Type type, byte[] bytes)
    {
        var model = (ProtoGenModelBase)Activator.CreateInstance(type)!;
        var reader = new TqMsgPackReader(bytes);
        reader.Read();
        model.Unpack(reader);
        return model;
    }

    static void Damage(ref byte[] bytes, Random random)
    {
        // Half of the messages are cut to a random shorter length, possibly 0. Then up to three
        // bytes are overwritten. With no cut and no overwriting the message stays whole.
        if (random.Next(2) == 0)
            Array.Resize(ref bytes, random.Next(bytes.Length));
        for (var i = random.Next(4); i > 0 && bytes.Length > 0; i--)
            bytes[random.Next(bytes.Length)] = (byte)random.Next(256);
    }

    static void AssertSame(object? expected, object? actual, string path)
    {
        // The order of the cases matters. An expected null with a filled counterpart fails the
        // first case's condition and ends in the default, where Equals refuses it. Texts are
        // enumerable too, but are kept out of the list case to be compared as a whole.
        switch (expected)
        {
            case null when actual is "" or ICollection { Count: 0 }:
                break;      // texts and lists that never say null come back empty
            case ProtoGenModelBase:
                Assert.True(actual is not null, path);
                foreach (var field in ModelSamples.FieldsOf(expected.GetType()))
                    AssertSame(field.GetValue(expected), field.GetValue(actual), $"{path}.{field.Name}");
                break;
            case IEnumerable values and not string:
                Assert.True(actual is not null, path);
                var (before, after) = (values.Cast<object?>().ToArray(), ((IEnumerable)actual).Cast<object?>().ToArray());
                Assert.True(before.Length == after.Length, path);
                for (var i = 0; i < before.Length; i++)
                    AssertSame(before[i], after[i], $"{path}[{i}]");
                break;
            default:
                Assert.True(Equals(expected, actual), $"{path}: {expected} became {actual}");
                break;
        }
    }
}
