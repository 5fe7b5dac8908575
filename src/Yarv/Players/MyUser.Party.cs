using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// The party: who is in it, and how its characters are made.
public sealed partial class MyUser
{
    const float OutlineSize = 2;
    const int OutlineTexture = 512;

    readonly List<UserCharacter> playableCharacters = new(12);
    AssetRef<SceneObject>? actionBalloonAsset;
    NetworkRequest<DeckTopApiResponse>? playableRequest;
    Routine? playableFetch;
    bool isUpdateCharacters;

    /// <summary>None before <see cref="CreateActionBalloon"/>.</summary>
    public ActionBalloon ActionBalloon { get; internal set; } = null!;

    /// <summary>All that the player owns, as <see cref="SetupPlayableCharacters"/> has fetched them.</summary>
    public IReadOnlyList<UserCharacter> PlayableCharacters => playableCharacters;

    /// <summary>They have changed, and are fetched anew when somebody wants them.</summary>
    public bool WillUpdatePlayableCharacters { get; set; } = true;

    /// <summary>Makes the selected character and lets it play. The start waits for it; without it there is no game.</summary>
    public override IEnumerator SetupAsync(User userModel)
    {
        UserModel = userModel;
        var member = new Member(userModel.SelectCharacter);
        yield return Build(member);
        if (member.Human.Alive() is not { } human)
            throw new InvalidOperationException($"The selected character {userModel.SelectCharacter.Id} can't be built; look for its model and clips.");

        Join(human);
        SetMainChara(human);
        if (UIManager.I.PanelCharacterInformation != null)
            UIManager.I.CreateLabelLevelAndName(human, true);
        human.Object.Active = true;
        human.MySkinnedMeshRenderer!.Enabled = true;
        IsCompleteSetup = true;
    }

    /// <summary>
    /// Makes the rest of the deck, all side by side. They join after the selected character, in the deck's order, without those that can't be
    /// built.
    /// </summary>
    public IEnumerator DeckMemberSetupAsync(UserDeck playerDeck, IReadOnlyList<UserCharacter> userCharas, Action<List<Character>>? onComplete = null)
    {
        var selected = UserModel!.SelectCharacter.Id;
        var members = Records(playerDeck, userCharas).Where(record => record.Id != selected && Find(record) == null)
            .Select(static record => new Member(record)).ToList();
        yield return members.Select(member => Run(Build(member))).ToTaskSet();
        while (!IsCompleteSetup)
            yield return null;
        foreach (var member in members)
            JoinHidden(member);
        Run(UIManager.I.PanelDabpad!.SkillButtons.Init(MainChara));
        onComplete?.Invoke(Charas);
    }

    public IEnumerator AddDeckChara(UserCharacter userCharacter)
    {
        var member = new Member(userCharacter);
        yield return Build(member);
        JoinHidden(member);
    }

    /// <summary>Leaves only the main character on the stage.</summary>
    public void DeactiveDeckMember()
    {
        foreach (var chara in Charas)
        {
            chara.Object.Active = chara == MainChara;
            if (chara == MainChara)
                continue;
            CharacterManager.I.ResetParameter(chara);
            chara.CleanupAdditionalObject();
        }
    }

    /// <summary>Fetches the current deck and brings the party in line with it.</summary>
    public IEnumerator UpdateCharacters(Action<Character[]>? onComplete = null)
    {
        if (isUpdateCharacters)
            yield break;
        isUpdateCharacters = true;
        try
        {
            var request = NetworkManager.Request(new DeckCurrentApi());
            yield return request;
            if (request.Response is { } response)
                yield return UpdateCharacters(response.UserDeck, response.UserCharacters, onComplete);
        }
        finally
        {
            isUpdateCharacters = false;
        }
    }

