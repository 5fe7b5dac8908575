using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>The terms of use, as the page of the same name has them. Whoever changes that raises the version here.</summary>
static class Terms
{
    public static WorldTerms Row => new() { Version = 1, Change = "「かたづけ」の決まり" };
}
