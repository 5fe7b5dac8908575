using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// A talk about a quest: the player's character steps up to the person, who offers the quest, tells how it stands, or thanks for it.
public sealed partial class NPCAIController
{
    const float ApproachTime = 0.6f;

    /// <summary>From the person to the player's character, and from there to its partner.</summary>
    static readonly Vector2 PlayerDistance = new(-2.5f, 0);

    static readonly Vector2 PartnerDistance = new(1.5f, 0);

    /// <summary>From the player's character to the middle of the view.</summary>
    static readonly Vector2 ViewOffset = new(1.3f, -2.2f);

    TalkCamera? view;

    /// <summary>Where the player's character stands in a talk.</summary>
    Vector2 Meeting => Owner.GetPosition2D() + PlayerDistance;

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <summary>Nothing is left but to hand things over.</summary>
    public static bool IsClearableQuest(UserOpenQuest userOpenQuest, MasterOpenQuest quest) =>
        quest.TargetParams.Zip(userOpenQuest.QuestProgress).All(static target =>
            target.First.TargetType == TargetType.DeliverItem || target.Second <= 0);

    /// <summary>However the talk goes, the player gets everything back.</summary>
    IEnumerator UpdateMainNpcQuest(Character player, int npcId, UserOpenQuest open, MasterOpenQuest quest)
    {
        using var curtain = FieldCurtain.Draw(this, fadeOutCharas: true, Owner);
        try
        {
            yield return GlobalDataManager.I.UpdateAvailableFastTravelIds(true);
            view = new TalkCamera();
            yield return Approach(player, view);
            yield return Discuss(open, quest, npcId);
            AwaitLogo();
        }
        finally
        {
            view?.Dispose();
            if (this != null)
                StartNpcVistrelSystem();
        }
    }

    /// <summary>Nobody can talk to the person again before the quest's logo is gone.</summary>
    void AwaitLogo()
    {
        SetActivePopupButtonController(false);
        UIManager.I.WaitForQuestEffect(() => SetActivePopupButtonController(true));
    }

    /// <summary>The player's character walks up, and the view closes in on both.</summary>
    IEnumerator Approach(Character player, TalkCamera camera)
    {
        var (from, place) = (player.GetPosition2D(), Meeting);
        camera.MoveTo(place + ViewOffset, ApproachTime, Ease.Linear);
        if (PartnerController.Partner.Alive() is { } partner)
            partner.MoveController.PlayAutoMove(new Vector3(from.X > place.X ? place - PartnerDistance : place + PartnerDistance, 0));
        yield return new WaitForCallback(done => player.MoveController.PlayAutoMove(
            new Vector3(place, 0), new MoveController.AutoMoveParam { CompleteDirectionLeft = false, FarDistance = 1 }, done));
        StopNpcVistrelSystem();
        Owner.IsLeft = true;
        player.StateParam.SkillId = 0;
    }

    IEnumerator Discuss(UserOpenQuest open, MasterOpenQuest quest, int npcId)
    {
        if (quest.QuestCategory == QuestCategory.Story)
            return TellStory(open, quest, npcId);
        if (open.QuestState == QuestState.Acceptable)
            return Offer(open, quest);
        return quest.FinishType == QuestFinishType.Talk && IsClearableQuest(open, quest)
            ? Collect(open, quest, npcId)
            : QuestInformationDialog.OpenDialog(open, closeMode: true).Attend();
    }

    IEnumerator TellStory(UserOpenQuest open, MasterOpenQuest quest, int npcId)
    {
        if (open.QuestState == QuestState.Acceptable)
        {
            yield return Tell(quest.StartMessageId);
            var start = Quests.StartQuest(quest.Id, npcId);
            yield return start;
            if (start.Response is null)
                yield break;
        }

        yield return FinishQuest(quest, npcId, null);
    }

    IEnumerator Offer(UserOpenQuest open, MasterOpenQuest quest)
    {
        if (quest.StartType == QuestStartType.Talk)
            yield return Tell(quest.StartMessageId);
        var decision = QuestUpdateState.None;
        yield return QuestInformationDialog.OpenDialog(open, onClose: state => decision = state).Attend();
        if (decision == QuestUpdateState.Start)
            yield return Quests.StartQuestAndEffect(quest.Id, quest.StartNpcId);
    }

    /// <summary>Takes what the quest asks for, if the player gives it.</summary>
    IEnumerator Collect(UserOpenQuest open, MasterOpenQuest quest, int npcId)
    {
        List<ConsumeItem>? given = null;
        if (QuestManager.IsDeliver(quest))
        {
            yield return PanelQuestDeliverDialog.Ask(open, quest, things => given = things);
            if (given is null)
                yield break;
            yield return CommonEventAction.PlayDeliverAction(given, UserManager.I.MyUser.MainChara, Owner);
        }

        yield return FinishQuest(quest, npcId, given);
    }

    /// <summary>A quest that follows at once takes the place of the praise.</summary>
    IEnumerator FinishQuest(MasterOpenQuest quest, int npcId, List<ConsumeItem>? given)
    {
        yield return Tell(quest.FinishMessageId);
        yield return Quests.Report(quest, npcId, given, static answer =>
            Quests.GetMasterOpenQuest(answer.MessageLog?.QuestId ?? 0) is not { StartType: QuestStartType.ForceTalk });
    }

    /// <summary>A talk; 0 for none. The player sees the field as always afterwards.</summary>
    IEnumerator Tell(int messageId) => view!.Tell(messageId, Meeting + ViewOffset);
}
