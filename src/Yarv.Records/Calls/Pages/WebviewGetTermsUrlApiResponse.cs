/*
 * Carries the address of the terms page, which may be missing.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class WebviewGetTermsUrlApiResponse
{
    [Key(1)] public WebviewUrl? TermsUrl { get; set; }
}
