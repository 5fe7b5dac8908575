/*
 * Registers one gallery entry by its id and gets back a total and a list of the player's entries,
 * the same pair that the gallery list call returns.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gallery/regist")]
public partial class GalleryRegistApi : ProtoGenApi<GalleryRegistApiResponse>;

[Model]
public partial class GalleryRegistApiParam
{
    [Key(1)] public int GalleryId { get; set; }
}

[Model]
public partial class GalleryRegistApiResponse
{
    [Key(1)] public int UserGalleryTotalNum { get; set; }
    [Key(2)] public List<UserGallery> UserGallerys { get; set; }
}
