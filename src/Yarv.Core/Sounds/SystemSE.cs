namespace Yarv;

/// <summary>Sounds of buttons.</summary>
public enum SystemSE
{
    Click,
    Decide,
    Cancel,
}
