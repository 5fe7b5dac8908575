using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/gallery/regist")]
public partial class GalleryRegistApi : ProtoGenApi<GalleryRegistApiResponse>;
