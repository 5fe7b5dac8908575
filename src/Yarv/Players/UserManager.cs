using System;
using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Sunderbow;
using Yarv.MMO;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All players in the field, and the account of the one who plays here: it logs in and hands on what each login brings.</summary>
[UpdateOrder(UpdateOrders.UserManager)]
public sealed partial class UserManager : SingletonComponent<UserManager>
{
    /// <summary>In characters.</summary>
    public const int LIMIT_USER_NAME = 10;

    public const int LIMIT_COMMENT = 30;

    const string UserIdKey = "userId";
    const int DefaultMaxMoney = 9_999_999;

    /// <summary>The coin display counts to a new sum in this time.</summary>
    const float CountSeconds = 1;

    /// <summary>An account that the servers have disowned. Known also after a return to the title, where its player may begin anew.</summary>
    static int? unknownUser;

    User? cachedUserModel;
    int gold;

    /// <summary>The player's record as the servers sent it last. Null before the first login.</summary>
    public User? MyUserModel => MyUser != null && MyUser.UserModel is { } model ? model : cachedUserModel;

    /// <summary>
    /// This device has an account, even if nobody could log in with it yet. Only a player without one may register: that ends the old one.
    /// </summary>
    public bool HasAccount => (Settings.Int(UserIdKey) > 0 || UserAuth.HasToken) && Settings.Int(UserIdKey) != unknownUser;

    /// <summary>Null before the start-up.</summary>
    public UserDeck? CurrentDeck { get; private set; }

    /// <summary>Those of the deck.</summary>
    public IReadOnlyList<UserCharacter> DeckCharacters { get; private set; } = [];

    /// <summary>The currency that is bought.</summary>
    public int Gold
    {
        get => gold;
        set
        {
            gold = value;
            if (LocalPlayer.Hud() is { } hud)
                hud.StartCountGold(value);
        }
    }

    /// <summary>The currency that is earned. It stays between 0 and <see cref="MaxMoney"/>.</summary>
    public int Money
    {
        get => MyUserModel?.Money ?? 0;
        set
        {
            if (MyUserModel is not { } user)
                return;
            user.Money = System.Math.Clamp(value, 0, MaxMoney);
            LogMoney();
            if (user.Money == value && LocalPlayer.Hud() is { } hud)
                hud.CoinDisplay.StartCount(value, CountSeconds);
        }
    }

    public int MaxMoney =>
        (MasterDataManager.IsValid ? MasterDataManager.I.MasterGeneralParamLists.GetFirst(GeneralParamsGroupId.MaxMoney) : null)?.Val
        ?? DefaultMaxMoney;

    public bool IsMaxMoney => Money >= MaxMoney;

    /// <summary>Capsules that wait to be opened.</summary>
    public int UserCoreCompletedCount { get; set; }

    /// <summary>Registers a new player. Nobody is told of a failure that the player has already read about.</summary>
    public IEnumerator CreateUser(string userName, Action<UserRegisterApiResponse>? onComplete = null)
    {
        var api = new UserRegisterApi { Param = { Name = userName, DeviceId = Device.Id } };
        var request = NetworkManager.Request(api);
        yield return request;
        if (request.Response is not { } response)
            yield break;

        // Kept before the first login: if that fails, the next start must not register again.
        if (response.Success)
        {
            unknownUser = null;
            Remember(response.UserId);
        }

        onComplete?.Invoke(response);
    }

    /// <summary>This device goes on with an account that another one had, from the next login on.</summary>
    public void TakeOver(int userId, string token)
    {
        unknownUser = null;
        NetworkManager.I.Communicator.SetToken(token);
        Remember(userId);
    }

    /// <summary>Logs in with the account of this device. Without one, nobody is called.</summary>
    /// <inheritdoc cref="UpdateUserModel"/>
    public IEnumerator GetUser(
        Action? onExists = null, Action? onNotExists = null, Action? onFailed = null, Action<WebviewUrl?>? onDetectBot = null)
    {
        if (HasAccount)
            yield return UpdateUserModel(onExists, onNotExists, onFailed, onDetectBot);
    }

