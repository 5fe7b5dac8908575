using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Makes a copy of somebody that is only to be looked at.</summary>
public sealed class CreateCharaClone : EventStep
{
    [Stored] public FsmCharacter Chara = new();
    [Stored] public FsmCharacter CloneChara = new();

    protected override void Do()
    {
        if (Chara.Value != null)
            CloneChara.Value = EventManager.I.CreateCloneCharacter(Chara.Value!);
    }
}
