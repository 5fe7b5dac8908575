using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Watches whether the golem has become angry.</summary>
public sealed class SetHpDecreaseAction : CharacterAction
{
    bool isAngry;

    /// <summary>0 while it is angry; else −1.</summary>
    [Stored] public FsmInt SetInt = new();

    /// <summary>Set when it was angry already before anything was known of it.</summary>
    [Stored] public FsmBool SetBool = new();

    protected override void OnEnter(Character chara)
    {
        if (chara is Golem)
            SetInt.Value = -1;
    }

    protected override void OnUpdate(Character chara)
    {
        if (chara is not Golem golem)
            return;
        SetInt.Value = -1;
        if (golem.AngryMode)
            Tell(golem);
        isAngry = golem.AngryMode;
        golem.MemoryHp = golem.Hp;
    }

    void Tell(Golem golem)
    {
        if (golem.MemoryHp == 0)
        {
            SetBool.Value = true;
            golem.AngryChangeAction();
            return;
        }

        SetInt.Value = 0;
        if (!isAngry)
            golem.VisibleCoreObject(false);
    }
}
