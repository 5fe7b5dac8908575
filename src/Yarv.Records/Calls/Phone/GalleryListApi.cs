using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gallery/list")]
public partial class GalleryListApi : ProtoGenApi<GalleryListApiResponse>;
