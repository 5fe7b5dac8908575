using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// What each login brings, and the bonuses of its events.
public sealed partial class GlobalDataManager
{
    /// <summary>The tutorial is over; earlier nobody hears of news.</summary>
    const int TutorialEnd = 110;

    List<BannerInfo>? preBannerInfoList;
    Routine? expiredBannerCheck;

    /// <summary>Runs when the first of the banners ends.</summary>
    public Action? ExpireBonusAction { get; set; }

    /// <summary>Null before the first login.</summary>
    public List<BannerInfo>? BannerInfoList { get; private set; }

    /// <summary>Banners with a picture.</summary>
    public int VisibleBannerCount => BannerInfoList?.Count(banner => banner.BannerId > 0) ?? 0;

    /// <summary>By the id of the player's character.</summary>
    public Dictionary<long, CharaBonus> CharaBonuses { get; } = [];

    public List<MasterDungeon> EventDungeons { get; private set; } = [];

    public void OnReceiveSchoolLogin(SchoolLoginApiResponse response)
    {
        ItemManager.UpdateItemsData(response);
        StampManager.Set(response.UserEnableStamps);
        NewsId = response.MasterNewsId;
        UserIdHash = response.UserIdHash;
        var setting = response.UserSetting;
        (Birthday, CanMessage) = (setting.Birthday, setting.CanMessage);
        (StopperFlag, ParentalFlag) = (setting.StopperFlag, setting.ParentalFlag);
        CompleteHonoraryTitleIds = response.CompletedHonoraryTitleIds;
        unlockedCharaIds.Clear();
        foreach (var id in response.UserUnlockPlayerCharacters)
            EntryUnlockCharaId(id);

        if (informedNewsId < NewsId && response.User.TutorialStatus >= TutorialEnd)
            PanelBattle.InformationManager.Play("お知らせが更新されました", InformationType.Admin, 3, JingleType.News, OnInformNews);
        PopupNewsURL.Clear();
        PopupNewsURL.AddRange(response.PopupNewsUrls ?? []);
        PolicyAgreement = response.PolicyAgreement;

        (preBannerInfoList, BannerInfoList) = (BannerInfoList, response.BannerInfoList ?? []);
        EventDungeons = response.EventDungeons;
        UpdateExpiredBannerCheck();
        UpdateCharaBonuses();
    }

    /// <summary>The player's own record and things have been taken over.</summary>
    public void OnReceiveQuests(SchoolLoginApiResponse response)
    {
        QuestManager.UpdateMasterOpenQuest(response.MasterOpenQuests);
        QuestManager.UpdateMasterScenario(response.MasterScenarios);
        QuestManager.SetResumeQuests(response.UserOpenQuests ?? []);
        EventCheckManager.UpdateNextCheckTime(response);
    }

    /// <summary>Event of the first banner that gives its bonuses, or −1.</summary>
    public int GetBonusEventId() => BannerInfoList?.Find(BannerInfoExtensions.IsBeforeEnd)?.EventId ?? -1;

    /// <summary>Event of the first banner that is still shown, or −1.</summary>
    public int GetBonusDurationEventId() => BannerInfoList?.Find(BannerInfoExtensions.IsBeforeClose)?.EventId ?? -1;

    public bool IsBonusEventSeason() => BannerInfoList?.Exists(BannerInfoExtensions.IsBeforeEnd) ?? false;

    /// <summary>The last login brought other events than the one before.</summary>
    public bool IsCrossingEvent() =>
        (BannerInfoList, preBannerInfoList) is ({ } now, { } before)
        && (now.Count != before.Count || now.Exists(banner => !before.Exists(old => old.EventId == banner.EventId)));

    /// <summary>Only the first banner that has bonuses counts.</summary>
    public void UpdateCharaBonuses()
    {
        CharaBonuses.Clear();
        if (BannerInfoList?.Find(banner => banner.IsBeforeEnd() && banner.UserCharacterActiveBonusGroups is [_, ..]) is not { } banner)
            return;
        foreach (var group in banner.UserCharacterActiveBonusGroups)
            CharaBonuses[group.UserCharaId] =
                new CharaBonus(group.UserCharaId, banner.EventId, [.. group.ActiveBonusGroupIds.Select(FindBonus).OfType<Bonus>()]);
    }

    /// <summary>What the running event gives to whoever wears these pieces: of each effect the strongest.</summary>
    public List<Bonus> FindEquipmentBonuses(IEnumerable<int> equipmentIds)
    {
        List<Bonus> bonuses = [];
        foreach (var piece in equipmentIds.Select(MasterDataManager.I.GetMasterDataEquipment).OfType<MasterEquipment>()
                     .Where(piece => piece.EventId == GetBonusEventId()))
            foreach (var group in MasterDataManager.I.MasterBonusGroups.Values.Where(group => group.GroupId == piece.EquipmentBonusGroupId))
                if (ReadBonus(group) is { } bonus
                    && !bonuses.Exists(other => other.EnchantEffectId == bonus.EnchantEffectId && other.Value > bonus.Value))
                {
                    bonuses.RemoveAll(other => other.EnchantEffectId == bonus.EnchantEffectId);
                    bonuses.Add(bonus);
                }

        return bonuses;
    }

    /// <summary>Waits for the end of the banner that goes first.</summary>
    public void UpdateExpiredBannerCheck()
    {
        expiredBannerCheck?.Stop();
        var now = TimeManager.I.UtcNow();
        var ends = BannerInfoList?.Select(banner => banner.EndAt).Where(end => TimeManager.HasLimit(end) && end >= now).ToList();
        expiredBannerCheck = ends is [_, ..] ? Run(StartExpiredBannerCheck(ends.Min())) : null;
    }

    static Bonus? FindBonus(int groupId) => MasterDataManager.I.MasterBonusGroups.Get(groupId) is { } group ? ReadBonus(group) : null;

    static Bonus? ReadBonus(MasterBonusGroup group) =>
        MasterDataManager.I.MasterEnchantEffects.Get(group.EnchantEffectId) is { } effect
        && MasterDataManager.I.MasterEnchantEffectInfos.Get(effect.InfoId) is { } info
            ? new Bonus(effect.Id, group.EnchantEffectArg / 10000f, group.Desc, info.IconId)
            : null;

    /// <summary>The player reads of the news, and the phone rings for them.</summary>
    void OnInformNews()
    {
        Remember(InformedNewsIdKey, informedNewsId = NewsId);
        if (LocalPlayer.Hud() is { } hud)
            hud.PlayCallingSmartphoneApp(SmartPhoneButtonFlag.News);
    }

    IEnumerator StartExpiredBannerCheck(DateTime expiredAt)
    {
        while (TimeManager.I.UtcNow() < expiredAt)
            yield return null;
        UpdateCharaBonuses();
        ExpireBonusAction?.Invoke();
    }
}
