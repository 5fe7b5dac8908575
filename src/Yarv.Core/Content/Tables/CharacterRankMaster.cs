using Yarv.WebAPI.Model;

namespace Yarv.Network;

/// <summary>The ranks of characters, from the lowest up.</summary>
public sealed class CharacterRankMaster() : MasterData<int, MasterCharacterRank>("CharacterRank", row => row.Id)
{
    /// <summary>The rank of a strength. The last has no upper end.</summary>
    public MasterCharacterRank? FindByStrength(float atkEvaluation)
    {
        var end = 0;
        foreach (var rank in Values)
        {
            end += rank.Next;
            if ((int)atkEvaluation < end)
                return rank;
        }

        return Count > 0 ? Values[^1] : null;
    }
}
