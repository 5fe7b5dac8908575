using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The player puts his parties together: he pulls characters from the list onto the places of a deck. It is saved when he turns to another deck
/// and when he leaves.
/// </summary>
[Template("Character/PanelDeck")]
public sealed partial class PanelDeck : PanelBase
{
    /// <summary>The first of the orders of those who stand on the screen. Other screens open over them.</summary>
    public const int CharacterOrder = 1;

    public const int FrontOrder = CharacterOrder + DeckMembers.Count;

    const int DeckNoMax = 5;
    const int VoiceSheet = 11;
    const int JoiningVoice = 157;
    const int LeadingVoice = 158;

    readonly AssetHolder<SceneObject> buttonTemplate = new();
    readonly DeckMembers members = new();
    readonly CharacterSortSetting sortSetting = PanelCharacterSort.LoadSetting();
    readonly List<(UserCharacter User, Status Status)> sortedCharacters = new(20);
    List<UserDeck> userDecks = [];
    List<UserCharacter> allCharacters = [];
    List<UserCharacterStatus> allCharacterStatus = [];
    int deckSelectNumber = 1;

    UserDeck Deck => userDecks.Find(deck => deck.DeckNo == deckSelectNumber) ?? userDecks[0];

    /// <param name="charas">They act whoever is in the deck, one for each place. Afterwards they wear what they wore last.</param>
    public static PanelVisit<PanelDeck> Show(IReadOnlyList<Human?> charas) =>
        UIManager.I.PreparePanel<PanelDeck>(panel => panel.Setup(charas));

    public void OnClickReturn()
    {
        if (IsOpened)
            Run(Leave());
    }

