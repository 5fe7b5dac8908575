/*
 * Gives UIManager its field panels as extension members, which keep their state in the Part that
 * ui.Part<Part>() returns. Creating loads a template and makes the panel, reading yields null
 * until then, and releasing destroys the panel and gives its template back. Food and the field
 * name run as routines over several frames, and they check the state again after waiting, because
 * a close or a release may come in between. When the Part itself is released, templates and the
 * field name's asset go back, but no panel is destroyed.
 */
using System;
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The panels over field and battle, each in its place, so that everybody finds them here. Callers put up with absent ones.</summary>
public static class FieldPanels
{
    extension(UIManager ui)
    {
        public PanelDabpad? PanelDabpad => ui.Part<Part>().Dabpad.Panel;

        public PanelEventLog? PanelEventLog => ui.Part<Part>().EventLog.Panel;

        public PanelLabelDamage? PanelLabelDamage => ui.Part<Part>().LabelDamage.Panel;

        public PanelCharacterInformation? PanelCharacterInformation => ui.Part<Part>().CharacterInformation.Panel;

        public PanelSelectCharacters? PanelSelectCharacters => ui.Part<Part>().SelectCharacters.Panel;

        public PanelTargetNavi? PanelTargetNavi => ui.Part<Part>().TargetNavi.Panel;

        public PanelQuestTarget? PanelQuestTarget => ui.Part<Part>().QuestTarget.Panel;

        public PanelChat? PanelChat => ui.Part<Part>().Chat.Panel;

        public PanelFood? PanelFood => ui.Part<Part>().Food.Panel;

        public PanelEventData? PanelEvent => ui.Part<Part>().Event.Panel;

        /// <summary>Signs on things of the field may show.</summary>
        public bool FieldObjectUIVisibility
        {
            get => ui.Part<Part>().ShowsSigns;
            // Only stores the flag. FieldUIPanel.FadeIn looks at it when it is called, so a sign
            // that already shows stays until somebody fades it out.
            set => ui.Part<Part>().ShowsSigns = value;
        }

        /// <summary>Walls may say that nobody passes.</summary>
        public bool BlockWallMessageVisibility
        {
            get => ui.Part<Part>().ShowsWallMessages;
            set => ui.Part<Part>().ShowsWallMessages = value;
        }

        /// <summary>The pad stays for as long as the game runs, hidden until a scene shows it.</summary>
        public AssetBundleLoading CreateDabpad() => ui.Part<Part>().Dabpad.Create(static panel => panel.Object.Active = false);

        public AssetBundleLoading CreateEventLog() => ui.Part<Part>().EventLog.Create();

        public AssetBundleLoading CreatePanelDamageLabel() => ui.Part<Part>().LabelDamage.Create();

        // Activated as soon as it is made, since AttachLabel waits for an active panel before it
        // adds a label.
        public AssetBundleLoading CreateCharacterInformation() => ui.Part<Part>().CharacterInformation.Create(Activate);

        public AssetBundleLoading CreatePanelSelectCharacters() => ui.Part<Part>().SelectCharacters.Create(Activate);

        public AssetBundleLoading CreateChatPanel() => ui.Part<Part>().Chat.Create();

        public AssetBundleLoading CreateFoodPanel() => ui.Part<Part>().Food.Create();

        public AssetBundleLoading CreateEventPanel() => ui.Part<Part>().Event.Create(Activate);

        // Calls made during one load are collected and all told at its end. If the panel exists
        // already, it is kept and the callback still runs.
        public AssetBundleLoading CreateTargetNavi(Action? onComplete = null) =>
            ui.Part<Part>().TargetNavi.Create(panel => Activate(panel, onComplete));

        public AssetBundleLoading CreatePanelQuestTarget(Action? onComplete = null) =>
            ui.Part<Part>().QuestTarget.Create(panel => Activate(panel, onComplete));

        public void DestroyDabpad() => ui.Part<Part>().Dabpad.Release();

        public void ReleaseEventLog() => ui.Part<Part>().EventLog.Release();

        public void ReleaseLabelDamage() => ui.Part<Part>().LabelDamage.Release();

