using Engine;

namespace Yarv;

/// <summary>Names the backdrop of a field; two zeros stand for none.</summary>
public sealed class BackGroundData
{
    [Stored] public int LocationId { get; set; }
    [Stored] public int BackGroundId { get; set; }
}
