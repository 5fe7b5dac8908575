/*
 * Registers the gallery's screen and the pictures it loads, pairing each asset name with a drawn
 * picture. The sheets and thumbnails come from one table, films and standing figures from others.
 */
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The phone's gallery and all that it shows.</summary>
static class GalleryContent
{
    public static void AddTo(WorldBuilder world)
    {
        world.AddScreen("OmbrPhone/PanelSmartPhoneGallery", GalleryScreen.Build(world.Kit));
        foreach (var (file, count) in GalleryScenes.Sheets)
        {
            // A count of 3 adds sheets 0, 1 and 2; the thumbnail is added once per file, whatever
            // the count.
            for (var sheet = 0; sheet < count; sheet++)
                Add(AssetPath.Gallery.Picture, AssetPath.Gallery.GetSheetName(file, sheet), GalleryPictures.SheetOf(file, sheet));
            Add(AssetPath.Gallery.Picture, AssetPath.Gallery.GetThumbnailName(file), GalleryPictures.ThumbnailOf(file));
        }

        // Films get a thumbnail only.
        foreach (var film in Galleries.Rows.Where(static row => row.Type == (int)GalleryType.Movie))
            Add(AssetPath.Gallery.Movie, AssetPath.Gallery.GetThumbnailName(film.FileName), GalleryPictures.ThumbnailOf(film.FileName));

        var figures = AssetPath.Character.Standing;
        // The figure's asset name comes from the job's texture, its picture from the job's look.
        foreach (var job in Jobs.Won)
            world.AddPicture(
                figures.Of(BaseCharacters.Human, job.TextureId),
                $"person/{job.Look.Name}_wave");

        void Add(AssetKind kind, string name, string picture) => world.AddPicture(kind.Of(name), picture);
    }
}
