using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// Who is in the field. Others come when the room tells of them, one a frame, and only so many.
public sealed partial class UserManager
{
    const int LIMIT_USER_NUM = 10;

    /// <summary>Seconds that an asked-for description may take.</summary>
    const double ReservationTime = 10;

    const int MaxPassingUsers = 30;
    const string IsLimitedKey = "is_limited_user_num";

    /// <summary>Step of the tutorial from which on nobody is spared the others.</summary>
    const int EndOfBeginners = 160;

    readonly List<Reservation> reservations = [];
    readonly Queue<InfoPc.Response> popUsers = new(20);
    readonly List<User> passingUsers = new(MaxPassingUsers);
    bool enabledUpdate = true;

    /// <summary>The player in front of this screen; none before the start-up.</summary>
    public MyUser MyUser { get; set; } = null!;

    /// <summary>In the order in which they came, the own player among them.</summary>
    public List<UserBase> Users { get; } = new(20);

    /// <summary>The last 30 others who were met, the newest last. They may have left.</summary>
    public IReadOnlyList<User> PassingUserList => passingUsers;

    /// <summary>Most players in the field, the own one and those asked about included.</summary>
    public int CurrentLimitUserNum { get; private set; } = LIMIT_USER_NUM;

    public bool IsMainCharaAlive => !MyUser.MainChara.IsDead();

    public bool IsAnyCharaAlive => MyUser.Charas.Exists(static c => !c.IsDead());

    /// <summary>Brings a player in. The characters follow over the next frames.</summary>
    public T AddUser<T>(User userModel) where T : UserBase, new()
    {
        var user = Create<T>(userModel.Name);
        Run(user.SetupAsync(userModel));
        return user;
    }

    /// <summary>Another player whose characters stand.</summary>
    public bool FindNetWorkUser(int userId, [NotNullWhen(true)] out NetworkUser? networkUser)
    {
        networkUser = FindUser(userId) is NetworkUser { IsCompleteSetup: true, HasMainChara: true } user ? user : null;
        return networkUser != null;
    }

    public UserBase? FindUser(int userId)
    {
        foreach (var user in Users)
            if (user.UserModel?.Id == userId)
                return user;
        return null;
    }

    public UserBase? FindUser(Character mainChara)
    {
        foreach (var user in Users)
            if (user.MainChara == mainChara)
                return user;
        return null;
    }

    /// <summary>Also forgets somebody who was only asked about.</summary>
    public void RemoveUser(int userId)
    {
        RemoveReservationUsers(userId);
        if (FindUser(userId) is { } user)
            RemoveUser(user);
    }

    /// <summary>The own player stays.</summary>
    public void RemoveUser(UserBase user)
    {
        if (user is not NetworkUser other)
            return;
        Log.Info($"{other.UserModel?.Name} has left");
        RemoveReservationUsers(other.ControlUserID);
        Users.Remove(other);
        other.Leave();
        other.Cleanup();
        Destroy(other.Object);
    }

    /// <summary>Lets all others leave, and forgets who was asked about.</summary>
    public void Cleanup()
    {
        foreach (var user in Users)
            user.IsRemove = user != MyUser;
        popUsers.Clear();
        reservations.Clear();
    }

    /// <summary>Takes over how somebody looks. The character comes with one of the next frames.</summary>
    public void AddPopNetUser(InfoPc.Response info) => popUsers.Enqueue(info);

    /// <summary>Keeps a place for somebody whose description was asked for. It lapses when no answer comes.</summary>
    /// <param name="charaId">The owned character that the player was seen with.</param>
    public void AddReservationUsers(int userId, long charaId = 0)
    {
        RemoveReservationUsers(userId);
        reservations.Add(new Reservation(userId, charaId, Clock.RealTime + ReservationTime));
    }

    public void RemoveReservationUsers(int userId) => reservations.RemoveAll(r => r.UserId == userId);

    public bool IsCreatedUser(int userId) => reservations.Exists(r => r.UserId == userId);

    public int GetReservationUsersCount() => reservations.Count;

