namespace Yarv.SampleWorld;

/// <summary>One outline, seen from the front and from the side.</summary>
public sealed record View(string Front, string Side)
{
    public string Get(bool isSide) => isSide ? Side : Front;
}