    /// <summary>Logs in, and hands on what the servers answer.</summary>
    /// <param name="onNotExists">The servers don't know the account.</param>
    /// <param name="onFailed">Nothing is known about the account; the player has read why.</param>
    /// <param name="onDetectBot">The player has to pass this page first.</param>
    public IEnumerator UpdateUserModel(
        Action? onExists = null, Action? onNotExists = null, Action? onFailed = null, Action<WebviewUrl?>? onDetectBot = null)
    {
        var api = new SchoolLoginApi { Param = { PlayTimeSeconds = (int)TimeManager.I.GetPlayTime() } };
        var request = NetworkManager.Request(
            api, onError: error => unknownUser = error.Code == (int)StatusCode.ErrUserNotFound ? Settings.Int(UserIdKey) : null);
        yield return request;
        if (request.Response is not { } response)
            (unknownUser is not null ? onNotExists : onFailed)?.Invoke();
        else if (response.IsNeedAuthentication)
            onDetectBot?.Invoke(response.CaptchaUrl);
        else
        {
            OnReceiveSchoolLogin(response);
            onExists?.Invoke();
        }
    }

    /// <summary>Takes over a newer record of the player.</summary>
    public void SetUserModels(User user)
    {
        cachedUserModel = user;
        Remember(user.Id);
    }

    public void SetDeck(UserDeck deck, IReadOnlyList<UserCharacter> characters) => (CurrentDeck, DeckCharacters) = (deck, characters);

    void LogMoney() => Log.Info($"The player has {Money} coins");

    static void Remember(int userId)
    {
        Settings.Set(UserIdKey, userId);
        Settings.Flush();
    }

    void OnReceiveSchoolLogin(SchoolLoginApiResponse response)
    {
        TimeManager.I.SetSyncNow(response.Now);
        GlobalDataManager.I.OnReceiveSchoolLogin(response);
        SetUserModels(response.User);
        if (MyUser != null)
        {
            MyUser.UpdateUserModel(response.User);
            MyUser.WillUpdatePlayableCharacters = true;     // in the school some may have joined, or have lost what they wore
        }

        LoginBonusManager.I.SetLoginBonus(response.LoginBonusData);
        LoginBonusManager.I.SetMasterData(response.MasterLoginBonuses, response.MasterLoginBonusPresents);
        LoginLotteryManager.I.SetData(response);
        ProvinceScheduler.I.SetData(response.ProvinceSchedules);
        DungeonScheduler.I.SetMasterData(response.MasterDungeonGroupSchedules);
        if (PlacementObjectManager.IsValid)
            PlacementObjectManager.I.SetupMasterDecoGimmick(response.MasterDecoGimmicks);
        GlobalDataManager.I.OnReceiveQuests(response);
        MmoManager.I.TrustedThumbprints = response.TrustedThumbprintList ?? [];
        MmoManager.I.SetUntreatedTickets(response.Tickets);
        if (response.Room is { } room)
            MmoManager.I.SetAccessToken(true, room, response.RoomTicket);

        Gold = response.CurrentGold;
        LogMoney();
        UserCoreCompletedCount = response.UserCoreCompletedCount;
        AbilityProductionManager.I.SetupPrevDatas(response.UserCharacterAbilities);
        followList.Clear();
        followList.AddRange(response.FollowUsers ?? []);
        followerList.Clear();
        followerList.AddRange(response.FollowerUsers ?? []);
        UIManager.I.PlayGetTitleLogos(response.UnnotifiedHonoraryTitlesIds);
        LocalNotificationManager.I.ClearAll();
        LocalNotificationManager.I.SetCurrentNotificationAreaId(response.CurrentAreaId);
    }
}
