namespace Yarv.SampleWorld;

/// <summary>How a cut-out figure is drawn; widths in units of the stage.</summary>
public sealed record CutoutStyle
{
    public static readonly CutoutStyle Figure = new();

    /// <summary>Something in a field that the player can do something with.</summary>
    public static readonly CutoutStyle Thing = new() { InnerLine = 2 };

    public static readonly CutoutStyle Icon = new() { Line = 2.4f, InnerLine = 1.7f };
    public static readonly CutoutStyle Sticker = new() { Line = 2.8f, InnerLine = 2, Border = 4.5f };

    public float Line { get; init; } = 3;
    public float InnerLine { get; init; } = 1.5f;

    /// <summary>Width of the white paper left round a sticker.</summary>
    public float Border { get; init; }

    public float Turn { get; init; }
    public bool IsMirrored { get; init; }
}