        public void ReleaseCharacterInformation() => ui.Part<Part>().CharacterInformation.Release();

        public void ReleasePanelTargetNavi() => ui.Part<Part>().TargetNavi.Release();

        public void ReleasePanelQuestTarget() => ui.Part<Part>().QuestTarget.Release();

        public void ReleaseChatPanel() => ui.Part<Part>().Chat.Release();

        public void ReleaseFoodPanel() => ui.Part<Part>().Food.Release();

        public void ReleaseEventPanel() => ui.Part<Part>().Event.Release();

        // CreateFoodPanel need not come first: the routine loads an absent panel itself, and joins
        // a load that is under way.
        public Routine OpenFoodPanel() => ui.Run(ui.Part<Part>().OpenFood());

        /// <summary>Also one that is still loading stays closed.</summary>
        public void CloseFoodPanel() => ui.Part<Part>().CloseFood();

        /// <summary>Whatever the player has open at the lower edge gives way.</summary>
        public void CloseBottomPanels()
        {
            // Does nothing without a panel. Creating the chat doesn't open it, so a chat that is
            // still loading needs no remembered wish, as food does.
            ui.Part<Part>().Chat.Close();
            ui.CloseFoodPanel();
        }

        public void OnDead() => ui.CloseFoodPanel();

        public Routine CreateFieldNameView(string fieldName, string fieldUnderName) =>
            ui.Run(ui.Part<Part>().ShowFieldName(fieldName, fieldUnderName));

        public void DestroyFieldNameView() => ui.Part<Part>().HideFieldName();

        public bool IsTellingFieldName => ui.Part<Part>().IsTellingFieldName;

        /// <summary>Puts level and name over a character as soon as their panel is there.</summary>
        public Routine CreateLabelLevelAndName(Character attachChara, bool isUser) => ui.Run(AttachLabel(ui, attachChara, isUser));

        /// <summary>Shows another player's profile, once however often he is tapped, and in place of the one that is open.</summary>
        public void ShowOtherUserProfile(UserBase user)
        {
            if (ui.PanelSelectCharacters.Alive() is { } people)
                people.OnClick(user);
        }

        /// <summary>Closes the profile of another player, if one is open.</summary>
        public void ClearOtherUserProfile()
        {
            if (ui.PanelSelectCharacters.Alive() is { } people && people.OtherUserProfileWindow != null)
                people.OtherUserProfileWindow.Close();
        }

        /// <summary>Takes back what belonged to a battle that is over.</summary>
        public void CleanupBattle()
        {
            // The information and navigation panels are only told to clean up and stay in their
            // places, while the field name is destroyed and its asset released.
            ui.ClearOtherUserProfile();
            if (ui.PanelCharacterInformation != null)
                ui.PanelCharacterInformation!.CleanupBattle();
            if (ui.PanelTargetNavi != null)
                ui.PanelTargetNavi!.CleanupQuestNavi();
            ui.MessageBalloons.Cleanup();
            ui.DestroyFieldNameView();
            ui.CloseErrorDialog();
        }
    }

    static void Activate(PanelBase panel) => panel.Object.Active = true;

    /// <summary>
    /// Activates first, so that the callback already finds an active panel.
    /// </summary>
    static void Activate(PanelBase panel, Action? onComplete)
    {
        Activate(panel);
        onComplete?.Invoke();
    }

    static IEnumerator AttachLabel(UIManager ui, Character character, bool isUser)
    {
        // Asks every frame and has no time limit: without an active information panel the routine
        // goes on waiting.
        while (ui.PanelCharacterInformation.Alive() is not { Object.Active: true })
            yield return null;
        // The character may have gone during the wait.
        if (character != null)
            ui.PanelCharacterInformation!.CreateLabelLevelAndName(character, isUser);
    }

    sealed class Part : UIPart
    {
        /// <summary>
        /// Loaded for the first name and kept for the following ones, until HideFieldName or
        /// Release gives it back.
        /// </summary>
        readonly AssetHolder<SceneObject> fieldNameAsset = new();
        FieldNameview? fieldName;
        /// <summary>
        /// The latest wish, to open or to close. OpenFood reads it only after its load, so a close
        /// in between wins: opening sets true, the load runs, closing sets false, and the arriving
        /// panel gets CloseImmediate instead of Open.
        /// </summary>
        bool isFoodWanted;

