using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// What lies over the party's stage: a name for each place, the way to the deck, and the window of the member who was tapped.
/// </summary>
[Template("PanelParty")]
public sealed class PanelParty : PanelBase
{
    const double SlideTime = 0.25;

    /// <summary>Where each label comes from, beside its place.</summary>
    static readonly Vector2[] LabelOffsets = [new(-425, -50), new(425, 50), new(-425, -50)];

    static readonly Vector2 ButtonOffset = new(400, 0);

    /// <summary>Where the members are tapped, in the order of the party.</summary>
    [Stored] public SceneObject[] CharaTaps = [];

    /// <summary>What each place is called.</summary>
    [Stored] public AlphaGroup[] RoleLabels = [];

    /// <summary>Leads to the decks.</summary>
    [Stored] public AlphaGroup EditButton;

    /// <summary>Holds the way back from a member.</summary>
    [Stored] public RectTransform ReturnBackRoot;

    /// <summary>Leads to the lessons.</summary>
    [Stored] public SceneObject ClassroomButton;

    [Stored] public PartyTopStatusWindow PartyTopStatusWindow;

    Vector2[] labelPlaces = [];
    Vector2 buttonPlace;
    int memberCount = PartyMember.Count;

    /// <summary>The place that the panel belongs to.</summary>
    public SchoolSceneManagerStatePartyEdit State { get; set; } = null!;

    public void OnClickChara(int id)
    {
        if (IsOpened && State.ChangeCharaFocus(id, false))
            OnCompleteClickChara(id);
    }

    /// <summary>The camera goes to a member, or is there: his window opens.</summary>
    public void OnCompleteClickChara(int id)
    {
        UIManager.I.PanelGlobalMenu!.Close();
        PartyTopStatusWindow.CloseImmediate();
        PartyTopStatusWindow.SetUp(State.Charas[id]!, id);
        ShowWayBack(true);
        PartyTopStatusWindow.Open(this);
    }

    public void OnClickReturnBack()
    {
        if (!PartyTopStatusWindow.IsOpened || InputLocker.IsLocked)
            return;
        PartyTopStatusWindow.Close();
        State.ReturnBackDefaultScene();
        ShowWayBack(false);
        UIManager.I.PanelGlobalMenu!.Open();
    }

    public void OnClickDeckEdit()
    {
        if (IsOpened && !PartyTopStatusWindow.IsOpeningOrClosing)
            State.OnClickDeckEdit();
    }

    public void OnClickClassroom()
    {
        if (IsOpened && SchoolSceneManager.I.IsChangePossible)
            UIManager.I.PanelGlobalMenu!.StateChange<SchoolSceneManagerStateTuition>();
    }

    public void DeactiveRoleLabels()
    {
        foreach (var label in RoleLabels)
            label.Object.Active = false;
    }

    public void SetRoleActive(int id, bool isActive) => RoleLabels[id].Object.Active = isActive;

    /// <summary>Places beyond have neither name nor tap area.</summary>
    public void UpdateNumOfCharas(int count)
    {
        memberCount = count;
        for (var i = 0; i < CharaTaps.Length; i++)
            CharaTaps[i].Active = i < count;
    }

    /// <summary>Tells all about a character over the stage.</summary>
    public PanelVisit<PanelCharacterStatus> OpenStatus(UserCharacter character, int place, Action onEquip) =>
        PanelCharacterStatus.Show(character, place, onEquip).Hold(UIManager.I.PanelGlobalMenu!.InputLocker.Hold(this));

    /// <summary>Opens the equipment of a character over the stage.</summary>
    /// <param name="onEnd">Gets the characters that were saved, however the screen ends.</param>
    public PanelVisit<PanelEditCharacter> OpenEditScreen(UserCharacter character, Action<IReadOnlyCollection<UserCharacter>> onEnd) =>
        PanelEditCharacter.Show(character, onEnd).Hold(UIManager.I.PanelGlobalMenu!.InputLocker.Hold(this));

    public override void OnPressBackKey()
    {
        if (PartyTopStatusWindow.Object.Active)
            OnClickReturnBack();
        else
            SchoolSceneManager.I.OnBackKeyEvent();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ReturnBackRoot.Object.Active = false;
        labelPlaces = Array.ConvertAll(RoleLabels, static label => PlaceOf(label).AnchoredPosition);
        buttonPlace = PlaceOf(EditButton).AnchoredPosition;
        PartyTopStatusWindow.PanelParty = this;
        PartyTopStatusWindow.Object.Active = false;
    }

    protected override Tween CreateOpenTween()
    {
        var opening = new TweenSequence();
        for (var i = 0; i < RoleLabels.Length; i++)
        {
            RoleLabels[i].Object.Active = i < memberCount;
            SlideIn(opening, RoleLabels[i], labelPlaces[i], LabelOffsets[i]);
        }

        SlideIn(opening, EditButton, buttonPlace, ButtonOffset);
        return opening;
    }

    protected override Tween CreateCloseTween()
    {
        var closing = new TweenSequence();
        for (var i = 0; i < RoleLabels.Length; i++)
            SlideOut(closing, RoleLabels[i], labelPlaces[i] + LabelOffsets[i]);
        SlideOut(closing, EditButton, buttonPlace + ButtonOffset);
        return closing;
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        DeactiveRoleLabels();
    }

    static RectTransform PlaceOf(Component part) => (RectTransform)part.Transform;

    static void SlideIn(TweenSequence sequence, AlphaGroup part, Vector2 place, Vector2 offset)
    {
        (PlaceOf(part).AnchoredPosition, part.Alpha) = (place + offset, 0);
        sequence.Join(PlaceOf(part).AnchorTo(place, SlideTime).Ease(Ease.OutQuad)).Join(part.FadeTo(1, SlideTime).Ease(Ease.OutQuad));
    }

    static void SlideOut(TweenSequence sequence, AlphaGroup part, Vector2 place) =>
        sequence.Join(PlaceOf(part).AnchorTo(place, SlideTime).Ease(Ease.InQuad)).Join(part.FadeTo(0, SlideTime).Ease(Ease.InQuad));

    void ShowWayBack(bool isFocused)
    {
        ReturnBackRoot.Object.Active = isFocused;
        ClassroomButton.Active = !isFocused;
        for (var i = 0; i < CharaTaps.Length; i++)
            CharaTaps[i].Active = !isFocused && i < memberCount;
    }
}
