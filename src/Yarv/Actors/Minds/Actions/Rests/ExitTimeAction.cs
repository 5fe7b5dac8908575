using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Holds the state for some seconds, which the graph's variable counts down.</summary>
public sealed class ExitTimeAction : CharacterAction
{
    [Stored] public FsmInt Variables = new();
    [Stored] public float Time;

    float left;

    protected override void OnEnter(Character chara) => Variables.Value = (int)(left = Time);

    protected override void OnUpdate(Character chara) => Variables.Value = (int)(left -= (float)Clock.Delta);

    protected override bool OnSetReturn(Character chara) => left <= 0;
}
