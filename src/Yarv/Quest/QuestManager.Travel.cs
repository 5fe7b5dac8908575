using System.Collections;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

// The ride to the stop that is next to where a quest leads.
public sealed partial class QuestManager
{
    /// <summary>Lessons have told of rides.</summary>
    const int TravelUnlocked = 110;

    /// <summary>Where the lesson on rides leads.</summary>
    const int LessonStop = 100;

    /// <summary>For less, nobody would wait for the taxi.</summary>
    const float LeastSaving = 20;

    readonly AssetHolder<AreaFastTravelData> areaFastTravelDataLoader = new();
    bool useFastTravel;

    public IWaitable LoadAreaFastTravelData(int provinceId)
    {
        var names = AssetPath.AreaFastTravelData;
        return areaFastTravelDataLoader.Load(names.Of(provinceId));
    }

    /// <summary>Whether the ride saves any way from where the player stands.</summary>
    public bool SavesWay(UserOpenQuest quest) =>
        EventManager.I.PlayingEventId == QuestFastTravelEventId || FindRide(quest) is { Refusal: null };

    /// <summary>Offers the ride if it saves any way.</summary>
    public void QuestFastTravel(UserOpenQuest quest)
    {
        if (EventManager.I.PlayingEventId == QuestFastTravelEventId)
        {
            GlobalDataManager.I.Run(Ride(LessonStop));
            return;
        }

        if (useFastTravel || UserManager.I.MyUserModel is not { TutorialStatus: >= TravelUnlocked }
            || LocalPlayer.MainChara() is not { CurrentStateType: not CharacterStateType.SkillAttack } player || player.IsDead()
            || FindRide(quest) is not { } ride)
            return;
        if (ride.Refusal is { } refusal)
            Tell(refusal);
        else
            GlobalDataManager.I.Run(Ride(ride.StopId));
    }

    /// <returns>The stop next to the quest's goal, or why there is no ride to it. Null without a goal in this province.</returns>
    (int StopId, MessageKey? Refusal)? FindRide(UserOpenQuest quest)
    {
        if (areaFastTravelDataLoader.Asset.Alive() is not { } map || LocalPlayer.MainChara() is not { } player
            || Navigation() is not { } navigation || navigation.GoalOf(quest.QuestId) is not { } target)
            return null;
        var open = GlobalDataManager.I.AvailableFastTravelIds.GetValueOrDefault(GlobalDataManager.I.CurrentProvinceID) ?? [];
        if (map.GetNearFastTravelObject(target, open) is not { } stop)
            return (0, MessageKey.QUESTWARP_NOTFOUND_FASTTRAVEL);
        var saving = map.GetDistance(player.GetPosition2D(), target) - stop.Distance;
        return (stop.FastTravelId, saving <= LeastSaving ? MessageKey.QUESTWARP_NEAR_USER : null);
    }

    static void Tell(MessageKey key)
    {
        if (!PanelBattle.InformationManager.IsPlaying)
            PanelBattle.InformationManager.Play(MessageManager.I.Get(key), InformationType.Info, 1);
    }

    IEnumerator Ride(int stopId)
    {
        useFastTravel = true;
        try
        {
            using var input = FieldInput.Lock(this);
            using var playerEvent = LocalPlayer.User()!.HoldEvent(true);
            var isWanted = false;
            yield return new WaitForCallback(done => UIManager.I.OpenDialog(
                MessageManager.I.Get(MessageKey.QUESTWARP_USE), DialogType.YesNo, () => isWanted = true, onCompleteClose: _ => done()));
            if (!isWanted)
                yield break;
            yield return MmoManager.I.WaitSendable();
            yield return new WaitForCallback(done => MmoManager.I.FastTravelTaxi(stopId, FastTravelEventType.None, _ => done()));
        }
        finally
        {
            useFastTravel = false;
        }
    }
}
