using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Holds the state for a time drawn by chance, which the graph's variable counts down.</summary>
public class RandomExitTimeAction : CharacterAction
{
    [Stored] public FsmInt Variables = new();

    /// <summary>In seconds.</summary>
    [Stored] public float Min;

    [Stored] public float Max;

    /// <summary>Where the graph goes then.</summary>
    [Stored] public VistrelStateTrigger CompChangeState;

    float left;

    protected virtual float Draw() => Random.Float(Min, Max);

    protected override void OnEnter(Character chara) => Variables.Value = (int)(left = Draw());

    protected override void OnUpdate(Character chara) => Variables.Value = (int)(left -= (float)Clock.Delta);

    protected override bool OnSetReturn(Character chara)
    {
        if (left > 0)
            return false;
        Node.Trigger = CompChangeState;
        return true;
    }
}
