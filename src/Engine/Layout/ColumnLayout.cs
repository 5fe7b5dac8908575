namespace Engine;

/// <summary>Places children from top to bottom.</summary>
public sealed class ColumnLayout : LineLayout
{
    private protected override int Line => 1;
}
