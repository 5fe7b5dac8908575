/*
 * Checks how html becomes blocks and links, and how PageView loads, follows and refuses pages. No
 * network is needed: the nested Pages handler answers the HttpClient from memory and writes down
 * each address with its cookies. The view tests load a page, wait with Until for the "Text" child,
 * and then compare the requests or the label.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Http;
using System.Threading;
using System.Threading.Tasks;

public sealed class PageTests : EngineTest
{
    /// <summary>
    /// Relative links are completed against this page, so "news.html" becomes a neighbour of
    /// help.html below /pages/.
    /// </summary>
    static readonly Uri Address = new("https://school.example/pages/help.html");

    /// <summary>
    /// Blocks are compared as level:text joined by '|', so "1:One|0:Two three" is a heading and a
    /// plain text. A line break between Japanese characters vanishes, one between Latin words
    /// becomes a space, and an escaped &lt; comes out as the full-width ＜. Tags left open at the
    /// end still give their text, but a tag cut off in the middle gives nothing.
    /// </summary>
    [Theory]
    [InlineData("<title>no</title><h1>One</h1>\n<p>Two\n three</p>", "1:One|0:Two three")]
    [InlineData("<p>紙の\n  町 and <b>more</b></p>", "0:紙の町 and<b> more</b>")]
    [InlineData("<ul><li>a<li>b</ul>", "0:・a|0:・b")]
    [InlineData("a<br>b<script>if (1 < 2) x('<p>')</script><!-- <p> -->c", "0:a\nbc")]
    [InlineData("1 &lt;b&gt; &amp; 2", "0:1 ＜b> & 2")]
    [InlineData("<p>open <a href='x'>to the end", "0:open<color=#0F6B6C> to the end</color>")]
    [InlineData("<p", "")]
    public void Pages_are_read_as_headings_and_texts(string html, string blocks) =>
        Assert.Equal(blocks, string.Join('|', PageReader.Read(html, Address).Select(block => $"{block.Level}:{block.Text}")));

    /// <summary>
    /// In an ordinary address &amp;amp; becomes &amp;, while a copy: message keeps its space and
    /// its Japanese characters unescaped.
    /// </summary>
    [Theory]
    [InlineData("news.html", "https://school.example/pages/news.html")]
    [InlineData("https://else.example/?a=1&amp;b=2", "https://else.example/?a=1&b=2")]
    [InlineData("copy:紙 と/のり", "copy:紙 と/のり")]
    public void Links_keep_messages_and_complete_addresses(string written, string told)
    {
        var link = PageReader.Read($"<p>See <a class=\"x\" href=\"{written}\">this</a>.</p>", Address).Single().Links.Single();
        Assert.Equal(told, link.Address);
    }

    [Fact]
    public void Only_trusted_hosts_get_cookies()
    {
        var web = new Pages("<p>hello</p>");
        var view = new SceneObject("view").Add<PageView>();
        (view.Client, view.TrustedHosts) = (new HttpClient(web), ["https://school.example"]);
        // Only the first page has both the trusted scheme and the trusted host. The last one
        // merely begins with the trusted text, so comparing beginnings would give it the cookie.
        string[] pages = ["https://school.example/a", "https://else.example/a", "http://school.example/a", "https://school.example.else.example/a"];
        foreach (var page in pages)
        {
            view.SetCookie(page, "pt", "old");
            // The second value replaces the first: one pt is sent, not two.
            view.SetCookie(page, "pt", "secret");
            view.Load(page);
            Until(() => web.Requests.Count > 0 && view.Find("Text") is not null);
        }

        // An address without cookies still ends in the space that the handler puts before them.
        Assert.Equal([$"{pages[0]} pt=secret", $"{pages[1]} ", $"{pages[2]} ", $"{pages[3]} "], web.Requests);
    }

    [Fact]
    public void A_page_that_has_moved_to_another_host_is_shown_and_gets_no_cookies()
    {
        const string old = "https://school.example/old", present = "https://else.example/new";
        var web = new Pages("<p>hello</p>") { Moved = { [old] = present } };
        var view = new SceneObject("view").Add<PageView>();
        (view.Client, view.TrustedHosts) = (new HttpClient(web), ["https://school.example"]);
        view.SetCookie(old, "pt", "secret");
        view.Load(old);
        Until(() => view.Find("Text") is not null);
        Assert.Equal([$"{old} pt=secret", $"{present} "], web.Requests);
        Assert.Equal("hello", view.Get<Label>(Scope.Children)!.Text);
    }

    [Fact]
    public void Links_lead_to_other_pages_and_messages_to_the_game()
    {
        const string first = "https://school.example/a", second = "https://school.example/b";
        var web = new Pages("<p>hello</p>");
        var view = new SceneObject("view").Add<PageView>();
        List<string> told = [];
        (view.Client, view.OnMessage) = (new HttpClient(web), told.Add);
        view.Load(first);
        // A message goes to OnMessage and leads to no request, whereas the https address after it
        // replaces the page being loaded.
        view.Follow("copy:紙");
        view.Follow(second);
        Until(() => view.Find("Text") is not null);
        Assert.Equal(["copy:紙"], told);
        // Only the last request counts here, so it doesn't matter whether the first page was still
        // asked for.
        Assert.Equal(second, web.Requests[^1].Trim());
    }

    [Theory]
    [InlineData("file:///etc/passwd")]
    [InlineData("https://school.example/missing")]
    public void What_cannot_be_shown_is_told(string page)
    {
        // Pages(null) answers 404 to whatever reaches it.
        var view = new SceneObject("view").Add<PageView>();
        (view.Client, view.FailureText) = (new HttpClient(new Pages(null)), "sorry");
        view.Load(page);
        Until(() => view.Find("Text") is not null);
        Assert.Equal("sorry", view.Get<Label>(Scope.Children)!.Text);
    }

    [Fact]
    public void A_picture_with_far_too_many_pixels_is_refused()
    {
        // 65536 by 65537, whose product overflows, with the checksum that belongs to it.
        var file = Picture.EncodePng([default], 1);
        // Offset 16 is where the width stands in a PNG: 8 bytes of signature, then 4 of length and
        // 4 of chunk name. In 32 bits 65536 * 65537 wraps round to 65536, which would pass for a
        // small picture.
        Convert.FromHexString("00010000000100010806000000A7D8E346").CopyTo(file, 16);
        Assert.Throws<InvalidDataException>(() => Picture.Decode("large", file));
    }

    sealed class Pages(string? html) : HttpMessageHandler
    {
        public List<string> Requests { get; } = [];

        public Dictionary<string, string> Moved { get; } = [];

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellation)
        {
            Requests.Add($"{request.RequestUri} {string.Join(';', request.Headers.TryGetValues("Cookie", out var cookies) ? cookies : [])}");
            // HttpClient leaves redirects to its handler, and this one doesn't follow them. The
            // second request of a moved page therefore has to come from the view.
            if (Moved.TryGetValue(request.RequestUri!.AbsoluteUri, out var place))
                return Task.FromResult(new HttpResponseMessage(HttpStatusCode.Found) { Headers = { Location = new Uri(place) } });
            return Task.FromResult(html is null ? new(HttpStatusCode.NotFound) : new HttpResponseMessage { Content = new StringContent(html) });
        }
    }
}
