namespace Yarv.WebAPI.Model;

/// <summary>The base stats; numbered like the keys of <see cref="BaseParam"/>.</summary>
[ModelEnum]
public enum BaseParamType
{
    Hp = 1,
    Sp = 2,
    Atk = 3,
    Def = 4,
}
