using System.Text.Json.Serialization;

namespace Engine;

/// <summary>A stored value; exactly one of the four is there.</summary>
sealed record Setting
{
    public int? Int { get; init; }

    [JsonNumberHandling(JsonNumberHandling.AllowNamedFloatingPointLiterals)]
    public float? Float { get; init; }

    public string? Text { get; init; }

    /// <summary>An encrypted text.</summary>
    public byte[]? Secret { get; init; }
}
