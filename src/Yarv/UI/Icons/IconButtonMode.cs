namespace Yarv;

/// <summary>Where an icon stands decides which of its parts are shown.</summary>
public enum IconButtonMode
{
    NONE,
    SelectButton,

    /// <summary>Rewards that a quest promises.</summary>
    Result,

    /// <summary>Rewards that a quest has given.</summary>
    ResultContent,
    ResultNonInfo,
    Information,

    /// <summary>What a quest asks for.</summary>
    Target,

    /// <summary>A piece that the player owns.</summary>
    EquipButton,

    /// <summary>Food in battle.</summary>
    FoodButton,
    DungeonReward,

    /// <summary>Rewards on a quest's sheet at the board.</summary>
    BoardContent,
    LoginBonusReward,
}
