namespace Yarv.Servers;

/// <summary>The newest entry of the news page. Players hear of it once, if its number is higher than that of the last one they heard of.</summary>
[Model]
public partial class WorldNews
{
    [Key(1)] public int Id { get; set; }
}
