using System.Collections.Generic;

namespace Yarv;

/// <summary>What an event gives to one of the player's characters.</summary>
public sealed record CharaBonus(long UserCharaId, int EventId, IReadOnlyList<Bonus> Bonuses);
