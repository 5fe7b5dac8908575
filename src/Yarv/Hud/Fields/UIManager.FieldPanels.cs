/*
 * Holds the panels over field and battle, with methods to create, find, close and release them.
 * Each FieldPanel is a lasting place whose Panel is null while nothing is in it, so callers check
 * for null or get a routine that waits. Opening the food panel, showing a place name and labelling
 * a character take several frames, and each checks again after its wait, because things may have
 * changed meanwhile. The name view has its own asset holder instead of a place and is released
 * separately.
 */
using System;
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

// The panels over field and battle, each in its place, so that everybody finds them here. Callers put up with absent ones.
public sealed partial class UIManager
{
    readonly FieldPanel<PanelBase> dabpad = new("PanelDabpad");
    readonly FieldPanel<PanelBase> eventLog = new("PanelEventLog");
    readonly FieldPanel<PanelBase> labelDamage = new("PanelLabelDamage");
    readonly FieldPanel<PanelBase> characterInformation = new("PanelCharacterInformation");
    readonly FieldPanel<PanelBase> selectCharacters = new("PanelSelectCharacters");
    readonly FieldPanel<PanelBase> targetNavi = new("PanelTargetNavi");
    readonly FieldPanel<PanelBase> questTarget = new("PanelQuestTarget");
    readonly FieldPanel<PanelBase> chat = new("PanelChat");
    readonly FieldPanel<PanelBase> food = new("PanelFood");
    readonly FieldPanel<PanelBase> eventPanel = new("PanelEvent");
    readonly AssetHolder<SceneObject> fieldNameViewAsset = new();
    PanelBase? fieldNameView;
    /// <summary>
    /// The latest wish of the player. OpenFood sets it and CloseFoodPanel clears it, also while the
    /// panel is still loading.
    /// </summary>
    bool isFoodWanted;

    /// <summary>Runs when a battle is over; panels that stay take back what belonged to it.</summary>
    public event Action? BattleEnded;

    public PanelBase? PanelDabpad => dabpad.Panel;

    public PanelBase? PanelEventLog => eventLog.Panel;

    public PanelBase? PanelLabelDamage => labelDamage.Panel;

    public PanelBase? PanelCharacterInformation => characterInformation.Panel;

    public PanelBase? PanelSelectCharacters => selectCharacters.Panel;

    public PanelBase? PanelTargetNavi => targetNavi.Panel;

    public PanelBase? PanelQuestTarget => questTarget.Panel;

    public PanelBase? PanelChat => chat.Panel;

    public PanelBase? PanelFood => food.Panel;

    public PanelBase? PanelEvent => eventPanel.Panel;

    /// <summary>Signs on things of the field may show.</summary>
    public bool FieldObjectUIVisibility { get; set; } = true;

    /// <summary>Walls may say that nobody passes.</summary>
    public bool BlockWallMessageVisibility { get; set; } = true;

    /// <summary>The pad stays for as long as the game runs, hidden until a scene shows it.</summary>
    public AssetBundleLoading CreateDabpad() => dabpad.Create(static panel =>
    {
        (panel as IDabpad)?.OnTouchUp(default, isTap: false);
        panel.Object.Active = false;
    });

    public AssetBundleLoading CreateEventLog() => eventLog.Create();

    public AssetBundleLoading CreatePanelDamageLabel() => labelDamage.Create();

    /// <summary>
    /// Activate switches the panel on once it is made. Places created without a callback are left
    /// as Create makes them.
    /// </summary>
    public AssetBundleLoading CreateCharacterInformation() => characterInformation.Create(Activate);

    public AssetBundleLoading CreatePanelSelectCharacters() => selectCharacters.Create(Activate);

    public AssetBundleLoading CreateChatPanel() => chat.Create();

    public AssetBundleLoading CreateFoodPanel() => food.Create();

    public AssetBundleLoading CreateEventPanel() => eventPanel.Create(Activate);

    public AssetBundleLoading CreateTargetNavi(Action? onComplete = null) => targetNavi.Create(panel => Activate(panel, onComplete));

    public AssetBundleLoading CreatePanelQuestTarget(Action? onComplete = null) => questTarget.Create(panel => Activate(panel, onComplete));

    public void DestroyDabpad() => dabpad.Release();

    public void ReleaseEventLog() => eventLog.Release();

    public void ReleaseLabelDamage() => labelDamage.Release();

    public void ReleaseCharacterInformation() => characterInformation.Release();

