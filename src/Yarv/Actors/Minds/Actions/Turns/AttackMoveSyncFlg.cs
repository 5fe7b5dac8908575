using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>While it is set, no other client's report moves the character.</summary>
public sealed class AttackMoveSyncFlg : CharacterAction
{
    [Stored] public FsmBool Sync = new();

    protected override void OnEnter(Character chara)
    {
        if (chara.Controller is AIController mind)
            mind.NoSyncPointFlg = Sync.Value;
    }
}
