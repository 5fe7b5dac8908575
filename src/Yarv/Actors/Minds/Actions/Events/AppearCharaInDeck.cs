using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Lets another character of the player's party play.</summary>
public sealed class AppearCharaInDeck : EventCharacterAction
{
    /// <summary>By its body; 0 to go by <see cref="DeckCharaNum"/>.</summary>
    [Stored] public int CharacterId;

    /// <summary>Place in the party, from 1.</summary>
    [Stored] public int DeckCharaNum;

    [Stored] public bool RestoreOriginCharacterFlag = true;
    [Stored] public FsmBool PlayChangeAnimeFlag = new();
    [Stored] public FsmBool EndBool = new();

    protected override void OnEnter()
    {
        EndBool.Value = false;
        var place = DeckCharaNum - 1;
        if (CharacterId != 0)
            Change(chara => chara.DataSet.BaseCharacterId == CharacterId);
        else if (place >= 0)
            Change(chara => UserManager.I.MyUser.Charas.IndexOf(chara) == place);
        else
            End();
    }

    void Change(System.Predicate<Character> isWanted) =>
        Actor = CommonEventAction.AppearCharaInDeck(isWanted, RestoreOriginCharacterFlag, End, PlayChangeAnimeFlag.Value);

    void End()
    {
        EndBool.Value = true;
        Finish();
    }
}
