/*
 * Carries the total and the player's gallery entries after a registration.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class GalleryRegistApiResponse
{
    [Key(1)] public int UserGalleryTotalNum { get; set; }
    [Key(2)] public List<UserGallery> UserGallerys { get; set; }
}
