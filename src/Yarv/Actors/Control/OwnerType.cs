namespace Yarv;

/// <summary>Whose client steers an enemy.</summary>
public enum OwnerType
{
    None,
    Myself,
    Others,
}
