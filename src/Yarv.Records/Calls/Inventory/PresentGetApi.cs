using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/present/get")]
public partial class PresentGetApi : ProtoGenApi<PresentGetApiResponse>;
