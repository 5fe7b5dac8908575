using System.Collections.Generic;
using System.IO;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>A bundle of pictures. It has nothing of the game's code in it, so it is kept between builds.</summary>
sealed class PictureBundle(string name, Home home, BuildCache cache) : BundlePlan(name, home)
{
    readonly List<(string Path, Picture Picture)> pictures = [];

    public override IEnumerable<string> Paths => pictures.Select(entry => entry.Path);

    /// <param name="asset">A texture has an extension, a sprite has none. Both of one picture share its pixels.</param>
    public void AddPicture(string asset, string picture) => pictures.Add(($"{Name}/{asset}", PictureBook.Get(picture)));

    public override IEnumerable<string> Write()
    {
        var recipe = string.Join('\n', pictures.Select(entry => $"{entry.Path} {entry.Picture.Name} {PictureBook.VersionOf(entry.Picture.Name)}"));
        Content = cache.File(recipe, Draw);
        return [];
    }

    byte[] Draw()
    {
        var drawn = new BundlePlan(Name, Home);
        foreach (var picture in pictures.GroupBy(entry => entry.Picture, entry => entry.Path))
        {
            var sprite = SpriteBook.Single(picture.Key);
            foreach (var path in picture)
                drawn.Add(path, Path.HasExtension(path) ? sprite.Texture : sprite);
            if (!picture.Any(Path.HasExtension))
                drawn.AddPart(sprite.Texture);
        }

        return drawn.Write().FirstOrDefault() is { } problem ? throw new WorldException(problem) : drawn.Content;
    }
}
