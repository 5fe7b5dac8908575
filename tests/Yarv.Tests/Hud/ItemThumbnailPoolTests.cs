/*
 * Checks which pictures a pool of two lets go, by having every reference write its id down on
 * release.
 */
using System.Collections.Generic;
using Dravik;

namespace Yarv.Tests;

public sealed class ItemThumbnailPoolTests
{
    [Fact]
    public void Only_the_pictures_shown_last_are_kept()
    {
        var pool = new ItemThumbnailPool(2);
        List<int> released = [];
        foreach (var id in (int[])[1, 2, 1, 3])
            pool.Keep(id, new AssetRef<Texture>(Texture.White, new Counter(id, released)));
        // Keeping 1 again gives back one of its two references and makes it the newer picture, so
        // 3 then pushes out 2.
        Assert.Equal([1, 2], released);

        pool.ReleaseAll();
        Assert.Equal([1, 2, 1, 3], released);
    }

    sealed class Counter(int id, List<int> released) : IHasReferenceCounter
    {
        public void Touch()
        {
        }

        public void Release() => released.Add(id);
    }
}
