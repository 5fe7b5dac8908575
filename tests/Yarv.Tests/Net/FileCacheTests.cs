/*
 * Checks how a cached file and its version are stored and found again by address, where the query
 * picks the version but not the file.
 */
using Dravik.Http;

namespace Yarv.Tests;

public sealed class FileCacheTests : NetworkTest
{
    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("?v=300&a=1", 300, 300)]
    [InlineData("?a=1", int.MaxValue, 0)]
    public void A_file_is_kept_with_the_version_in_its_address(string query, int requested, int kept)
    {
        var cache = new FileCache("https://game.example/file" + query);
        Assert.Equal(requested, cache.RequestVersion);
        Assert.False(cache.ReadCacheVersion());
        Assert.Null(cache.ReadCache());

        Assert.True(cache.WriteCache([1, 2]) && cache.WriteCacheVersion());
        // Another query still finds the same file. Version 301 is asked for and at most 300 is
        // kept, so an update is due, yet the old bytes stay readable.
        var again = new FileCache("https://game.example/file?v=301");
        Assert.True(again.ReadCacheVersion());
        Assert.Equal((kept, true), (again.Version, again.IsNeedUpdate()));
        Assert.Equal([1, 2], again.ReadCache());
    }
}
