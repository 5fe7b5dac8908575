/*
 * Carries the address of the news page, which may be missing.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class WebviewGetNewsUrlApiResponse
{
    [Key(1)] public WebviewUrl? NewsUrl { get; set; }
}
