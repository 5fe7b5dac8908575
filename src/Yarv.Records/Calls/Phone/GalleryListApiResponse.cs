/*
 * Carries the player's gallery entries with their total, and the characters with one shared unread
 * flag.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class GalleryListApiResponse
{
    [Key(1)] public int UserGalleryTotalNum { get; set; }
    [Key(2)] public List<UserGallery> UserGallerys { get; set; }
    [Key(3)] public List<UserCharacter> UserCharacters { get; set; }
    [Key(4)] public bool UnreadChara { get; set; }
}
