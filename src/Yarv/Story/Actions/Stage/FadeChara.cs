using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Lets a character appear or vanish.</summary>
public sealed class FadeChara : EventCall
{
    [Stored] public FsmCharacter Character = new();
    [Stored] public CommonEventAction.FadeType Type;

    /// <summary>In seconds.</summary>
    [Stored] public float Duration = 1;

    protected override void Begin(Action onEnd) => CommonEventAction.FadeChara(Character.Value, Type, Duration, onEnd);
}
