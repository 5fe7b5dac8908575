/*
 * Lists web pages to show, each with its type and address.
 */
using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

[Model]
public partial class SchoolStartUpApiResponse
{
    [Key(1)] public List<WebviewUrl> WebviewUrlList { get; set; }
}
