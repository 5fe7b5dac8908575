using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>For the rabbit that bounces; nobody else does anything.</summary>
public abstract class RabbitAction : CharacterAction
{
    protected sealed override void OnEnter(Character chara)
    {
        if (chara is RabbitMonster rabbit)
            OnEnter(rabbit);
    }

    protected abstract void OnEnter(RabbitMonster rabbit);
}
