/*
 * Fetches the player's gallery entries and characters together, sending no parameters.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gallery/list")]
public partial class GalleryListApi : ProtoGenApi<GalleryListApiResponse>;

[Model]
public partial class GalleryListApiParam;

[Model]
public partial class GalleryListApiResponse
{
    /// <summary>
    /// Sent as its own number, so it need not be taken from the length of the list.
    /// </summary>
    [Key(1)] public int UserGalleryTotalNum { get; set; }
    [Key(2)] public List<UserGallery> UserGallerys { get; set; }
    [Key(3)] public List<UserCharacter> UserCharacters { get; set; }
    /// <summary>
    /// One flag for all characters; it does not tell which one is unread.
    /// </summary>
    [Key(4)] public bool UnreadChara { get; set; }
}
