using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gallery/change-gallery-type-read")]
public partial class GalleryChangeGalleryTypeReadApi : ProtoGenApi<GalleryChangeGalleryTypeReadApiResponse>;
