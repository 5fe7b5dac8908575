/*
 * Checks how parts of a combined mesh are shown and hidden through its index list. A hidden part
 * has its indices set to 0, which leaves triangles without area, and a shown one gets its
 * KeepIndicies back. SetActive notes a part's own state, and ApplyActive on the head writes the
 * result for the head and the hair it carries. A HierarchyActivator sets the same state from the
 * keys of a clip.
 */
using System;
using System.Linq;
using Yarv;

/// <summary>A head (indices 1, 2, 3) with hair on it (4, 5, 6), in one mesh.</summary>
public sealed class BodyPartTests : EngineTest
{
    readonly Body body = new();
    readonly ActiveListener head;
    readonly ActiveListener hair;

    public BodyPartTests()
    {
        CharacterActiveListenersData.Data[] data =
        [
            new() { Path = "Skin/Head", ChildIds = [1], IndexCount = 3, KeepIndicies = [1, 2, 3] },
            new() { Path = "Skin/Hair", ParentId = 0, StartIndexPosition = 3, IndexCount = 3, KeepIndicies = [4, 5, 6] },
        ];
        var parts = Array.ConvertAll(data, part => new ActiveListener(part));
        (head, hair) = (parts[0], parts[1]);
        // Both parts must exist before the first Setup, which gets the whole array.
        foreach (var (part, its) in parts.Zip(data))
        {
            part.Setup(null!, its, parts);
            part.SetTargetMesh(body);
        }
    }

    [Fact]
    public void A_part_hides_with_what_carries_it_and_keeps_its_own_state()
    {
        Show(head, false);
        Assert.Equal([0, 0, 0, 0, 0, 0], body.Triangles);
        // The hair is hidden on its own while the head is hidden too, so it must stay away when
        // the head returns.
        Show(hair, false);
        Show(head, true);
        Assert.Equal([1, 2, 3, 0, 0, 0], body.Triangles);
        Show(hair, true);
        Assert.Equal([1, 2, 3, 4, 5, 6], body.Triangles);
        // This hides the hair without a call of SetActive, and takes effect with the next
        // ApplyActive.
        hair.IsForcedDeactive = true;
        head.ApplyActive();
        Assert.Equal([1, 2, 3, 0, 0, 0], body.Triangles);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.49f, false)]
    [InlineData(0.5f, true)]
    [InlineData(0.9f, false)]
    [InlineData(1, false)]
    public void A_clip_shows_a_part_from_one_key_to_the_next(float time, bool shown)
    {
        // A key holds until the next one: shown from 0.5 inclusive to 0.9 exclusive. The first and
        // last keep the default Value of false.
        BoolKey[] keys = [new() { Timing = 0.2f }, new() { Timing = 0.5f, Value = true }, new() { Timing = 0.9f }];
        // The entry without a target comes first, and the hair after it must still be reached.
        var activator = new HierarchyActivator([new(null, true, keys), new(new HierarchyActivatorTarget(hair, null), true, keys)]);
        activator.ApplyNormalizeTime(time);
        Assert.Equal(shown, hair.IsActiveSelf);
    }

    void Show(ActiveListener part, bool shown)
    {
        part.SetActive(shown);
        head.ApplyActive();
    }

    sealed class Body : ICombinedSkinnedMeshHolder
    {
        public int[] Triangles { get; } = [1, 2, 3, 4, 5, 6];

        /// <summary>
        /// Nothing to upload here, as the tests read the array itself.
        /// </summary>
        public void SetMeshDirty()
        {
        }
    }
}