    /// <summary>The key is for nothing below, also while this screen is busy.</summary>
    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (!InputLocker.IsLocked)
            OnClickReturn();
    }

    public void NextDeckView() => ChangeDeck(1);

    public void BackDeckView() => ChangeDeck(-1);

    /// <summary>Puts a character into the deck.</summary>
    public void AddMember(int frameId, UserCharacter character)
    {
        if (InputLocker.IsLocked || character.IsActivate == 0)
            return;
        if (members.IndexOf(character.Id) < 0)
            Speak(character, frameId == 0 ? LeadingVoice + System.Random.Shared.Next(2) : JoiningVoice);
        members.Put(character, frameId);
        Run(ShowMembers());
    }

    public void SwapChara(DeckCharacterView a, DeckCharacterView b)
    {
        if (!InputLocker.IsLocked && members.Swap(a.FrameIndex, b.FrameIndex))
            Run(ShowMembers());
    }

    public void RemoveMember(int frameId)
    {
        if (members.Remove(frameId))
            Run(ShowMembers());
        else
            UIManager.I.OpenDialog("リーダーを外すことは出来ません。", DialogType.Yes);
    }

    /// <summary>−1 for somebody who isn't in the deck.</summary>
    public int FindIndexInDeckCharacters(long userCharacterId) => members.IndexOf(userCharacterId);

    /// <summary>Tells all about a character, and leads to what he wears.</summary>
    public void OpenCharacterShortCut(UserCharacter character) => Run(ShowCharacter(character));

    IEnumerator Setup(IReadOnlyList<Human?> charas)
    {
        yield return Backdrop.Capture();
        Backdrop.Picture.Colour = Color.White;
        yield return buttonTemplate.LoadUITemplate("Character/DeckCharacterButton");
        for (var i = 0; i < DeckCharacters.Length; i++)
            DeckCharacters[i].SetCharacter(charas[i]);
        if (buttonTemplate.HasAsset)
            yield return Load();
        if (userDecks.Count == 0)
            CloseImmediate();       // the player has read why
    }

    /// <summary>Without an answer all stays as it is.</summary>
    IEnumerator Load()
    {
        var request = NetworkManager.Request(new DeckTopApi());
        yield return request;
        if (request.Response is not { UserDecks.Count: > 0 } answer)
            yield break;
        (userDecks, allCharacters, allCharacterStatus) = (answer.UserDecks, answer.UserCharacters, answer.UserCharacterStatuses ?? []);
        yield return ShowDeck(LocalPlayer.User()!.UserModel!.DeckNo);
        ShowList();
    }

    IEnumerator ShowDeck(int number)
    {
        deckSelectNumber = number;
        ShowNumber();
        members.Read(Deck, allCharacters);
        yield return ShowMembers();
    }

    IEnumerator ShowMembers()
    {
        using var input = InputLocker.Hold(this);
        AbilityUtils.SetTemporaryDeckMembers(members.All);
        CharacterList.RefreshVisibleItems();
        var changes = DeckCharacters.Select(place => Run(place.SetModel(members[place.FrameIndex]))).ToList();
        foreach (var change in changes)
            yield return change;
    }

    void ChangeDeck(int step)
    {
        if (IsOpened && CheckMembers())
            Run(ChangeDeckRoutine((deckSelectNumber - 1 + step + DeckNoMax) % DeckNoMax + 1));
    }

    IEnumerator ChangeDeckRoutine(int next)
    {
        using var input = InputLocker.Hold(this);
        if (!members.IsSameAs(Deck))
        {
            var saving = Save();
            yield return saving;
            if (saving.Failed)
                yield break;
        }

        var request = NetworkManager.Request(new DeckChangeApi { Param = { CurrentDeckNo = next } });
        yield return request;
        if (request.Response is not { } answer)
            yield break;
        Accept(answer.User, answer.UserCharacterAbilities);
        yield return ShowDeck(answer.User.DeckNo);
    }

    NetworkRequest<DeckUpdateApiResponse> Save() =>
        NetworkManager.Request(new DeckUpdateApi { Param = { DeckNo = Deck.DeckNo, UpdateInfo = members.UpdateInfo } }, answer =>
        {
            userDecks = answer.UserDecks;
            Accept(answer.User, answer.UserCharacterAbilities);
        });

    /// <summary>Saves the deck and closes. The screen stays if the player can't go anywhere with it, or if it couldn't be saved.</summary>
    internal IEnumerator Leave()
    {
        if (!CheckMembers())
            yield break;
        using var input = InputLocker.Hold(this);
        var saving = Save();
        yield return saving;
        if (!saving.Failed)
            Close();
    }

    IEnumerator ShowCharacter(UserCharacter character)
    {
        using var input = InputLocker.Hold(this);
        var isToEquip = false;
        yield return PanelCharacterStatus.Show(character, members.IndexOf(character.Id), () => isToEquip = true).Attend();
        if (!isToEquip)
            yield break;
        var saving = Save();
        yield return saving;
        if (saving.Failed)
            yield break;
        yield return PanelEditCharacter.Show(character, static _ => { }).Attend();
        var page = CharacterList.CurrentPageIndex;
        yield return Load();
        CharacterList.SetPage(page, true);
    }

    static void Accept(User user, IReadOnlyList<UserCharacterAbility> abilities)
    {
        LocalPlayer.User()!.UpdateUserModel(user);
        AbilityProductionManager.I.SetupPrevDatas(abilities);
    }

    static void Speak(UserCharacter character, int line)
    {
        if (MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId) is not { VoiceId: > 0 and var id })
            return;
        var voice = SoundManager.I.LoadQueSheet(SoundType.Voice, VoiceName.GetGeneralCueSheet(id, VoiceSheet));
        voice.Play(VoiceName.GetGeneralVoice(id, line));
        voice.Release();
    }

    /// <summary>Tells the player why he can't go anywhere with this deck.</summary>
    bool CheckMembers()
    {
        var fault = members.IsAnnihilated(allCharacterStatus) ? MessageManager.I.Get(MessageKey.DECK_ERROR_ANNIHILATION)
            : members.Leader is null ? "リーダーを設定してください" : null;
        if (fault is not null)
            UIManager.I.OpenDialog(fault, DialogType.Close);
        return fault is null;
    }
}
