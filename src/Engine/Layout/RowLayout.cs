namespace Engine;

/// <summary>Places children from left to right.</summary>
public sealed class RowLayout : LineLayout
{
    private protected override int Line => 0;
}