    /// <summary>Who stays puts on what the record says; who is new joins out of sight; who is left out goes.</summary>
    public IEnumerator UpdateCharacters(UserDeck deck, IReadOnlyList<UserCharacter> userCharacters, Action<Character[]>? onComplete = null)
    {
        List<Character> party = [];
        foreach (var record in Records(deck, userCharacters))
        {
            var member = new Member(record) { Human = Find(record) };
            yield return member.Human == null ? Build(member) : Dress(member.Human, record);
            if (member.Human.Alive() is not { } human)
                continue;
            if (!Charas.Contains(human))
                Hide(human);
            party.Add(human);
        }

        // Nobody of the deck could be had: better the old party than none.
        if (party.Count > 0)
            Replace(party);
        onComplete?.Invoke([.. Charas]);
    }

    /// <summary>Who has reached a new grade is as strong as it makes him. Unlike a new party, that may happen in the midst of a fight.</summary>
    public IEnumerator UpdateGrades()
    {
        var request = NetworkManager.Request(new DeckCurrentApi());
        yield return request;
        foreach (var record in request.Response?.UserCharacters ?? [])
            if (Find(record) is { } human && human.TryRiseToGrade(record) && UIManager.I.PanelEventLog.Alive() is { } log)
                log.Entry(MessageManager.I.Get(MessageKey.COREMACHINE_SKILLOPEN, human.DataSet.MasterBaseCharacter?.Name ?? ""));
    }

    /// <summary>Makes the icons of all skills anew.</summary>
    public IEnumerator SyncSkillIcon()
    {
        foreach (var chara in Charas.ToArray())
            yield return ((UserController)chara.Controller!).SetupSkillIcons();
        yield return UIManager.I.PanelDabpad!.SkillButtons.Init(MainChara);
    }

    /// <summary>Makes the balloon that tells what a tap would do here.</summary>
    public IEnumerator CreateActionBalloon()
    {
        yield return AssetManager.LoadAsyncUITemplate<SceneObject>("ActionBalloon", asset => actionBalloonAsset = asset);
        while (UIManager.I.PanelCharacterInformation == null)
            yield return null;
        if (actionBalloonAsset is null)
            yield break;
        ActionBalloon = Instantiate(actionBalloonAsset.Asset, UIManager.I.PanelCharacterInformation!.Transform).Get<ActionBalloon>()!;
        ActionBalloon.Transform.LocalScale = System.Numerics.Vector3.One;
        ActionBalloon.AttachUser(this);
        ActionBalloon.Close(false);
    }

    /// <summary>Fetches the player's characters if they have changed. Who asks meanwhile waits for the same answer.</summary>
    /// <param name="onComplete">Also runs after a failure; the next one who asks tries again.</param>
    public IEnumerator SetupPlayableCharacters(Action? onComplete = null)
    {
        var isJoining = playableFetch is { Waiting: true };
        while (playableFetch is { Waiting: true })
            yield return null;
        if (WillUpdatePlayableCharacters && !(isJoining && playableRequest!.Failed))
            yield return playableFetch = Run(FetchPlayableCharacters());
        onComplete?.Invoke();
    }

    /// <summary>0 for a character that the player doesn't own.</summary>
    public int GetBaseCharaId(long userCharacterId) => playableCharacters.Find(c => c.Id == userCharacterId)?.BaseCharaId ?? 0;

    /// <summary>Those that the deck names, in its order.</summary>
    static IEnumerable<UserCharacter> Records(UserDeck deck, IReadOnlyList<UserCharacter> userCharas) =>
        deck.DeckCharas.Where(static slot => slot is { UserCharaId: > 0 })
            .Select(slot => userCharas.FirstOrDefault(c => c.Id == slot.UserCharaId)).OfType<UserCharacter>();

    /// <summary>Runs on the player, as whoever has asked may go meanwhile. A wish that comes during the request is for the next one.</summary>
    IEnumerator FetchPlayableCharacters()
    {
        WillUpdatePlayableCharacters = false;
        yield return playableRequest = NetworkManager.Request(new DeckTopApi());
        if (playableRequest.Response is not { } response)
        {
            WillUpdatePlayableCharacters = true;
            yield break;
        }

        playableCharacters.Clear();
        playableCharacters.AddRange(response.UserCharacters.Where(static character => character.IsActivate != 0));
    }