    /// <summary>Makes room for somebody whom the player follows: the newest stranger goes.</summary>
    public bool CheckReservationUsers(int checkUserId)
    {
        if (!IsFollow(checkUserId))
            return false;
        var stranger = reservations.FindLastIndex(r => !IsFollow(r.UserId));
        if (stranger >= 0)
        {
            reservations.RemoveAt(stranger);
            return true;
        }

        if (Users.FindLast(u => u is NetworkUser { IsRemove: false } other && !IsFollow(other.ControlUserID)) is not { } user)
            return false;
        user.IsRemove = true;
        return true;
    }

    /// <summary>In some fields beginners are alone.</summary>
    public void OnSetField(int fieldId)
    {
        CurrentLimitUserNum = LIMIT_USER_NUM;
        if (Settings.Int(IsLimitedKey, 1) == 0 || !MasterDataManager.I.MasterGeneralParamLists.IsNoOtherUserField(fieldId))
            return;
        if (MyUserModel is { TutorialStatus: >= EndOfBeginners })
            DisableBeginnerUserNumLimit();
        else
        {
            Cleanup();
            CurrentLimitUserNum = 0;
        }
    }

    /// <summary>For good.</summary>
    public void DisableBeginnerUserNumLimit()
    {
        Settings.Set(IsLimitedKey, 0);
        Settings.Flush();
    }

    /// <summary>Shows the players' characters again.</summary>
    public void EnableUserCharacters(bool isMyCharacterOnly)
    {
        enabledUpdate |= !isMyCharacterOnly;
        foreach (var user in Users)
            if (user.HasMainChara && (user == MyUser || !isMyCharacterOnly))
                user.MainChara.EnableCharacter();
    }

    /// <summary>Hides the players' characters. Nobody new comes meanwhile.</summary>
    public void DisableUserCharacters(bool isOtherUserOnly)
    {
        enabledUpdate = false;
        foreach (var user in Users)
            if (user.HasMainChara && (user != MyUser || !isOtherUserOnly))
                user.MainChara.DisableCharacter();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        LearnSkillMaster.MainCharaWeaponType = static () => LocalPlayer.MainChara() is { } character ? (int)character.DataSet.UserCharacter.GetEquippedWeaponType() : 0;
    }

    protected override void OnLateFrame()
    {
        for (var i = reservations.Count - 1; i >= 0; i--)
            if (reservations[i].Until < Clock.RealTime)
                reservations.RemoveAt(i);
        if (enabledUpdate && popUsers.TryDequeue(out var info))
            Pop(info);
    }

    /// <summary>Only who has a reservation gets a character; for all others the description just brings newer values.</summary>
    void Pop(InfoPc.Response info)
    {
        var index = reservations.FindIndex(r => r.UserId == info.UserId);
        var charaId = index < 0 ? 0 : reservations[index].CharaId;
        if (index >= 0)
            reservations.RemoveAt(index);
        var isWanted = index >= 0 && info.BaseCharaId != 0;
        if (Users.Find(u => u is NetworkUser other && other.ControlUserID == info.UserId) is NetworkUser known)
        {
            known.UpdateStatus(info);
            if (isWanted && known.IsChangeWait && !known.IsPopping)
                Run(known.CharacterPopProcess(info));
        }
        else if (isWanted)
        {
            var user = Create<NetworkUser>(info.UserName);
            (user.ControlUserID, user.ControlCharaID) = (info.UserId, charaId);
            user.UpdateStatus(info);
            Run(user.CharacterPopProcess(info));
            Remember(user.UserModel!);
        }
    }

    T Create<T>(string name) where T : UserBase, new()
    {
        var user = new SceneObject(name, Transform).Add<T>();
        Users.Add(user);
        return user;
    }

    void Remember(User user)
    {
        passingUsers.RemoveAll(known => known.Id == user.Id);
        if (passingUsers.Count == MaxPassingUsers)
            passingUsers.RemoveAt(0);
        passingUsers.Add(user);
    }

    /// <param name="Until">In real time.</param>
    readonly record struct Reservation(int UserId, long CharaId, double Until);
}
