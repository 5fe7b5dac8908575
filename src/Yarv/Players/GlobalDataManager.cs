using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The player's data that belong to no single screen, as the last login brought them. They go with the return to the title.
/// </summary>
public sealed partial class GlobalDataManager : SingletonComponent<GlobalDataManager>
{
    const string InformedNewsIdKey = "informed_news";
    const string ReadedNewsIdKey = "readed_news";
    const string OmbrPhoneWallPaperIdKey = "OmbrPhoneWallPaperId";

    readonly List<int> unlockedCharaIds = [];
    int informedNewsId;
    int readedNewsId;

    /// <summary>The next start shows the title also to a known player.</summary>
    public static bool IsForceTitle { get; set; }

    public SettingManager SettingManager { get; private set; } = null!;

    public int CurrentProvinceID { get; set; } = 1;

    /// <summary>Where the player has been.</summary>
    public List<UserArrivalProvince> ArrivalProvinces { get; set; } = [];

    public int ResumeProvinceID { get; set; }

    public Vector2 ResumeProvincePosition { get; set; }

    /// <summary>Open points by province.</summary>
    public Dictionary<int, List<int>> AvailableFastTravelIds { get; } = [];

    /// <summary>The fields of the current province that the player may enter.</summary>
    public List<MasterZone> OpenZones { get; private set; } = [];

    public List<int> OpenZoneIds { get; private set; } = [];

    /// <summary>Told of <see cref="OpenZones"/> whenever they have come.</summary>
    public event Action<List<MasterZone>>? ZoneUpdateFunc;

    public PolicyAgreement? PolicyAgreement { get; private set; }

    /// <summary>What a new player wants to be called, as long as there is no account.</summary>
    public string UserName { get; set; } = "";

    public string UserIdHash { get; private set; } = "";

    /// <summary>The zero time until the player has told it.</summary>
    public DateTime Birthday { get; private set; }

    public bool IsValidBirthday => Birthday != default;

    /// <summary>Chatting is allowed.</summary>
    public bool CanMessage { get; private set; }

    /// <summary>A parental password is set.</summary>
    public bool ParentalFlag { get; private set; }

    /// <summary>Nothing can be bought with real money.</summary>
    public bool StopperFlag { get; private set; }

    /// <summary>What is sold for real money.</summary>
    public List<SaleProduct> SaleProductList { get; private set; } = [];

    public List<int> CompleteHonoraryTitleIds { get; private set; } = [];

    /// <summary>Base characters, each once.</summary>
    public IReadOnlyList<int> UnlockedCharaIds => unlockedCharaIds;

    /// <summary>News pages to open after the login.</summary>
    public List<string> PopupNewsURL { get; } = [];

    /// <summary>The message that a screen hands to the phone.</summary>
    public MessageLog? CurrentLog { get; set; }

    /// <summary>What a screen wants the phone to do when it opens.</summary>
    public Action? ReservationAction { get; set; }

    /// <summary>The gacha screen shows medals first.</summary>
    public bool IsMedalGachaMode { get; set; }

    public bool IsMedalGachaOnly { get; set; }

    /// <summary>Something covers the upper or lower edge of the stage.</summary>
    public bool HasSafeArea => Device.SafeArea.Height < Screen.Height;

    /// <summary>−1 before the first login.</summary>
    public int NewsId { get; private set; } = -1;

    public bool IsReadedNews(int newsId) => readedNewsId >= newsId;

    public void OnOpenNews() => Remember(ReadedNewsIdKey, readedNewsId = NewsId);

    public void SaveOmbrPhoneWallPaperId(int id) => Remember(OmbrPhoneWallPaperIdKey, id);

    public int LoadOmbrPhoneWallPaperId() => Settings.Int(OmbrPhoneWallPaperIdKey, 1);

    public void EntryUnlockCharaId(int baseCharaId)
    {
        if (!unlockedCharaIds.Contains(baseCharaId))
            unlockedCharaIds.Add(baseCharaId);
    }

    public void OnReceiveParentalPassword(UserSettingUpdateParentalPasswordApiResponse response) => ParentalFlag |= response.Success;

    public void OnReceiveParentalPassword(UserSettingResetParentalPasswordApiResponse response) => ParentalFlag &= !response.Success;

    public void OnReceiveStopper(UserSettingSetStopperApiResponse response) => StopperFlag |= response.Success;

    public void OnReceiveStopper(UserSettingResetStopperApiResponse response) => StopperFlag &= !response.Success;

    public void OnReceiveBirthday(UserSettingInputBirthdayApiResponse response, DateTime birthday)
    {
        if (response.Success)
            (Birthday, CanMessage) = (birthday, response.CanMessage);
    }

    public void OnReceiveGoldList(GoldListApiResponse response) => SaleProductList = response.SaleProductList;

    /// <summary>Tells the player, then deletes all that was downloaded and begins anew.</summary>
    public void CleanCache(Action? onComplete = null) =>
        NetworkManager.UI?.OpenDialog("ダウンロード済み\nキャッシュデータを全て削除し、\nアプリケーションを再起動します", () =>
        {
            CleanAndReboot();
            onComplete?.Invoke();
        });

    public void CleanAndReboot()
    {
        try
        {
            AssetManager.ClearCache();
            MasterDataManager.ClearCache();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Not all downloaded data could be deleted: {e.Message}");
        }

        IsForceTitle = true;
        NetworkManager.RebootTitle?.Invoke();
    }

    /// <param name="onComplete">Also runs after a failure, since a field waits for it.</param>
    public Routine RequestUpdateArrivalProvinces(Action? onComplete = null) =>
        Run(NetworkManager.Request(new TravelArrivalProvinceListApi(), response =>
        {
            ArrivalProvinces = response.UserArrivalProvinces;
            ResumeProvinceID = response.ResumeProvinceId;
            ResumeProvincePosition = response.ResumePos is [var x, var y, ..] ? new Vector2(x, y) : default;
        }, onComplete: onComplete));

    /// <param name="isAllProvince">Otherwise only the points of the current province are fetched anew.</param>
    /// <param name="onComplete">Also runs after a failure.</param>
    public Routine UpdateAvailableFastTravelIds(bool isAllProvince, Action? onComplete = null)
    {
        var api = new TravelListApi { Param = { ProvinceIds = isAllProvince ? [] : [CurrentProvinceID] } };
        return Run(NetworkManager.Request(api, response =>
        {
            foreach (var travel in response.UserFastTravels)
                AvailableFastTravelIds[travel.ProvinceId] = travel.FastTravelIds;
        }, onComplete: onComplete));
    }

    /// <inheritdoc cref="RequestUpdateArrivalProvinces"/>
    public Routine UpdateOpenFieldIds(Action? onComplete = null) =>
        Run(NetworkManager.Request(new QuestGetUserFieldListApi { Param = { ProvinceId = CurrentProvinceID } }, response =>
        {
            (OpenZones, OpenZoneIds) = (response.UserZones, response.OpenZoneIds);
            ZoneUpdateFunc?.Invoke(OpenZones);
        }, onComplete: onComplete));

    protected override void OnCreated()
    {
        base.OnCreated();
        SettingManager.Current = SettingManager = new SettingManager();
        ItemManager.AddItemCallBack += QuestManager.UpdateQuestProgressItem;
        ItemManager.AllItemSetingCallBack += QuestManager.UpdateAllQuestProgressItem;
        informedNewsId = Settings.Int(InformedNewsIdKey);
        readedNewsId = Settings.Int(ReadedNewsIdKey);
    }

    static void Remember(string key, int id)
    {
        Settings.Set(key, id);
        Settings.Flush();
    }
}
