using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Writes a new line into the balloon in which the character already speaks.</summary>
public sealed class PopBalloonNPC : CharacterAction
{
    [Stored] public string Message = "";

    protected override void OnEnter(Character chara)
    {
        if (EventManager.I.GetBalloonMessage(chara) is { } balloon)
            balloon.UpdateMessage(Message, argIsNotNext: false, isPlayTypingSound: true);
    }
}
