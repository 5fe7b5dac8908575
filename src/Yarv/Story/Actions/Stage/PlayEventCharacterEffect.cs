using Engine;
using Vistrel.Actions.YarvCharacter;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Plays an effect beside a character. It is loaded with the script.</summary>
public sealed class PlayEventCharacterEffect : EventCharacterStep
{
    [Stored] public int EffectId;
    [Stored] public FsmVector3 Offset = new();

    protected override void Do(Character actor)
    {
        if (!EventManager.I.IsSkip)
            EventManager.I.PlayCharacterEffect(EffectId, actor.Transform.Position + Offset.Value, System.Numerics.Quaternion.Identity, actor.BaseScale);
    }
}
