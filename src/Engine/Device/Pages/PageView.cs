/*
 * Loads a web page over HTTP and builds it as labels and pictures in a scrolling column. Load
 * stops the routine before it, clears the column and runs Show, which waits frame by frame for
 * Fetch and passes the result through PageReader. Each picture gets an empty row at once and a
 * Fill routine of its own, so the order of the page holds while pictures arrive later. Clicks come
 * back from PageText to Follow, which loads the next page or passes the address to OnMessage.
 * Fetch and Send may go on off the calling thread, so they touch no scene objects.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Collections.Immutable;
using System.IO;
using System.Linq;
using System.Net.Http;
using System.Numerics;
using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// Shows headings, texts, pictures and links of a web page within margins of the stage. It runs no scripts. A clicked link leads to its
/// page here; what isn't a page goes to <see cref="OnMessage"/>.
/// </summary>
[Needs(typeof(RectTransform))]
public sealed class PageView : Component
{
    /// <summary>
    /// In bytes, as is the limit for pictures. Fetch holds both against the announced length and
    /// again while the content is read.
    /// </summary>
    const int LargestPage = 1 << 20;
    const int LargestPicture = 1 << 22;
    const int MostPixels = 1 << 23;
    /// <summary>
    /// Five moves make up to six requests; if the sixth answer moves as well, Fetch throws.
    /// </summary>
    const int MostMoves = 5;
    const float Size = 22;
    const float HeadingGap = 8;

    /// <summary>
    /// Indexed by the block's level: 0 is plain text, and headings 4 to 6 have its size and differ
    /// by weight alone.
    /// </summary>
    static readonly float[] HeadingSizes = [Size, 32, 27, 24, Size, Size, Size];

    /// <summary>
    /// Textures made for the present page; Clear destroys them.
    /// </summary>
    readonly List<Texture> pictures = [];
    ScrollView? window;
    Routine? loading;

    // Replaced whole: pages that move are followed on other threads.
    ImmutableDictionary<(string Host, string Name), string> cookies = ImmutableDictionary<(string Host, string Name), string>.Empty;

    /// <summary>Fetches pages and pictures. It must not go after moved ones itself, or cookies would go along.</summary>
    public HttpClient? Client { get; set; }

    /// <summary>Origins that may have cookies, such as "https://example.com".</summary>
    public ICollection<string> TrustedHosts { get; set; } = [];

    public Action<string>? OnMessage { get; set; }

    public Font? Font { get; set; }

    public Color Ink { get; set; } = Color.Black;

    /// <summary>Stands in place of a page that can't be loaded.</summary>
    public string FailureText { get; set; } = "";

    /// <summary>
    /// Reading this also makes the window if there is none yet.
    /// </summary>
    public bool Shown
    {
        get => Window.Object.Active;
        set => Window.Object.Active = value;
    }

    ScrollView Window => window ??= MakeWindow();

    /// <summary>Goes with each later request to the address's host, if that is a trusted one. A second value replaces the first.</summary>
    public void SetCookie(string address, string name, string value)
    {
        // The key holds host and port but no scheme, so Send checks the origin again: a cookie set
        // for https doesn't go to http unless that origin is listed too.
        if (Uri.TryCreate(address, UriKind.Absolute, out var uri) && IsTrusted(uri))
            cookies = cookies.SetItem((uri.Authority, name), value);
    }

    public void Load(string address)
    {
        // The old routine must stop before the column is cleared, or it could still add its blocks
        // to the new page.
        loading?.Stop();
        Clear();
        if (PageAt(address) is { } page)
            loading = Run(Show(page));
        else
            AddText(new PageBlock(FailureText, 0, []));
    }

    /// <summary>In pixels of the stage as it is on the whole display.</summary>
    public void SetMargins(int left, int top, int right, int bottom)
    {
        if (Get<Canvas>(Scope.Parents) is not { } canvas)
            return;
        var (stage, native) = (((RectTransform)canvas.Root.Transform).Rect, Screen.Native);
        // Margins become shares of the display and then lengths on the stage: 100 of 1000 pixels
        // on a stage 500 wide make 50.
        var lowerLeft = stage.Min + new Vector2(left, bottom) / native * stage.Size;
        var upperRight = stage.Max - new Vector2(right, top) / native * stage.Size;
        var (from, to) = (Inside(lowerLeft), Inside(upperRight));
        // The window's anchors span this object's rectangle, so its offsets are the distances from
        // the corners of that rectangle.
        var (view, rect) = (((RectTransform)Transform).Rect, Window.RectTransform);
        (rect.OffsetMin, rect.OffsetMax) = (from - view.Min, to - view.Max);

        Vector2 Inside(Vector2 onCanvas)
        {
            var local = Transform.InversePoint(canvas.Root.Transform.Point(new Vector3(onCanvas, 0)));
            return new Vector2(local.X, local.Y);
        }
    }

    internal void Follow(string address)
    {
        if (PageAt(address) is not null)
            Load(address);
        else
            OnMessage?.Invoke(address);
    }

    protected override void OnDestroyed() => Clear();

    /// <summary>Null for messages and for what no server has.</summary>
    static Uri? PageAt(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" ? uri : null;

    /// <summary>
    /// Compares scheme, host and any port that isn't the scheme's default, so an entry with a slash
    /// at its end doesn't match.
    /// </summary>
    bool IsTrusted(Uri uri) => TrustedHosts.Contains(uri.GetLeftPart(UriPartial.Authority));

    IEnumerator Show(Uri address)
    {
        using var cancel = new CancellationTokenSource();
        try
        {
            var page = Fetch(address, LargestPage, cancel.Token);
            while (!page.IsCompleted)
                yield return null;
            if (!page.IsCompletedSuccessfully)
            {
                // A cancelled task carries no exception, so the message is then empty.
                Log.Warning($"{address} can't be shown: {page.Exception?.InnerException?.Message}");
                AddText(new PageBlock(FailureText, 0, []));
                yield break;
            }

            // The place is where the page was found after all moves; relative addresses on it
            // count from there, not from the address asked for.
            var (place, html) = page.Result;
            foreach (var block in PageReader.Read(System.Text.Encoding.UTF8.GetString(html), place))
                if (block.Picture is { } picture)
                    Run(Fill(AddPicture(), picture));
                else
                    AddText(block);
        }
        finally
        {
            // Also runs when the routine is disposed before its end, and then cancels the request
            // under way.
            cancel.Cancel();
        }
    }

    IEnumerator Fill(RawImage image, Uri address)
    {
        var picture = Decode(address);
        while (!picture.IsCompleted)
            yield return null;
        if (!picture.IsCompletedSuccessfully)
        {
            Log.Warning($"{address} can't be shown: {picture.Exception?.InnerException?.Message}");
            yield break;
        }

        // The page may have changed meanwhile.
        if (image == null)
            yield break;
        var texture = picture.Result;
        // Listed here so that Clear can destroy it with the page.
        pictures.Add(texture);
        image.Texture = texture;
        // Shrinks to the column's width but never grows, and keeps its proportions: 1200 by 600 in
        // a column of 800 becomes 800 by 400.
        var width = MathF.Min(texture.Width, Window.Content!.Rect.Width);
        image.RectTransform.Size = new Vector2(width, width * texture.Height / texture.Width);
        // The row above the image, made in AddPicture, must get the height, as the column lays out
        // rows and not the images in them.
        image.Get<LayoutElement>(Scope.Parents)!.PreferredHeight = image.RectTransform.Size.Y;
        image.Object.Active = true;
    }

    async Task<Texture> Decode(Uri address)
    {
        var (place, file) = await Fetch(address, LargestPicture, CancellationToken.None).ConfigureAwait(false);
        return Picture.Decode(place.AbsolutePath, file, MostPixels);
    }

    /// <summary>Goes after what has moved, and tells where it was found. Each host on the way gets no cookies but its own.</summary>
    async Task<(Uri Place, byte[] Content)> Fetch(Uri address, int most, CancellationToken cancel)
    {
        for (var moves = 0; moves <= MostMoves; moves++)
        {
            using var response = await Send(address, cancel).ConfigureAwait(false);
            // Without a target, such an answer falls through to EnsureSuccessStatusCode and
            // throws.
            if ((int)response.StatusCode is > 300 and < 400 && response.Headers.Location is { } target)
            {
                // The target may be relative to the present address. The next round calls Send
                // anew, which picks the cookies for the new host.
                address = new Uri(address, target);
                continue;
            }

            response.EnsureSuccessStatusCode();
            // Refuses early what announces too much. An unknown length is null and passes here, so
            // the limit on the buffer below has to catch it.
            if (response.Content.Headers.ContentLength > most)
                throw new InvalidDataException($"It is larger than {most} bytes.");
            await response.Content.LoadIntoBufferAsync(most, cancel).ConfigureAwait(false);
            return (address, await response.Content.ReadAsByteArrayAsync(cancel).ConfigureAwait(false));
        }

        throw new InvalidDataException("It moves in circles.");
    }

    async Task<HttpResponseMessage> Send(Uri address, CancellationToken cancel)
    {
        // Thrown inside the task, so Show logs it and puts up the failure text like any other
        // failed load.
        if (Client is null)
            throw new InvalidOperationException("Nothing has been set to fetch pages with.");
        using var request = new HttpRequestMessage(HttpMethod.Get, address);
        request.Headers.TryAddWithoutValidation("User-Agent", Device.UserAgent);
        // Works on one unchanging dictionary, even if SetCookie replaces the field meanwhile.
        var known = cookies.Where(cookie => cookie.Key.Host == address.Authority);
        var sent = string.Join("; ", known.Select(cookie => $"{cookie.Key.Name}={cookie.Value}"));
        if (sent != "" && IsTrusted(address))
            request.Headers.TryAddWithoutValidation("Cookie", sent);
        // Returns once the headers are there; otherwise the whole content would be read before
        // Fetch could check its length.
        return await Client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel).ConfigureAwait(false);
    }

    ScrollView MakeWindow()
    {
        var view = Child(Transform, "Page").Add<ScrollView>();
        view.Add<HitArea>();
        view.Add<ClipRect>();
        // Anchored along the top edge with its pivot there, the content keeps the window's width
        // and grows downwards with its rows.
        var content = Child(view.Transform, "Content");
        (content.AnchorMin, content.AnchorMax, content.Pivot) = (new Vector2(0, 1), Vector2.One, new Vector2(0.5f, 1));
        var column = content.Add<ColumnLayout>();
        (column.Spacing, column.FillsWidth, column.SetsHeight) = (14, true, true);
        content.Add<SizeFitter>().Height = FitKind.Preferred;
        view.Content = content;
        return view;
    }

    void AddText(PageBlock block)
    {
        // Sets a heading further off from what stands above it; the first block needs no gap.
        if (block.Level > 0 && Window.Content!.Children.Count > 0)
            Child(Window.Content, "Gap").Add<LayoutElement>().PreferredHeight = HeadingGap;
        var label = Child(Window.Content!, "Text").Add<Label>();
        (label.Text, label.Font, label.Colour, label.JapaneseBreaks) = (block.Text, Font, Ink, true);
        (label.Size, label.Weight, label.LineSpacing) = (HeadingSizes[block.Level], block.Level > 0 ? 0.067f : 0.03f, 1.45f);
        // Only labels with links take clicks; they get a PageText, which finds the link by its
        // indices in the same text, markup included.
        label.HitTest = block.Links.Count > 0;
        if (!label.HitTest)
            return;
        var text = label.Add<PageText>();
        (text.Links, text.View) = (block.Links, this);
    }

    /// <summary>Takes no room until the picture is there.</summary>
    RawImage AddPicture()
    {
        // The row stays active and keeps the place in the column, while the image in it stays
        // inactive until Fill has sized it.
        var row = Child(Window.Content!, "Picture").Add<LayoutElement>();
        var image = Child(row.Transform, "Image").Add<RawImage>();
        (image.RectTransform.AnchorMin, image.RectTransform.AnchorMax) = (new Vector2(0.5f), new Vector2(0.5f));
        image.HitTest = false;
        image.Object.Active = false;
        return image;
    }

    static RectTransform Child(Transform parent, string name)
    {
        // Fills its parent unless the caller sets other anchors afterwards.
        var rect = new SceneObject(name, parent).MakeRect();
        (rect.AnchorMin, rect.AnchorMax, rect.SizeDelta, rect.AnchoredPosition) = (Vector2.Zero, Vector2.One, Vector2.Zero, Vector2.Zero);
        return rect;
    }

    void Clear()
    {
        foreach (var picture in pictures)
            EngineObject.Destroy(picture);
        pictures.Clear();
        // Asks the field, not the property, which would make a window just to empty it.
        if (window == null)
            return;
        foreach (var block in window!.Content!.Children)
            EngineObject.Destroy(block.Object);
        // The window and its margins stay; only the scrolling goes back to the top for the next
        // page.
        window.Content.AnchoredPosition = Vector2.Zero;
    }
}
