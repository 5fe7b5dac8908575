namespace Yarv.WebAPI.Model;

/// <summary>The size of a body.</summary>
[ModelEnum]
public enum Physique
{
    Ss = 0,
    S = 1,
    M = 2,
    L = 3,
    Ll = 4,

    /// <summary>The smallest, though its number is the highest.</summary>
    Sss = 5,
}
