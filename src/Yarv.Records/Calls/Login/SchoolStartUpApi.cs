/*
 * Declares the call to /school/start-up, which sends no fields and returns web page addresses,
 * each marked with its WebviewType.
 */
using System.Collections.Generic;
using Yarv.Network.Http.ProtoGen;

namespace Yarv.WebAPI.Model;

[Call("/school/start-up")]
public partial class SchoolStartUpApi : ProtoGenApi<SchoolStartUpApiResponse>;

[Model]
public partial class SchoolStartUpApiParam;

[Model]
public partial class SchoolStartUpApiResponse
{
    [Key(1)] public List<WebviewUrl> WebviewUrlList { get; set; }
}
