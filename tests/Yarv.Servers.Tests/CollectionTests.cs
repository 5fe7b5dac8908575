/*
 * Checks how a collection counts pages and people the player has not seen yet, step by step on one
 * registered player.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public sealed class CollectionTests : RuleTest
{
    const int Films = 1, Pictures = 2, People = 4;

    [Fact]
    public void Each_page_is_new_until_the_player_has_seen_it()
    {
        World.WriteTable("Gallery", new MasterGallery { Id = 101, Type = Pictures }, new MasterGallery { Id = 201, Type = Films });
        var player = Register();
        var collection = player.Collection;
        Assert.Equal(1, collection.CountNewPages());        // those who began with him

        // The second 101 and the unknown 999 leave no entry, so the count rises from 1 to 3.
        foreach (var id in new[] { 101, 201, 101, 999 })
            collection.Add(id);
        Assert.Equal([101, 201], collection.Entries.Select(entry => entry.GalleryId));
        Assert.Equal(3, collection.CountNewPages());

        // Pages are read by type: the picture and the people go, the film stays.
        collection.Read([Pictures, People]);
        Assert.Equal(1, collection.CountNewPages());
        Assert.False(collection.HasNewPeople);
        player.Characters.Add(3);
        Assert.True(collection.HasNewPeople);
    }
}
