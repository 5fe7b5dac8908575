/*
 * Reports gallery types as read, several in one call; the answer has no fields, so nothing comes
 * back to update from.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gallery/change-gallery-type-read")]
public partial class GalleryChangeGalleryTypeReadApi : ProtoGenApi<GalleryChangeGalleryTypeReadApiResponse>;

[Model]
public partial class GalleryChangeGalleryTypeReadApiParam
{
    [Key(1)] public List<int> ReadGalleyType { get; set; }
}

[Model]
public partial class GalleryChangeGalleryTypeReadApiResponse;
