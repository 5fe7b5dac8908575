namespace Yarv;

/// <summary>What a change of the owner's points starts anew.</summary>
public enum EnchantResetType
{
    None,
    Hp,
    Sp,
}
