using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Makes a character an inhabitant of the field, with a sign over it when it has something to say.</summary>
public sealed class NpcData : Component
{
    readonly AssetHolder<SceneObject> template = new();
    NpcPopup? popup;

    bool isSilent;
    bool isOpenForTalk;

    /// <summary>The person's, in the table of people.</summary>
    public int NpcId { get; set; }

    /// <summary>Where the character belongs. One that came for an event has none.</summary>
    public NPCPoint? PointData { get; private set; }

    /// <summary>Null until it is loaded.</summary>
    public NPCQuestBalloon? QuestBalloon { get; private set; }

    public void Init(NPCPoint pointData, Character chara, PopupButtonController popupCtrl)
    {
        (PointData, NpcId) = (pointData, pointData.NpcId);
        isSilent = true;
        popupCtrl.SetActive(false);         // nobody talks to it before it has its sign
        template.LoadUITemplate("NPCQuestBalloon", loaded => MakeBalloon(loaded, chara, popupCtrl));
    }

    /// <summary>Shows what the server says of the character as soon as there is a sign for it.</summary>
    /// <param name="nonTalkFlg">The character stays silent.</param>
    public void UpdateQuestBalloon(NpcPopup data, bool nonTalkFlg)
    {
        popup = data;
        isSilent &= nonTalkFlg;
        if (QuestBalloon != null)
            Show();
    }

    protected override void OnDestroyed()
    {
        if (QuestBalloon != null)
            Destroy(QuestBalloon!.Object);
        template.Release();
    }

    void MakeBalloon(SceneObject loaded, Character chara, PopupButtonController popupCtrl)
    {
        if (UIManager.I.PanelCharacterInformation.Alive() is not { } layer)
            return;
        var balloon = Instantiate(loaded, layer.Transform).Get<NPCQuestBalloon>()!;
        balloon.Transform.SiblingIndex = 0;
        balloon.AttachCharacter(NpcId, chara, popupCtrl);
        QuestBalloon = balloon;
        if (popup is not null)
            Show();
    }

    void Show()
    {
        QuestBalloon!.SetIconImage(popup!.PopupState);
        if (isSilent || isOpenForTalk)
            return;
        isOpenForTalk = true;
        QuestBalloon.SetActiveControl(true);
    }
}
