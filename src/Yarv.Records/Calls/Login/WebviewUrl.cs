namespace Yarv.WebAPI.Model;

/// <summary>The address of a page that the game shows in its web view.</summary>
[Model]
public partial class WebviewUrl
{
    [Key(1)] public WebviewType Type { get; set; }
    [Key(2)] public string Url { get; set; }
}