        public FieldPanel<PanelDabpad> Dabpad { get; } = new("PanelDabpad");

        public FieldPanel<PanelEventLog> EventLog { get; } = new("PanelEventLog");

        public FieldPanel<PanelLabelDamage> LabelDamage { get; } = new("PanelLabelDamage");

        public FieldPanel<PanelCharacterInformation> CharacterInformation { get; } = new("PanelCharacterInformation");

        public FieldPanel<PanelSelectCharacters> SelectCharacters { get; } = new("PanelSelectCharacters");

        public FieldPanel<PanelTargetNavi> TargetNavi { get; } = new("PanelTargetNavi");

        public FieldPanel<PanelQuestTarget> QuestTarget { get; } = new("PanelQuestTarget");

        public FieldPanel<PanelChat> Chat { get; } = new("PanelChat");

        public FieldPanel<PanelFood> Food { get; } = new("PanelFood");

        /// <summary>
        /// Here the template's name differs from the panel's type; in the other places the two
        /// agree.
        /// </summary>
        public FieldPanel<PanelEventData> Event { get; } = new("PanelEvent");

        /// <summary>
        /// True from the making of the view, before its texts are written, until it is destroyed.
        /// </summary>
        public bool IsTellingFieldName => fieldName != null;

        public bool ShowsSigns { get; set; } = true;

        public bool ShowsWallMessages { get; set; } = true;

        public IEnumerator OpenFood()
        {
            isFoodWanted = true;
            if (Food.Panel == null)
                yield return Food.Create();
            // Still null if the load brought no panel or a release came meanwhile.
            if (Food.Panel == null)
                yield break;
            if (isFoodWanted)
                Food.Panel.Open();
            else
                Food.Panel.CloseImmediate();
        }

        public void CloseFood()
        {
            isFoodWanted = false;
            Food.Close();
        }

        public IEnumerator ShowFieldName(string name, string underName)
        {
            // A second call waits here for the load of the first and then uses the same asset.
            while (fieldNameAsset.IsLoading)
                yield return null;
            if (!fieldNameAsset.HasAsset)
                yield return fieldNameAsset.LoadUITemplate("FieldName");
            if (fieldName != null)
                UI.DestroyPanel(fieldName);     // a dungeon may tell its own name a little after that of its field
            // Checked again because the load may have failed, or HideFieldName may have released
            // the asset during the wait.
            if (!fieldNameAsset.HasAsset || UI.CreatePanelToMain<FieldNameview>(fieldNameAsset) is not { } panel)
                yield break;
            fieldName = panel;
            panel.Open();
            // One text per frame: a view opened in frame 10 gets its name in frame 11 and the line
            // under it in frame 12.
            foreach (var (label, text) in new[] { (panel.FieldNameText, name), (panel.FieldNameUnderText, underName) })
            {
                yield return null;      // new letters cost time, the field has just changed, and the panel shows them only after a second
                // A newer name or HideFieldName may have destroyed this view during the frame. The
                // local variable is tested, as fieldName may already hold the next view.
                if (panel == null)
                    yield break;
                label.Text = text;
            }
        }

        /// <summary>
        /// Releasing the asset makes the next ShowFieldName load it again. One that is still
        /// writing its texts finds its view gone and ends.
        /// </summary>
        public void HideFieldName()
        {
            if (fieldName != null)
                UI.DestroyPanel(fieldName);
            fieldName = null;
            fieldNameAsset.Release();
        }

        /// <summary>
        /// Unlike the single releases, this leaves the panels and the references to them as they
        /// are.
        /// </summary>
        protected internal override void Release()
        {
            // A new place has to be entered here, too, or its template is not given back with the
            // Part. The interface lets places of different panel types share one loop.
            IFieldPlace[] places =
                [Dabpad, EventLog, LabelDamage, CharacterInformation, SelectCharacters, TargetNavi, QuestTarget, Chat, Food, Event];
            foreach (var place in places)
                place.ReleaseTemplate();
            fieldNameAsset.Release();
        }
    }
}
