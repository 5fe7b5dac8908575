using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Asks for music, which plays until the priority is given up.</summary>
public sealed class PlayBGM : EventStep
{
    [Stored] public string BgmName = "";
    [Stored] public FsmInt Priority = new();

    protected override void Do() => EventManager.PlayBGM(BgmName, Priority.Value);
}
