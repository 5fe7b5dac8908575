/*
 * Checks three pools: the static one for lists, a bounded one for objects made by a factory, and
 * one for scene objects. Shots are found again by the id of the template they came from. They
 * enter the pool through Cache or Enqueue and leave it through InstantiateOrDequeue or Dequeue.
 * The template and the pool are fields, and xUnit builds a new instance for each test, so no shot
 * passes from one test to another.
 */
using System.Numerics;
using Dravik;
using Yarv;

public class PoolTests : EngineTest
{
    readonly SceneObject template = SceneObject.Template("shot");
    readonly CachedObjectPool<Shot> pool = new(1, 8);

    [Fact]
    public void A_lent_list_comes_back_empty_and_once()
    {
        // The pool is static, so lists left over from elsewhere must go before its content can be
        // foretold.
        TemporaryListPool<string>.Cleanup();
        using (var lent = TemporaryListPool<string>.Get)
            lent.List.Add("text");
        var first = TemporaryListPool<string>.GetRaw();
        Assert.Empty(first);
        // A new list has a capacity of 0, so this shows that the list which held the text has come
        // back.
        Assert.True(first.Capacity > 0);
        Assert.NotSame(first, TemporaryListPool<string>.GetRaw());
    }

    [Fact]
    public void An_object_pool_keeps_as_many_as_it_may()
    {
        var made = 0;
        var objects = new ReusableObjectPool<string>(() => $"{++made}", 2, allowOverCapacity: false);
        objects.Reserve(3);
        Assert.Equal(2, made);
        using (var lent = objects.Get)
            Assert.Equal("1", lent.Obj);
        // The pool is full again with "2" and "1", so neither the two strings nor the null is
        // taken in. The oldest entry comes out first, and only the third request has to make "3".
        foreach (var extra in new[] { "a", "b", null })
            objects.Return(extra);
        var shared = objects.CreateSync();
        Assert.Equal(["2", "1", "3"], [objects.GetRaw(), shared.GetRaw(), shared.GetRaw()]);
        shared.Return("4");
        objects.Cleanup();
        Assert.Equal("4", objects.GetRaw());
    }

    [Fact]
    public void A_parked_object_rests_below_the_root_and_is_used_again()
    {
        var parent = new SceneObject("field").Transform;
        pool.CreateHangingRootObject(parent);
        var shot = CacheableObject.InstantiateOrDequeue<Shot>(pool, template, parent, Vector3.One)!;
        Assert.Equal((template.Id, true, Vector3.One), (shot.BaseInstanceId, shot.Initialized, shot.Transform.Position));

        shot.Cache();
        // A second Cache must not enter the shot again, or two callers could later receive the
        // same one; the count stays 1.
        shot.Cache();
        Assert.Equal((1, false, false), (pool.GetInvalidateObjectCount(), shot.Initialized, shot.Object.Active));
        Assert.Same(pool.HangingRootObject!.Transform, shot.Transform.Parent);

        var again = CacheableObject.InstantiateOrDequeue<Shot>(pool, template, parent, Vector3.UnitX);
        Assert.Same(shot, again);
        Assert.Equal((parent, Vector3.UnitX, true), (shot.Transform.Parent, shot.Transform.Position, shot.Object.ActiveInTree));
        Assert.NotSame(shot, CacheableObject.InstantiateOrDequeue<Shot>(pool, template, parent));
    }

    [Fact]
    public void Destroyed_objects_leave_the_pool_one_by_one()
    {
        var (first, second) = (Park(), Park());
        EngineObject.Destroy(first.Object);
        // A destroyed entry uses up one call and gives null, so a null here doesn't mean that the
        // pool is empty.
        Assert.Null(pool.Dequeue(template.Id));
        Assert.Same(second, pool.Dequeue(template.Id));
        Assert.Null(pool.Dequeue(template.Id));
        Assert.Null(pool.Dequeue(-5));

        second.Cache();
        pool.CleanupInvalidObjects();
        // The variable still holds its reference; the engine's own equality makes a destroyed
        // object equal to null.
        Assert.True(second == null);
        Park();
        pool.DestroyAllInvalidatedObject(template.Id);
        Assert.Equal(0, pool.GetInvalidateObjectCount());
    }

    Shot Park()
    {
        var shot = CacheableObject.InstantiateSceneObject<Shot>(pool, template);
        shot.Object.Active = false;
        pool.Enqueue(shot);
        return shot;
    }

    public sealed class Shot : CacheableObject;
}
