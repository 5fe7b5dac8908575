namespace Yarv;

/// <summary>What sounds when a line of information appears.</summary>
public enum JingleType
{
    None = 0,
    Positive = 1,
    News = 2,
    Negative = 3,
}
