namespace Yarv;

public enum SortFilterKind
{
    Element,

    /// <summary>Worn in fights, or for its looks.</summary>
    Look,

    /// <summary>For whom a piece is.</summary>
    Gender,

    WeaponType,

    /// <summary>What a recipe makes.</summary>
    Product,
}
