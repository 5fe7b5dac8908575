namespace Yarv;

/// <summary>Who may wear something; the tables hold the number.</summary>
public enum Gender
{
    None,
    Female,
    Male,
}
