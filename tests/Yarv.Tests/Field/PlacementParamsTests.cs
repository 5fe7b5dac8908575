/*
 * Checks that the parameter classes of placed things survive being written to PlacementSaveData
 * and read back, and that their names match the classes of the things. Reflection collects the
 * kinds, so a new subclass of BaseEventParams is tested without being listed here. Filled gives
 * its fields distinct values, which makes a swapped or missing one visible. Two further tests pin
 * the layout of the stored lists for NPCPointParams and PlayerStartParams.
 */
using System;
using System.Collections;
using System.Linq;
using System.Numerics;
using System.Reflection;
using System.Text.Json;

namespace Yarv.Tests;

public sealed class PlacementParamsTests
{
    /// <summary>
    /// System.Text.Json leaves out public fields by default, and the comparison would then miss
    /// them.
    /// </summary>
    static readonly JsonSerializerOptions Fields = new() { IncludeFields = true };

    public static TheoryData<Type> Kinds =>
        [.. typeof(BaseEventParams).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(BaseEventParams)))];

    int count;

    /// <summary>A parameter that its kind forgets to pass, or passes twice, comes back as another.</summary>
    [Theory]
    [MemberData(nameof(Kinds))]
    public void Placed_things_are_told_what_was_written_for_them(Type kind)
    {
        var told = (BaseEventParams)Filled(kind);
        var data = new PlacementSaveData();
        data.Write(told);
        // The kind is known only at run time, so the generic Read has to be closed over it by
        // reflection.
        var read = typeof(PlacementSaveData).GetMethod(nameof(PlacementSaveData.Read))!.MakeGenericMethod(kind).Invoke(data, []);
        Assert.Equal(JsonSerializer.Serialize(told, kind, Fields), JsonSerializer.Serialize(read, kind, Fields));
    }

    /// <summary>The rooms know kinds by name, and would pass over one whose class has another name now.</summary>
    [Fact]
    public void Each_kind_is_named_as_its_class()
    {
        // Cuts the suffix from the class name: NPCPointParams gives NPCPoint, and a Yarv.NPCPoint
        // derived from BaseEvent must exist.
        var names = typeof(ThingKind).GetFields().Select(static name => (string)name.GetRawConstantValue()!)
            .Concat(Kinds.Select(static kind => kind.Data.Name[..^"Params".Length]));
        Assert.All(names, static name => Assert.True(typeof(PlacementObject).Assembly.GetType($"Yarv.{name}")?.IsAssignableTo(typeof(BaseEvent)), name));
    }

    /// <summary>Between them stand numbers that only tools know.</summary>
    [Fact]
    public void The_mind_and_the_skills_of_people_keep_their_places()
    {
        var data = new PlacementSaveData();
        data.Write(new NPCPointParams { Person = 11, Mind = 66, Skills = [71, 72] });
        // Person belongs at index 1 and Mind at 6. The skills come last, led by their number, 2.
        Assert.Equal([0, 11, 0, 0, 0, 0, 66, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2, 71, 72], data.IntParams);
    }

    /// <summary>
    /// The first value is the expected result and the rest are the flags. Without flags the start
    /// is on the ground.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(true, true)]
    [InlineData(false, false)]      // an older record
    [InlineData(false, true, false)]
    public void A_start_hangs_in_the_air_only_where_its_last_flag_says_so(bool isOnGround, params bool[] flags) =>
        Assert.Equal(isOnGround, new PlacementSaveData { BooleanParams = [.. flags] }.Read<PlayerStartParams>().IsOnGround);

    /// <summary>Each value is another one, as far as the type allows.</summary>
    object Filled(Type type)
    {
        // Counts on every call, also for objects and lists: the kind itself takes 1, so its first
        // int field gets 2.
        count++;
        if (type.IsEnum)
            return Enum.ToObject(type, count);
        if (type == typeof(int))
            return count;
        if (type == typeof(float))
            return count + 0.5f;
        if (type == typeof(bool))
            return true;
        if (type == typeof(string))
            return $"{count}";
        if (type == typeof(Vector2))
            return new Vector2(count, -count);
        // Held as an object, so that a struct stays in its box and SetValue changes the very one
        // that is returned.
        var filled = Activator.CreateInstance(type)!;
        if (filled is IList list)
            for (var i = 0; i < 3; i++)
                list.Add(Filled(type.GenericTypeArguments[0]));
        else
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
                field.SetValue(filled, Filled(field.FieldType));
        return filled;
    }
}
