using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Tells the graph how a shooting monster's stamina stands, and whether its core is open.</summary>
public sealed class SetStamina : CharacterAction
{
    [Stored] public FsmBool ActionFlag = new();
    [Stored] public FsmInt ActionInt = new();

    protected override void OnEnter(Character chara) => OnUpdate(chara);

    protected override void OnUpdate(Character chara)
    {
        if (chara is ShootMonster shooter && IsOwner(chara))
            (ActionFlag.Value, ActionInt.Value) = (shooter.IsOpenCore, (int)shooter.StaminaCount);
    }
}
