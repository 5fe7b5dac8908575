using System;
using System.Collections;
using System.Linq;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// Where events lead the player, and what they give him to do.
public sealed partial class EventManager
{
    /// <summary>Seconds that a room has for an answer.</summary>
    const double AnswerTime = 5;

    /// <param name="isNoEventEffect">Without a ride.</param>
    /// <param name="onComplete">Always runs.</param>
    public static void MoveFastTravel(int travelId, bool isNoEventEffect, Action onComplete) =>
        MmoManager.I.FastTravelTaxi(travelId, isNoEventEffect ? FastTravelEventType.None : FastTravelEventType.Taxi, _ => onComplete());

    /// <summary>Opens a stop of a province that the player hasn't seen yet, and brings him there.</summary>
    public static IEnumerator MoveNextProvince(int travelId, int provinceId)
    {
        var release = NetworkManager.Request(new TravelReleaseFastTravelApi { Param = { OpenTravelId = travelId, ProvinceId = provinceId } });
        yield return release;
        if (release.Failed)
            yield break;
        yield return AddArrivalProvince(provinceId);
        yield return new Dravik.WaitForCallback(done => MoveFastTravel(travelId, true, done));
    }

    public static IEnumerator AddArrivalProvince(int provinceId) => NetworkManager.Request(
        new TravelAddArrivalProvinceApi { Param = { ProvinceId = provinceId } },
        static answer => GlobalDataManager.I.ArrivalProvinces = answer.UserArrivalProvinces);

    /// <summary>Closes the event's room behind the player. A room that doesn't answer ends at the title.</summary>
    public static IEnumerator LeaveEventDungeon()
    {
        ExitMap.Send(MmoManager.I.MainRoom);
        var isClosed = false;
        CloseEventRoom.Send(() => isClosed = true);
        for (var end = Clock.RealTime + AnswerTime; !isClosed; )
        {
            if (Clock.RealTime > end)
            {
                UIManager.I.OpenTqxErrorDialog("", true);
                yield break;
            }

            yield return null;
        }

        MmoManager.I.ReturnMMOField();
    }

    /// <summary>Puts one of the player's weapons that nobody holds into a character's hands, for good.</summary>
    /// <param name="weaponId">0 for bare hands.</param>
    public static IEnumerator SetCharacterWeapon(Human human, int weaponId)
    {
        if (human.DataSet.UserCharacter is not { } record)
            yield break;
        long weapon = 0;
        if (weaponId != 0)
        {
            var latest = NetworkManager.Request(new QuestLatestItemsApi { Param = { ItemIds = [weaponId] } });
            yield return latest;
            if (latest.Response is not { } answer)
                yield break;        // better the present weapon than none
            var unworn = answer.UserEquipments?.Where(static one => one is { EquipedCharaId: 0, IsFashion: false });
            weapon = unworn?.LastOrDefault(one => one.EquipmentId == weaponId)?.Id ?? 0;
        }

        var worn = new UserCharaEquip { WeaponId = weapon, HeadId = record.Head?.Id ?? 0, BodyId = record.Body?.Id ?? 0 };
        var equip = NetworkManager.Request(new CharaEquipApi { Param = { UserCharaId = record.Id, UserCharaEquips = worn } });
        yield return equip;
        if (equip.Response is not null)
            yield return UserManager.I.MyUser.UpdateCharacters();
    }
}
