using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The dungeon in which the player is: its party, its time, and what has been won so far. The room tells how the party stands, and each
/// change is followed in its turn, one in a frame.
/// </summary>
public sealed partial class DungeonManager
{
    const int LargestParty = 3;
    const int NoFood = 1;
    const int NoChange = 2;
    const int NoGold = 3;

    /// <summary>Seconds for the room to let the dungeon begin.</summary>
    const double LongestStart = 15;

    /// <summary>Who waits longer sees that the game does, too.</summary>
    const double UsualStart = 0.5;

    readonly Queue<StatusDungeonApiParam> news = new();
    readonly UserBase?[] teamMembers = new UserBase?[LargestParty];
    DungeonPartyStatus? status;
    int partySize;
    bool isLoadingData;

    /// <summary>The player has come to another stage, or back to one after a loss: what goes on there is set up anew.</summary>
    bool isNewStage;

    /// <summary>Raised whenever the room has told how the party stands.</summary>
    public event Action? OnUpdateDungeonStatus;

    /// <summary>Raised whenever something has come to <see cref="AcquisitionReward"/>.</summary>
    public event Action? OnUpdateReward;

    /// <summary>Null outside of dungeons.</summary>
    public MasterDungeon? DungeonData { get; private set; }

    /// <summary>What the place is called in which the player is: several dungeons use one field. Null outside, and until it is known.</summary>
    public string? PlaceName => MmoManager.I.CurrentRoomType == RoomType.Dungeon ? DungeonData?.Name : null;

    /// <summary>The room has told how the party stands.</summary>
    public bool IsInitialized => status is not null;

    /// <summary>Nobody waits for others any more.</summary>
    public bool IsStartDungeon { get; private set; }

    public bool IsPlayingStatus => status == DungeonPartyStatus.Playing;

    /// <summary>The party may still look round. Whoever leaves now gets his share.</summary>
    public bool IsWon => status == DungeonPartyStatus.Cleared;

    /// <summary>The party plays or has won: the way out may be used.</summary>
    public bool IsEnableGoalObject => status is DungeonPartyStatus.Playing or DungeonPartyStatus.Cleared;

    /// <summary>Only the main character plays, without the rest of the deck.</summary>
    public bool IsSingleDeckRoom => IsSinglePlay ? Forbids(NoChange) : IsReady || IsStartDungeon;

    public bool IsNoGoldRevive => Forbids(NoGold);

    public bool IsNoFood => Forbids(NoFood);

    /// <summary>The party waits or has finished: what lies on it does nothing.</summary>
    public bool IsDisableEnchantEffect => status is DungeonPartyStatus.Matching or DungeonPartyStatus.Cleared or DungeonPartyStatus.Finished;

    public bool HasDamageCorrection => DungeonData is { EnableDamageCorrection: true };

    /// <summary>The player has told the others that he is ready.</summary>
    public bool IsReady { get; set; }

    /// <summary>Friends find the party by it.</summary>
    public int PartyNumber { get; private set; }

    /// <summary>When the dungeon or the rush ends.</summary>
    public DateTime TimeLimit { get; private set; }

    /// <summary>How many rewards wait at the end.</summary>
    public int DropChanceTimes { get; private set; }

    /// <summary>Lost when the player doesn't reach the end.</summary>
    public Reward AcquisitionReward { get; private set; } = NoReward();

    /// <summary>The others of the party.</summary>
    public IEnumerable<UserBase> TeamMembers => teamMembers.OfType<UserBase>().Where(static user => user != null);

    /// <summary>Nobody else can come.</summary>
    public bool IsSinglePlay => DungeonData is { MaxMember: 1 };

    static PanelBattle? Hud => LocalPlayer.Hud();

    /// <summary>The player is about to enter a dungeon.</summary>
    public void Setup(MasterDungeon dungeon)
    {
        Clear();
        DungeonData = dungeon;
    }

