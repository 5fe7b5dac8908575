using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Turns the character to its target and keeps it so, or lets it turn again.</summary>
public sealed class SetHoldDirection : CharacterAction
{
    [Stored] public FsmBool Hold = new();

    protected override void OnEnter(Character chara)
    {
        if (Hold.Value && CanWalk(chara) && !IsSteeredByOthers(chara))
            FaceTarget(chara);

        chara.HoldDirection = Hold.Value;
    }
}
