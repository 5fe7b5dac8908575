namespace Yarv;

/// <summary>The answer to the first question: it names one of two characters.</summary>
public enum GenderType
{
    Male,
    Female,
}
