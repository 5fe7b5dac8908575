using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>The entries of the news page. Whoever adds one there counts on here.</summary>
static class Notices
{
    public static WorldNews Newest => new() { Id = 6 };
}
