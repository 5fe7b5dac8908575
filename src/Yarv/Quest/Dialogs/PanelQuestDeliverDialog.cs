/*
 * Lets the player confirm what a delivery quest takes. Ask runs the whole exchange: it refreshes
 * the held items from the server, has SetDeliverData build one icon per requirement, waits for the
 * panel, and passes the icons' items on if isGiven was set. The icons and chosenIds are shared by
 * all steps: the first decides whether the deliver button works, the second keeps one piece of
 * equipment from filling two places.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The things that a quest asks for. The player hands them over when he has them all, and chooses which pieces of equipment go.</summary>
[Template("PanelQuestDeliverDialog")]
public sealed class PanelQuestDeliverDialog : PanelDisableInput
{
    const double GrowTime = 0.2;

    [Stored] public BlurredStage Backdrop;
    [Stored] public RectTransform DialogRoot;
    [Stored] public QuestHead Head;
    [Stored] public RectTransform DeliverParent;
    [Stored] public SceneObject DeliverIconObj;

    /// <summary>Icons and buttons, which make room for the choice.</summary>
    [Stored] public SceneObject DeliverList;
    [Stored] public YarvButton DeliverButton;
    [Stored] public PieceChoice Choice;

    readonly List<DeliverIcon> icons = [];
    /// <summary>
    /// Ids of the pieces now assigned to icons. It has to change together with an icon's PieceId.
    /// </summary>
    readonly HashSet<long> chosenIds = [];
    /// <summary>
    /// Set only by the deliver button. Closing in any other way leaves it false, and Ask then
    /// reports nothing.
    /// </summary>
    bool isGiven;

    /// <summary>Asks the server how much the player holds, and the player for it.</summary>
    /// <param name="onGiven">Gets what he gives. It isn't called if he thinks better of it.</param>
    public static IEnumerator Ask(UserOpenQuest quest, MasterOpenQuest master, Action<List<ConsumeItem>> onGiven)
    {
        // Other kinds of target and those without an item id are left out, both from the request
        // and from the dialog.
        var wanted = master.TargetParams.FindAll(static target => target is { TargetType: TargetType.DeliverItem, TargetValue: not 0 });
        var call = NetworkManager.Request(new QuestLatestItemsApi { Param = { ItemIds = wanted.ConvertAll(static target => target.TargetValue) } });
        yield return call;
        // Without an answer the dialog doesn't open and onGiven isn't called.
        if (call.Response is not { } holdings)
            yield break;
        var items = GlobalDataManager.I.ItemManager;
        // Has to come before the panel is prepared, because the icons and Preselect read what is
        // held from the ItemManager.
        items.UpdateItemData(holdings.UserItems);
        items.UpdateFoodData(holdings.UserFoods);
        items.UpdateEquipData(holdings.UserEquipments);
        PanelQuestDeliverDialog? dialog = null;
        yield return UIManager.I.PreparePanel<PanelQuestDeliverDialog>(panel =>
        {
            dialog = panel;
            return panel.SetDeliverData(master, wanted);
        }).Attend();
        if (dialog is { isGiven: true } answered)
            onGiven([.. answered.icons.Select(static icon => icon.ConsumeItem)]);
    }

    public void OnClickDeliverButton()
    {
        // Asks the icons themselves and not just the button's state, so nothing incomplete can be
        // given.
        if (!IsOpened || !icons.TrueForAll(static icon => icon.IsPossibleDeliver))
            return;
        isGiven = true;
        Close();
    }

    public void OnClickCancelButton() => Close();

    /// <summary>A piece of equipment can be exchanged for another one; of all else the player reads more.</summary>
    public void OnClickDeliverItem(DeliverIcon icon)
    {
        if (ItemRules.GetItemCategory(icon.ItemId) != ItemCategory.Equipment)
        {
            PanelItemDetail.Show(this, ItemIds.Amount(icon.ItemId));
            return;
        }

        DeliverList.Active = false;
        // The list stays hidden until the choice calls back, even if the same piece comes back.
        // The set of chosen ids goes along so that the choice can tell pieces used for other
        // places.
        Choice.Open(icon.ItemId, icon.PieceId, chosenIds, chosen =>
        {
            DeliverList.Active = true;
            if (chosen == icon.PieceId)
                return;
            // The old piece becomes free for other places before the new one is taken. For an
            // empty place PieceId is 0, and removing that does nothing.
            chosenIds.Remove(icon.PieceId);
            chosenIds.Add(chosen);
            icon.SetPiece(chosen);
            Check();
        });
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        DialogRoot.LocalScale = default;
    }

    protected override Tween CreateOpenTween() => Grow(1, Ease.OutBack);

    protected override Tween CreateCloseTween() => Grow(0, Ease.Linear);

    /// <summary>
    /// The one size serves as both scale and opacity, so dialog and backdrop reach 1 or 0 together.
    /// </summary>
    TweenSequence Grow(float size, Ease ease) => new TweenSequence()
        .Append(DialogRoot.ScaleTo(size, GrowTime).Ease(ease)).Join(Backdrop.Picture.FadeTo(size, GrowTime)).On(this);

    internal IEnumerator SetDeliverData(MasterOpenQuest master, List<TargetParam> wanted)
    {
        // Keeps the dialog invisible while it is being prepared, before OnStartOpen sets the same
        // scale.
        DialogRoot.LocalScale = default;
        DeliverIconObj.Active = Choice.Object.Active = false;
        Head.Show(master, GlobalDataManager.I.QuestManager.GetMasterScenario(master.ScenarioId));
        // Equipment gets an icon for each piece, all else one icon with a number. If three swords
        // are wanted and two are free, the third icon has piece 0, counts as missing and keeps the
        // button off.
        foreach (var target in wanted)
            if (ItemRules.GetItemCategory(target.TargetValue) == ItemCategory.Equipment)
                for (var i = 0; i < target.TargetNum; i++)
                    AddIcon().SetPiece(target.TargetValue, Preselect(target.TargetValue));
            else
                AddIcon().SetThings(target.TargetValue, target.TargetNum);
        Check();
        // Handed back for the caller to run, as the last part of the preparation.
        return Backdrop.Capture();
    }

    DeliverIcon AddIcon()
    {
        var icon = Instantiate(DeliverIconObj, DeliverParent).Get<DeliverIcon>()!;
        icon.Object.Active = true;
        icon.OnTouch = OnClickDeliverItem;
        icons.Add(icon);
        return icon;
    }

    /// <summary>A piece that nobody wears and that the player hasn't locked; 0 if there is none.</summary>
    long Preselect(int equipmentId)
    {
        // Pieces chosen for earlier icons are skipped; otherwise two places for the same equipment
        // would both get the first free piece.
        var piece = GlobalDataManager.I.ItemManager.GetEquips(equipmentId).Find(piece => PieceChoice.IsFree(piece) && !chosenIds.Contains(piece.Id));
        if (piece is null)
            return 0;
        chosenIds.Add(piece.Id);
        return piece.Id;
    }

    /// <summary>
    /// Needed after each change to an icon. With no icons at all TrueForAll is true, so the button
    /// is on.
    /// </summary>
    void Check() => DeliverButton.SetEnable(icons.TrueForAll(static icon => icon.IsPossibleDeliver));
}
