/*
 * Shows a player's gallery, adds entries to it and marks kinds of them as read, all through
 * player.Collection.
 */
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Pictures, films, music and people that players look at again.</summary>
static class GalleryCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((GalleryListApi _, Player player) => new GalleryListApiResponse
        {
            UserGalleryTotalNum = player.Collection.Entries.Count,
            UserGallerys = player.Collection.Entries,
            UserCharacters = player.Characters.WithStrangers(),
            UnreadChara = player.Collection.HasNewPeople,
        });

        calls.Add((GalleryRegistApi call, Player player) =>
        {
            // Must come before the answer is built, so that the count and the list there include
            // what Add has changed.
            player.Collection.Add(call.Param.GalleryId);
            return new GalleryRegistApiResponse { UserGalleryTotalNum = player.Collection.Entries.Count, UserGallerys = player.Collection.Entries };
        });

        calls.Add((GalleryChangeGalleryTypeReadApi call, Player player) =>
        {
            // A missing list is treated as an empty one.
            player.Collection.Read(call.Param.ReadGalleyType ?? []);
            return new GalleryChangeGalleryTypeReadApiResponse();
        });
    }
}
