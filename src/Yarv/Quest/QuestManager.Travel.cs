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

    readonly AssetHolder<AreaFastTravelData> areaFastTravelDataLoader = new();
    bool useFastTravel;

    public IWaitable LoadAreaFastTravelData(int provinceId)
    {
        var names = AssetPath.AreaFastTravelData;
        return areaFastTravelDataLoader.Load(names.Of(provinceId));
    }

    /// <summary>Offers the ride if it saves any way.</summary>
    public void QuestFastTravel(UserOpenQuest quest)
    {
        if (EventManager.I.PlayingEventId == QuestFastTravelEventId)
        {
            GlobalDataManager.I.Run(Ride(LessonStop));
            return;
        }

        if (useFastTravel || areaFastTravelDataLoader.Asset is not { } map || UserManager.I.MyUserModel is not { TutorialStatus: >= TravelUnlocked }
            || LocalPlayer.MainChara() is not { CurrentStateType: not CharacterStateType.SkillAttack } player || player.IsDead()
            || Navigation() is not { } navigation || navigation.GoalOf(quest.QuestId) is not { } target)
            return;
        var open = GlobalDataManager.I.AvailableFastTravelIds.GetValueOrDefault(GlobalDataManager.I.CurrentProvinceID) ?? [];
        if (map.GetNearFastTravelObject(target, open) is not { } stop)
            Tell(MessageKey.QUESTWARP_NOTFOUND_FASTTRAVEL);
        else if (map.GetDistance(player.GetPosition2D(), target) <= stop.Distance)
            Tell(MessageKey.QUESTWARP_NEAR_USER);
        else
            GlobalDataManager.I.Run(Ride(stop.FastTravelId));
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
