using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Pictures, music and people that players look at again.</summary>
static class GalleryCalls
{
    public static void Add(CallTable calls)
    {
        calls.Add((GalleryListApi _, Player player) => new GalleryListApiResponse
        {
            UserGalleryTotalNum = player.State.Galleries.Count,
            UserGallerys = player.State.Galleries,
            UserCharacters = player.Characters.WithStrangers(),
        });

        calls.Add((GalleryRegistApi call, Player player) =>
        {
            var galleries = player.State.Galleries;
            if (call.Param.GalleryId > 0 && !galleries.Exists(one => one.GalleryId == call.Param.GalleryId))
                galleries.Add(new() { Id = player.NextId(), GalleryId = call.Param.GalleryId });
            return new GalleryRegistApiResponse { UserGalleryTotalNum = galleries.Count, UserGallerys = galleries };
        });

        calls.Add((GalleryChangeGalleryTypeReadApi call, Player player) =>
        {
            var kinds = player.Game.World.Galleries.Where(row => (call.Param.ReadGalleyType ?? []).Contains(row.Type)).Select(static row => row.Id).ToHashSet();
            foreach (var one in player.State.Galleries)
                one.IsRead |= kinds.Contains(one.GalleryId);
            return new GalleryChangeGalleryTypeReadApiResponse();
        });
    }
}
