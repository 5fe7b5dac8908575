namespace Engine;

/// <summary>What a grid's count fixes.</summary>
public enum GridConstraint
{
    /// <summary>Nothing: as many columns as the width has room for.</summary>
    None,
    Columns,
    Rows,
}
