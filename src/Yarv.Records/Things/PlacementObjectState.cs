namespace Yarv;

/// <summary>By number in records and in what the room says.</summary>
public enum PlacementObjectState
{
    Wait = 0,

    /// <summary>It has been touched or is running.</summary>
    Active = 1,

    /// <summary>Its work is done.</summary>
    Completed = 2,

    /// <summary>Out of use: nobody inside is noticed.</summary>
    Num = 3,
}
