namespace Yarv;

/// <summary>Draws whether somebody who is hit loses its stand.</summary>
public sealed class ReactionLottery(float invalidDuration) : DamageLotteryBase(invalidDuration, 0.8f, 100)
{
    public static ReactionLottery CreateStaggerLottery() => new(3);

    public static ReactionLottery CreateHitBackLottery() => new(5);

    public static ReactionLottery CreateDownLottery() => new(5);
}
