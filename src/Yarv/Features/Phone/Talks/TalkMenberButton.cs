/*
 * Fills one row of the list of people from a thread of messages. OnCreated has to come before
 * Setup, as it keeps the background's colour for rows that were read, and the thread needs at
 * least one message. Setup writes the states at once, while the face and a title from a talk file
 * follow when they are loaded. A tap hands the row itself to OnClickFunc, whose owner reads the
 * thread from it.
 */
using System;
using System.Collections;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A person who writes to the player, with what was written last.</summary>
public sealed class TalkMenberButton : Component
{
    [Stored] public RawImage CharacterIcon;
    [Stored] public Label CharacterName;
    [Stored] public SceneObject NewImage;

    /// <summary>Its colour is that of messages that were read.</summary>
    [Stored] public Image TalkMenberButtonBackGround;

    /// <summary>Tells that the last message was read.</summary>
    [Stored] public SceneObject MessageQuestingRoot;

    [Stored] public Label LastChatTalkNameText;

    /// <summary>What the quest of the last message is about.</summary>
    [Stored] public Image QuestTypeFrameImage;

    [Stored] public Image QuestTypeIconImage;

    /// <summary>By <see cref="QuestLooks"/>.</summary>
    [Stored] public Sprite[] QuestTypeIconSprits = [];

    readonly AssetHolder<Texture> icon = new();
    Color readColour;

    public Action<TalkMenberButton>? OnClickFunc { get; set; }

    public UserMessageGroup? UserMessageGroup { get; private set; }

    /// <summary>
    /// Null before Setup, and for a thread without messages.
    /// </summary>
    public MessageLog? LastLog => UserMessageGroup?.MessageLogs is [.., var last] ? last : null;

    /// <param name="baseChara">Null for somebody whom no table knows.</param>
    /// <param name="masterOpenQuest">Of the last message, or null.</param>
    public void Setup(UserMessageGroup group, MasterBaseCharacter? baseChara, MasterOpenQuest? masterOpenQuest)
    {
        UserMessageGroup = group;
        CharacterName.Text = baseChara?.TalkName ?? "";
        // Hidden until the face has been loaded, and for good if there is no character.
        CharacterIcon.Enabled = false;
        if (baseChara is not null)
            icon.LoadUI(
                AssetPath.Character.FaceIcon.Of(baseChara),
                face => (CharacterIcon.Texture, CharacterIcon.Enabled) = (face, true));
        var log = group.MessageLogs[^1];
        SetUpQuestStatus(log, masterOpenQuest);
        MessageQuestingRoot.Active = log.IsRead;
        // Looks at the whole thread, not just the last message. An unread message of a quest
        // counts only while the quest can be accepted or finished, so one whose quest is Cleared
        // doesn't light the mark.
        NewImage.Active = group.MessageLogs.Any(static message =>
            !message.IsRead && (message.QuestId == 0 || message.QuestState is QuestState.Acceptable or QuestState.Clearable));
        // Stays empty unless the quest's scenario gives a name or, failing that, the talk file
        // gives a title.
        LastChatTalkNameText.Text = "";
        if (log.QuestId > 0 && masterOpenQuest is not null
            && GlobalDataManager.I.QuestManager.GetMasterScenario(masterOpenQuest.ScenarioId) is { } scenario)
            LastChatTalkNameText.Text = scenario.Name;
        else if (log.MessageId > 0)
            Run(SetTitleName(log.MessageId));
    }

    public void OnClick() => OnClickFunc?.Invoke(this);

    protected override void OnCreated() => readColour = TalkMenberButtonBackGround.Colour;

    protected override void OnDestroyed() => icon.Release();

    void SetUpQuestStatus(MessageLog log, MasterOpenQuest? quest)
    {
        var hasQuest = quest is not null && log.QuestState is not (QuestState.None or QuestState.Cleared);
        QuestTypeFrameImage.Object.Active = hasQuest;
        if (hasQuest)
            SetQuestCategory(quest!);
        // A read row turns white too once its quest is over. With state None, a NextQuestId of 7
        // makes it white, while 0 leaves it in the read colour.
        var isOver = quest is not null && (log.QuestState == QuestState.Cleared || log.QuestState == QuestState.None && quest.NextQuestId > 0);
        TalkMenberButtonBackGround.Colour = !log.IsRead || isOver ? Color.White : readColour;
    }

    void SetQuestCategory(MasterOpenQuest quest)
    {
        // The scenario's category goes before the quest's own, which serves when no scenario is
        // found.
        var category = GlobalDataManager.I.QuestManager.GetMasterScenario(quest.ScenarioId)?.Category ?? quest.QuestCategory;
        QuestTypeFrameImage.Colour = QuestCategoryColor.GetQuestCategoryTalkColor(category);
        // GoalLook is used as the index itself, so the array needs a sprite for each value in use,
        // or this throws.
        QuestTypeIconImage.Sprite = QuestTypeIconSprits[quest.GoalLook];
    }

    IEnumerator SetTitleName(int talkId)
    {
        // Held until the title has been read from the text, then released when the routine ends.
        using var file = new TalkFile();
        yield return file.Load(talkId);
        LastChatTalkNameText.Text = ChatScript.FindTitle(file.Text);
    }
}
