using System;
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
    /// <summary>Half the height of the view during the talk.</summary>
    const float TalkCameraSize = 7;

    const float ApproachTime = 0.6f;
    const float CameraTime = 0.4f;
    const float PanelFadeTime = 0.2f;

    /// <summary>Of a talk that the player can't refuse. No logo tells of the quest that it starts.</summary>
    const int SilentQuestId = 110100503;

    /// <summary>From the person to the player's character, and from there to its partner.</summary>
    static readonly Vector2 PlayerDistance = new(-2.5f, 0);

    static readonly Vector2 PartnerDistance = new(1.5f, 0);

    /// <summary>From the player's character to the middle of the view.</summary>
    static readonly Vector2 ViewOffset = new(1.3f, -2.2f);

    static QuestManager Quests => GlobalDataManager.I.QuestManager;

    /// <summary>Nothing is left but to hand things over.</summary>
    public static bool IsClearableQuest(UserOpenQuest userOpenQuest, MasterOpenQuest quest) =>
        quest.TargetParams.Zip(userOpenQuest.QuestProgress).All(static target =>
            target.First.TargetType == TargetType.DeliverItem || target.Second <= 0);

    /// <summary>However the talk goes, the player gets everything back.</summary>
    IEnumerator UpdateMainNpcQuest(Character player, int npcId, UserOpenQuest open, MasterOpenQuest quest)
    {
        var camera = CameraManager.I.MainCamera!;
        var offset = camera.OverallOffset.Value;
        using var input = FieldInput.Lock(this);
        UserManager.I.MyUser.StartEvent(true, Owner);
        SetAside(true);
        try
        {
            yield return GlobalDataManager.I.UpdateAvailableFastTravelIds(true);
            yield return Approach(player, camera);
            yield return Discuss(open, quest, npcId);
        }
        finally
        {
            if (camera != null)
            {
                camera.EaseOverallOffset(offset);
                camera.DefaultScreenSize(CameraTime, Ease.InQuad);
            }

            SetAside(false);
            UserManager.I.MyUser.EndEvent();
            if (this != null)
                StartNpcVistrelSystem();
        }
    }

    /// <summary>Clears the screen of all that doesn't belong to the talk, or brings it back.</summary>
    static void SetAside(bool isAside)
    {
        var ui = UIManager.I;
        foreach (var panel in (PanelBase?[])[ui.PanelTargetNavi, ui.PanelQuestTarget, ui.PanelEventLog])
            if (panel != null)
                panel!.MyCanvasGroup.FadeTo(isAside ? 0 : 1, PanelFadeTime);
        if (isAside)
        {
            ui.CloseBottomPanels();
            ui.PanelCharacterInformation!.Hide();
            LocalPlayer.Hud()!.Close();
        }
        else if (LocalPlayer.Hud() is { } hud)
        {
            ui.PanelCharacterInformation!.Show();
            hud.Open();
        }
    }

    /// <summary>The player's character walks up, and the view closes in on both.</summary>
    IEnumerator Approach(Character player, GameCameraBase camera)
    {
        var (from, place) = (player.GetPosition2D(), Owner.GetPosition2D() + PlayerDistance);
        camera.SetGazed(null);
        (camera.FollowX, camera.FollowY) = (false, false);
        camera.UpdateScreenSize(TalkCameraSize, ApproachTime, Ease.Linear);
        camera.OverallOffset.Tween(place + ViewOffset - camera.BasePosition.AsVector2(), ApproachTime, Ease.Linear);
        if (PartnerController.Partner is var partner && partner != null)
            partner!.MoveController.PlayAutoMove(new Vector3(from.X > place.X ? place - PartnerDistance : place + PartnerDistance, 0));
        yield return new WaitForCallback(done => player.MoveController.PlayAutoMove(
            new Vector3(place, 0), new MoveController.AutoMoveParam { CompleteDirectionLeft = false, FarDistance = 1 }, done));
        StopNpcVistrelSystem();
        Owner.IsLeft = true;
        player.StateParam.SkillId = 0;
    }

    IEnumerator Discuss(UserOpenQuest open, MasterOpenQuest quest, int npcId)
    {
        var isNew = open.QuestState == QuestState.Acceptable;
        if (quest.QuestCategory == QuestCategory.Story)
        {
            if (isNew)
            {
                yield return Tell(quest.StartMessageId);
                yield return Quests.StartQuest(quest.Id, npcId);
            }

            yield return FinishQuest(quest, npcId, []);
        }
        else if (isNew)
            yield return Offer(quest);
        else if (quest.FinishType == QuestFinishType.Talk && IsClearableQuest(open, quest))
            yield return Collect(quest, npcId);
        else
            yield return Ask(quest, DialogType.Close);
    }

    IEnumerator Offer(MasterOpenQuest quest)
    {
        if (quest.StartType == QuestStartType.Talk)
            yield return Tell(quest.StartMessageId);
        var isTaken = false;
        yield return Ask(quest, DialogType.YesNo, () => isTaken = true);
        if (isTaken)
            yield return StartQuest(quest.Id, quest.StartNpcId);
    }

    /// <summary>Takes what the quest asks for, if the player gives it.</summary>
    IEnumerator Collect(MasterOpenQuest quest, int npcId)
    {
        var wanted = quest.TargetParams.FindAll(static target => target.TargetType == TargetType.DeliverItem);
        var isGiven = wanted.Count == 0;
        if (!isGiven)
            yield return Ask(quest, DialogType.YesNo, () => isGiven = true);
        if (isGiven)
            yield return FinishQuest(
                quest, npcId, wanted.ConvertAll(static target => new ConsumeItem { ItemId = target.TargetValue, Value = target.TargetNum }));
    }

    IEnumerator FinishQuest(MasterOpenQuest quest, int npcId, List<ConsumeItem> items)
    {
        yield return Tell(quest.FinishMessageId);
        var finish = Quests.FinishQuest(quest.Id, npcId, items);
        yield return finish;
        if (finish.Response is not { IsSuccess: true } answer)
            yield break;
        var next = answer.MasterOpenQuests?.Find(one => one.Id == answer.MessageLog?.QuestId);
        if (next is { StartType: QuestStartType.ForceTalk })
        {
            yield return Tell(next.StartMessageId);
            yield return StartQuest(next.Id, next.StartNpcId);
        }
        else
            yield return Celebrate(answer.ScenarioUpdateInfo);
    }

    IEnumerator StartQuest(int questId, int npcId)
    {
        var start = Quests.StartQuest(questId, npcId);
        yield return start;
        if (start.Response is { IsSuccess: true } answer && questId != SilentQuestId)
            UIManager.I.PlayQuestLogo(answer.ScenarioUpdateInfo);
    }

    IEnumerator Celebrate(ScenarioUpdateInfo news)
    {
        UIManager.I.PlayQuestLogo(news);
        yield return Wait.Seconds(0.5);
        if (LocalPlayer.MainChara() is not { } player)
            yield break;
        player.Emotion(0, isPlayVoice: false);
        yield return Wait.Seconds(1.5);
        if (player != null)
            player.PlayVoice(CharacterVoiceUtils.voiceIdResult);
        yield return Wait.Seconds(0.5);
    }

    /// <summary>A talk; 0 for none.</summary>
    static IWaitable Tell(int messageId) => new WaitForCallback(done => TalkManager.I.StartStory(messageId, done));

    static IWaitable Ask(MasterOpenQuest quest, DialogType type, Action? onYes = null) => new WaitForCallback(done =>
        UIManager.I.OpenDialog(quest.Flavor, type, onYes, onCompleteClose: _ => done(), title: quest.Name));
}