    static IEnumerator SetupFaceIcon(Human human)
    {
        yield return new WaitForCallback(human.SetupCapturefaceIcon);
        yield return new WaitForCallback(human.SetupFaceIconTexture);
    }

    Human? Find(UserCharacter record) => FindCharacter(record.Id) as Human;

    IEnumerator Build(Member member)
    {
        var builder = new HumanBuilder(
            member.Record, isHD: true, isHDWeapon: false, isAvatar: true, withoutAnimation: false, isLoadVoice: true);
        var entry = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character);
        yield return entry;
        if (builder.Human.Alive() is not { } human)
            yield break;

        human.Name = $"[User]{human.DataSet.MasterBaseCharacter?.Name}";
        human.MySkinnedMeshRenderer!.SharedMaterial = CharacterManager.I.HumanPartyTopMaterial!;
        human.SetupOutline(OutlineSize, OutlineTexture);
        abilityControllers.Add(new AbilityController(human));
        yield return SetupUserController(human);
        human.MoveController.IsEnablePhysics = false;
        yield return SetupFaceIcon(human);

        human.EquipController!.OnEquipArmorAfter = human.OnEquipArmorAfter;
        CharacterManager.I.AttachCollectingTools(human, true);
        human.SetupPhysicsAnimation();
        member.Human = human;
    }

    /// <summary>Makes the character the player's to steer.</summary>
    IEnumerator SetupUserController(Human human)
    {
        var controller = human.Controller is UserController known ? known : human.AddController<UserAutoController>();
        controller.UserID = UserModel!.Id;
        yield return controller.SetupSkillIcons();
        human.SyncId = controller.UserID;
        human.UpdatePositionZ();
        human.CalcStatus();
        human.SetupCollision(false);
        human.SetupTargetSight();
        human.SetupFootIK();
        human.SetSortingLayerId(SortingLayerID.UserCharacter);
    }

    /// <summary>Puts on what the record says.</summary>
    IEnumerator Dress(Human human, UserCharacter record)
    {
        var texture = human.DataSet.TextureId;
        if (human.Builder as HumanBuilder is { } builder)
            yield return builder.HDWeapon(false).UserCharacter(record, true).Build();
        human.CleanupFishing();
        human.AttachToolController.Cleanup();
        CharacterManager.I.AttachCollectingTools(human, true);
        if (CharacterDataSet.GetTextureId(record) != texture)
            yield return SetupFaceIcon(human);
    }

    void Join(Human human)
    {
        Charas.Add(human);
        hungers.Add(new Hunger());
    }

    void JoinHidden(Member member)
    {
        if (member.Human.Alive() is not { } human)
            return;
        Join(human);
        Hide(human);
    }

    /// <summary>Lets a member wait until the player changes to it.</summary>
    static void Hide(Human human)
    {
        human.CleanupAdditionalObject();
        human.MySkinnedMeshRenderer!.Enabled = true;
        human.EnchantController?.OnChangeMainChara(false);
        human.SetVisible(false);
        human.Object.Active = false;
    }

    void Replace(List<Character> party)
    {
        foreach (var chara in Charas)
            if (!party.Contains(chara))
                CharacterManager.I.InvalidateCharacter(chara);
        var hasLeft = !party.Contains(MainChara);
        Charas.Clear();
        Charas.AddRange(party);
        hungers.Clear();
        abilityControllers.Clear();
        foreach (var chara in party)
        {
            hungers.Add(new Hunger());
            abilityControllers.Add(new AbilityController(chara));
        }

        if (hasLeft)
        {
            var next = party.Find(static c => !c.IsDead()) is { } living ? living : party[0];
            UserModel!.SelectCharacter = next.DataSet.UserCharacter!;
            Run(CharacterChangeBattle(next, null, false, true));
        }
        else
            MainAbilityController = GetAbilityController(MainChara);
    }

    /// <summary>A character of the party that is being made.</summary>
    sealed class Member(UserCharacter record)
    {
        public UserCharacter Record => record;

        /// <summary>None until it stands, and for ever if it can't be built.</summary>
        public Human? Human { get; set; }
    }
}