    public void ReleasePanelTargetNavi() => targetNavi.Release();

    public void ReleasePanelQuestTarget() => questTarget.Release();

    public void ReleaseChatPanel() => chat.Release();

    public void ReleaseFoodPanel() => food.Release();

    public void ReleaseEventPanel() => eventPanel.Release();

    public Routine OpenFoodPanel() => Run(OpenFood());

    /// <summary>Also one that is still loading stays closed.</summary>
    public void CloseFoodPanel()
    {
        // Closing the place alone wouldn't hold back a panel that is yet to come; OpenFood reads
        // this flag after loading.
        isFoodWanted = false;
        food.Close();
    }

    /// <summary>Whatever the player has open at the lower edge gives way.</summary>
    public void CloseBottomPanels()
    {
        chat.Close();
        CloseFoodPanel();
    }

    /// <summary>
    /// Goes through CloseFoodPanel, so that an opening still under way is called off too.
    /// </summary>
    public void OnDead() => CloseFoodPanel();

    public Routine CreateFieldNameView(string fieldName, string fieldUnderName) => Run(ShowFieldName(fieldName, fieldUnderName));

    public void DestroyFieldNameView()
    {
        // The view may be missing, because loading failed or nothing was shown yet. The template
        // is released in either case, and the next name loads it again.
        if (fieldNameView != null)
            DestroyPanel(fieldNameView);
        fieldNameView = null;
        fieldNameViewAsset.Release();
    }

    /// <summary>Puts level and name over a character as soon as their panel is there.</summary>
    public Routine CreateLabelLevelAndName(Component attachChara, bool isUser) => Run(AttachLabel(attachChara, isUser));

    public void CleanupBattle()
    {
        (characterInformation.Panel as ICharacterInformation)?.CleanupBattle();
        // Subscribers are told even if there is no information panel to clean up.
        BattleEnded?.Invoke();
        CloseErrorDialog();
    }

    /// <summary>The panels themselves go with their canvas.</summary>
    void ReleaseFieldPanels()
    {
        // A new place must be added to this list by hand, or its template isn't released here. The
        // place of the waves is declared with their code.
        FieldPanel<PanelBase>[] places =
            [dabpad, eventLog, labelDamage, characterInformation, selectCharacters, targetNavi, questTarget, chat, food, eventPanel, waveEvent];
        foreach (var place in places)
            place.ReleaseTemplate();
        fieldNameViewAsset.Release();
    }

    static void Activate(PanelBase panel) => panel.Object.Active = true;

    static void Activate(PanelBase panel, Action? onComplete)
    {
        // Activated first, so that the callback finds the panel switched on.
        Activate(panel);
        onComplete?.Invoke();
    }

    IEnumerator OpenFood()
    {
        // Set before loading, so that a close during the load has the last word.
        isFoodWanted = true;
        if (food.Panel == null)
            yield return food.Create();
        // Creating can end without a panel; then there is nothing to open.
        if (food.Panel == null)
            yield break;
        // If CloseFoodPanel ran during the load, the flag is false by now and the fresh panel is
        // shut at once instead of opened.
        if (isFoodWanted)
            food.Panel.Open();
        else
            food.Panel.CloseImmediate();
    }

    IEnumerator ShowFieldName(string name, string underName)
    {
        // A second call during a load waits for it here and then uses the same template instead of
        // loading it twice.
        while (fieldNameViewAsset.IsLoading)
            yield return null;
        if (!fieldNameViewAsset.HasAsset)
            yield return fieldNameViewAsset.LoadUITemplate("FieldName");
        // Without a template or a panel the name is left out, and no error is raised here.
        if (!fieldNameViewAsset.HasAsset || CreatePanelToMain<PanelBase>(fieldNameViewAsset) is not { } panel)
            yield break;
        // Remembered so that DestroyFieldNameView can find it.
        fieldNameView = panel;
        if (panel is IFieldNameView view)
            (view.FieldNameText.Text, view.FieldNameUnderText.Text) = (name, underName);
        panel.Open();
    }

    IEnumerator AttachLabel(Component character, bool isUser)
    {
        // Looks again each frame until the panel is both there and active. There is no time limit,
        // so the routine waits on for as long as the panel is missing.
        while (characterInformation.Panel is not { Object.Active: true })
            yield return null;
        // The character may have gone during the wait.
        if (character != null)
            (characterInformation.Panel as ICharacterInformation)?.CreateLabelLevelAndName(character, isUser);
    }
}
