namespace Yarv.WebAPI.Model;

/// <summary>What a character is good for.</summary>
public enum BattleType
{
    None,
    Battle,
    Support,
    Guard,
    Heal,
    Almighty,
    Creative,
}
