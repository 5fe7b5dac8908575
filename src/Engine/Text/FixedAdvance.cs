namespace Engine;

/// <summary>Characters that take the same room whatever their face says, centred in it.</summary>
public sealed class FixedAdvance
{
    [Stored] public string Characters = "";

    /// <summary>In em.</summary>
    [Stored] public float Width;
}
