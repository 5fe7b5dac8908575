namespace Yarv.WebAPI.Model;

/// <summary>The apps of the phone that can carry a badge.</summary>
[ModelEnum]
public enum PhoneAppType
{
    AdventureNotebook = 1,
    Talk = 2,
    Skill = 3,
    Inventory = 4,
    News = 5,
    Option = 6,
    Help = 7,
    Achievement = 8,
    Present = 9,
    Profile = 10,
    Friend = 11,
    Status = 12,
    HonoraryTitle = 13,
    Gallery = 14,
}
