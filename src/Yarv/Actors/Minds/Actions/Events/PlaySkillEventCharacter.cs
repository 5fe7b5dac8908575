using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>A skipped event has no time for skills.</summary>
public sealed class PlaySkillEventCharacter : EventCharacterStep
{
    [Stored] public int SkillID;

    protected override void Do(Character actor)
    {
        if (!EventManager.I.IsSkip)
            actor.PlaySkillFromID(SkillID);
    }
}
