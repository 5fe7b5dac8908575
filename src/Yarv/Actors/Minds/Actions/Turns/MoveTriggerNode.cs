using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Leads the graph to one of its special nodes.</summary>
public sealed class MoveTriggerNode : CharacterAction
{
    [Stored] public VistrelStateTrigger Trigger;

    protected override void OnEnter(Character chara) => Runner.SetTriggerState(Trigger);
}
