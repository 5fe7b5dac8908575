namespace Yarv.Servers;

/// <summary>The newest entry of the news page. Each has a higher number than the one before, so that players hear of it once.</summary>
[Model]
public partial class WorldNews
{
    [Key(1)] public int Id { get; set; }
}
