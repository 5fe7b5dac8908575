/*
 * Checks how DynamicAtlas hands out places for textures, row by row, and takes them back. Each
 * drawing of a texture counts as a use, and its place is free once all uses are removed.
 */
using System.Linq;
using Yarv;

public sealed class DynamicAtlasTests : EngineTest
{
    [Fact]
    public void Textures_find_places_of_their_own_until_all_are_taken()
    {
        // 512 by 256 holds exactly four places of 256 by 128, so the fifth texture gets null.
        var atlas = new DynamicAtlas("atlas", 512, 256);
        var textures = Enumerable.Range(0, 5).Select(i => RenderTexture.Create($"{i}", 8, 8)).ToArray();
        var places = textures.Select(texture => atlas.DrawTexAutoMapping(texture, 256, 128)).ToArray();
        Assert.Equal([new Rect(0, 0, 256, 128), new Rect(256, 0, 256, 128), new Rect(0, 128, 256, 128), new Rect(256, 128, 256, 128)],
            places[..4].Select(place => place!.Rect));
        Assert.Null(places[4]);

        // Drawing the same texture again gives the same place and a second use, so the first
        // removal below frees nothing yet.
        Assert.Same(places[1], atlas.DrawTexAutoMapping(textures[1], 256, 128));
        atlas.RemoveMapping(places[1]!);
        Assert.Null(atlas.DrawTexAutoMapping(textures[4], 256, 128));
        atlas.RemoveMapping(places[1]!);
        Assert.Equal(places[1]!.Rect, atlas.DrawTexAutoMapping(textures[4], 256, 128)?.Rect);
    }
}
