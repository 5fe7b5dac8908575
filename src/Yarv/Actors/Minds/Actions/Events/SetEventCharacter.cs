using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Waits for somebody of the field to be there and calls him in.</summary>
public sealed class SetEventCharacter : EventCharacterAction
{
    /// <summary>As <see cref="CommonEventAction.GetCharacter"/> knows them.</summary>
    [Stored] public int CharacterId;

    public override void OnUpdate() => Find();

    protected override void OnEnter() => Find();

    void Find()
    {
        if (CommonEventAction.GetCharacter(CharacterId) is not { } found)
            return;
        Actor = found;
        Finish();
    }
}