    /// <summary>Forgets a dungeon that the player has left. On each of its stages the next news are followed whatever they say.</summary>
    public void Refresh()
    {
        if (MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            isNewStage = true;
        else
            Clear();
    }

    /// <summary>Whoever of the others stands in a place of the party, from 0; null for nobody.</summary>
    public UserBase? GetTeamMember(int place) => teamMembers[place].Alive();

    /// <summary>How many have a place in the party, and are still to come or to come back.</summary>
    public int CountMissing()
    {
        var missing = partySize - 1;
        foreach (var member in teamMembers)
            if (member != null)
                missing--;
        return missing;
    }

    /// <returns>The player's place in the party, from 0, or -1.</returns>
    public int FindIndexMember(int userId) => Array.FindIndex(teamMembers, user => user != null && user.UserModel?.Id == userId);

    public void OnUpdate()
    {
        if (DungeonData is null)
            return;
        if (news.TryDequeue(out var next))
        {
            Follow(next);
            OnUpdateDungeonStatus?.Invoke();
        }

        if (IsPlayingStatus)
            UpdateTimeLimit();
    }

    public void AddStatusDungeonParam(StatusDungeonApiParam param)
    {
        news.Enqueue(param);
        if (DungeonData is null && !isLoadingData)
            NetworkManager.I.Run(LoadDungeonData(param.DungeonId));
    }

    /// <summary>Counts once.</summary>
    public void StartDungeon()
    {
        if (IsStartDungeon)
            return;
        IsStartDungeon = true;
        CloseMembersBalloon();
        CharacterVoiceUtils.PlayVoiceStartDungeon(UserManager.I.MyUser.MainChara, TeamMembers.Count());
        BattleSceneManager.I.RunOnStage(WaitForBeginning());
    }

    public void AddReward(Reward reward)
    {
        var sum = AcquisitionReward;
        sum.Money += reward.Money;
        sum.Brave += reward.Brave;
        sum.TicketNum += reward.TicketNum;
        sum.Cores!.AddRange(reward.Cores ?? []);
        foreach (var item in reward.Items ?? [])
            if (sum.Items!.Find(known => known.Id == item.Id) is { } known)
                known.Num += item.Num;
            else
                sum.Items.Add(new Item { Id = item.Id, Num = item.Num });
        OnUpdateReward?.Invoke();
    }

    public void OverwriteReward(Reward reward)
    {
        var sum = AcquisitionReward;
        (sum.Money, sum.Brave, sum.TicketNum) = (reward.Money, reward.Brave, reward.TicketNum);
        (sum.Items, sum.Cores) = (reward.Items ?? sum.Items, reward.Cores ?? sum.Cores);
        OnUpdateReward?.Invoke();
    }

    public void UpdateTeamMember(UserBase user)
    {
        var place = FindIndexMember(user.UserModel?.Id ?? 0);
        if (place < 0)
            place = Array.FindIndex(teamMembers, static member => member == null);
        if (place < 0)
            return;
        teamMembers[place] = user;
        if (IsReadyUser(user.UserModel?.Id ?? 0))
            ShowReadyBalloon(user.UserModel!.Id);
        if (Hud.Alive() is { } hud)
            hud.TeamMember.SetupCharaIcon(place, user);
        MarkOwnCharacter();
    }

    /// <summary>In a party, each player finds his character by the mark over it.</summary>
    public void MarkOwnCharacter()
    {
        var signs = UIManager.IsValid ? UIManager.I.PanelCharacterInformation : null;
        if (signs == null)
            return;
        if (LocalPlayer.MainChara() is { } own && Array.Exists(teamMembers, static member => member != null))
            signs.AttachMyUserCursor(own);
        else
            signs.DettachMyUserCursor();
    }

    public void RemoveTeamMember(UserBase user)
    {
        var place = FindIndexMember(user.UserModel?.Id ?? 0);
        if (place < 0)
            return;
        UpdateReadyUser(user.UserModel?.Id ?? 0, false);
        teamMembers[place] = null;
        if (Hud.Alive() is { } hud)
            hud.TeamMember.HideCharaIcon(place);
        MarkOwnCharacter();
    }

    static Reward NoReward() => new() { Items = [], Cores = [] };

    bool Forbids(int constraint) => DungeonData?.BattleConstraints?.Contains(constraint) ?? false;

    void Clear()
    {
        (DungeonData, status, IsStartDungeon, IsReady) = (null, DungeonPartyStatus.Invalid, false, false);
        (TimeLimit, DropChanceTimes, AcquisitionReward, partySize) = (default, 0, NoReward(), 0);
        news.Clear();
        PanelMatchingMain.ClosePanel();
        readyUserIds.Clear();
        CloseMembersBalloon();
        Array.Clear(teamMembers);
    }

    void Follow(StatusDungeonApiParam now)
    {
        foreach (var member in now.Members ?? [])
            UpdateReadyUser(member.UserId, member.Ready);
        (DropChanceTimes, PartyNumber, partySize) = (now.RewardDrawNum, now.PartyNumber, now.Members?.Count ?? 0);
        if (TimeManager.HasLimit(now.Expires))
            TimeLimit = now.Expires;
        if (now.PartyStatus == DungeonPartyStatus.Matching)
            MmoManager.I.IsRoomOwner = now.Members is [var first, ..] && first.UserId == OwnId;
        if (isNewStage)
            BeginAnew(now.PartyStatus);
        else if (status == now.PartyStatus)
            return;
        status = now.PartyStatus;
        switch (now.PartyStatus)
        {
            case DungeonPartyStatus.Matching when IsSinglePlay:
                StartDungeon();
                break;
            case DungeonPartyStatus.Matching:
                OpenLobby(now);
                break;
            case DungeonPartyStatus.Playing or DungeonPartyStatus.Cleared or DungeonPartyStatus.Finished:
                IsStartDungeon = true;
                PanelMatchingMain.ClosePanel();
                ShowDungeonHud();
                if (now.PartyStatus == DungeonPartyStatus.Cleared && Hud.Alive() is { } cleared)
                    cleared.CloseDungeonMenu();
                if (now.PartyStatus == DungeonPartyStatus.Finished)
                    BattleSceneManager.I.RunOnStage(FinishDungeon.SendWhenPossible(true));
                break;
            case DungeonPartyStatus.Failed:
                if (Hud.Alive() is { } hud)
                    hud.UpdateTimeDisplay(0);
                BattleSceneManager.I.Failed(BattleFailedType.None);
                break;
        }
    }

    /// <summary>A lost line takes answers along, and the HUD of the stage before has gone with its lobby.</summary>
    void BeginAnew(DungeonPartyStatus now)
    {
        isNewStage = false;
        GetDungeonRewards.Send(null);
        if (now != DungeonPartyStatus.Matching)
            return;
        IsStartDungeon = false;
        PanelMatchingMain.ClosePanel();
    }

    static void ShowDungeonHud()
    {
        if (Hud.Alive() is not { } hud)
            return;
        hud.SetActiveDungeonPanel(true);
        hud.EnabledCenterBottomMenu = hud.EnabledCenterTopMenu = hud.EnabledLeftTopMenu = hud.EnabledRightTopMenu = true;
    }

    void UpdateTimeLimit()
    {
        if (TimeLimit == default)
            return;         // nobody has told one yet
        var left = (float)(TimeLimit - TimeManager.I.UtcNow()).TotalSeconds;
        if (Hud.Alive() is { } hud)
            hud.UpdateTimeDisplay(MathF.Max(left, 0));
        if (left <= 0)
            BattleSceneManager.I.Failed(BattleFailedType.TimeUp);
    }

    /// <summary>Who is alone sets out when nothing is left to be told. The room then answers with the time limit.</summary>
    IEnumerator WaitForBeginning()
    {
        while (IsSinglePlay && (!EventManager.I.IsEndEnteredDungeonEvent || CommonEventAction.IsPlayingEventOrTalk()))
            yield return null;
        yield return WaitForRoom();
    }

    /// <summary>A lost line may take the questions along, or their answers: who is back in the room asks again.</summary>
    IEnumerator WaitForRoom()
    {
        using var input = InputManager.I.Lock(this);
        var (isAsked, hasRewards, isShown) = (false, false, false);
        try
        {
            for (var waited = 0.0; !hasRewards || status == DungeonPartyStatus.Matching; waited += Clock.Delta)
            {
                if (!MmoManager.IsSendable(MmoManager.I.MainRoom))
                    (isAsked, waited) = (false, 0);
                else if (!isAsked)
                {
                    isAsked = true;
                    GetDungeonRewards.Send(() => hasRewards = true);
                    if (IsSinglePlay)
                        ReadyDungeonNotify.Send(true);
                }

                if (waited >= LongestStart)
                {
                    UIManager.I.OpenTqxErrorDialog("", true);
                    yield break;
                }

                if (!isShown && waited >= UsualStart)
                {
                    UIManager.I.OpenLoadUI(PanelLoading.LoadState.Connect);
                    isShown = true;
                }

                yield return null;
            }
        }
        finally
        {
            if (isShown && UIManager.IsValid)
                UIManager.I.CloseLoadingUI();
        }
    }

    /// <summary>For a dungeon to which the player has come back.</summary>
    IEnumerator LoadDungeonData(int dungeonId)
    {
        isLoadingData = true;
        try
        {
            MasterDungeon? dungeon = null;
            yield return NetworkManager.Request(
                new MasterDataDungeonsApi { Param = { DungeonIds = [dungeonId] } }, answer => dungeon = answer.Dungeons.FirstOrDefault());
            if (dungeon is null)
                yield break;
            while (MmoManager.I.CurrentRoomType == RoomType.Dungeon && !GetDungeonRewards.Send(null))
                yield return null;
            DungeonData = dungeon;
            if (PlaceName is { } place && Hud.Alive() is { } hud)
                hud.SetFieldName(place);
        }
        finally
        {
            isLoadingData = false;
        }
    }
}
