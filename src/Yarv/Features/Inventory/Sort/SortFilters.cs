using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What several lists can hide. The offsets keep readable what the device has stored.</summary>
static class SortFilters
{
    const int KindOffset = 100;

    public static SortFilter Elements() => new(SortFilterKind.Element, 0, 0, 1, 2, 3, 4, 5);

    /// <summary>0 is for what is worn in fights, 1 for what is worn for its looks.</summary>
    public static SortFilter Looks() => new(SortFilterKind.Look, 98, 0, 1);

    /// <summary>0 is for everybody, 1 for women, 2 for men.</summary>
    public static SortFilter Genders() => new(SortFilterKind.Gender, KindOffset, 0, 1, 2);

    public static SortFilter WeaponTypes() => new(SortFilterKind.WeaponType, KindOffset, 1, 2, 3, 4, 5, 6);

    /// <summary>As the servers call a type of weapon when they leave it out.</summary>
    public static int ToNarrowingType(int weaponType) => weaponType - (int)WeaponType.Sword + (int)NarrowingType.Sword;
}
