/*
 * Lets the player pick a set number of pieces, and hands their ids to the caller after a
 * confirmation. Open stores the request and starts Prepare, which captures the background, opens
 * the panel and fills the rows. A tapped row reports to OnTouchContent, which keeps selectedIds
 * and the counter in step. The visit ends through OnTouchComplete or OnTouchClose, which call
 * onEnterAction or onCancelAction and then close. The object is deactivated after closing and its
 * rows are kept, so the same panel can be opened again.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Lets the player pick the pieces of equipment that are to be used up.</summary>
[Template("PanelEquipmentSelect")]
public sealed class PanelEquipmentSelect : PanelBase
{
    const double MoveTime = 0.2;
    const float ClosedSize = 0.01f;

    static readonly Color TooFew = new(0.74f, 0.23f, 0.28f);

    [Stored] public BlurredStage BackGround;
    [Stored] public RectTransform MainTransform;
    [Stored] public Label TitleText;
    [Stored] public Label AnnounceText;
    [Stored] public Label SelectedText;

    /// <summary>A row, and where the rows stand.</summary>
    [Stored] public EquipmentSelectContent EquipmentContent;
    [Stored] public RectTransform ContentRoot;

    readonly List<EquipmentSelectContent> rows = [];
    IReadOnlyList<UserEquipment> userEquipments = [];
    List<long> selectedIds = [];
    int needNum;
    /// <summary>
    /// Colour of the counter once enough pieces are picked.
    /// </summary>
    Color enough;
    Action<List<long>>? onEnterAction;
    Action? onCancelAction;

    /// <param name="equipments">All of one kind. Those that are worn for their looks aren't offered.</param>
    /// <param name="characters">Of the player, who may wear some.</param>
    /// <param name="onEnter">Gets the ids of the pieces in the order in which they were picked.</param>
    /// <param name="onCompleteOpen">Runs when the panel has begun to open.</param>
    public void Open(
        string title, string announce, int selectNum, IReadOnlyList<UserEquipment> equipments, MasterEquipment masterEquipment,
        IReadOnlyList<UserCharacter> characters, Action<List<long>> onEnter, Action? onCancel = null, Action? onCompleteOpen = null)
    {
        (TitleText.Text, AnnounceText.Text) = (title, announce);
        (needNum, userEquipments, selectedIds) = (selectNum, equipments, []);
        (onEnterAction, onCancelAction) = (onEnter, onCancel);
        ShowCount();
        // Run by UIManager, since the panel's own object has been inactive since OnCreated or the
        // last close.
        UIManager.I.Run(Prepare(masterEquipment, characters, onCompleteOpen));
    }

    /// <returns>Whether the piece is picked now.</returns>
    public bool OnTouchContent(long id)
    {
        // Remove does the unpicking: if it finds the id, the result is false and nothing is added.
        // With needNum 2 and ids 7 and 9 picked, touching 7 leaves 9 and returns false, then
        // touching 11 adds it and returns true. Touching 12 now changes nothing and returns false,
        // as the number is full.
        var isPicked = !selectedIds.Remove(id) && selectedIds.Count < needNum;
        if (isPicked)
            selectedIds.Add(id);
        ShowCount();
        return isPicked;
    }

    public void OnTouchClose()
    {
        if (!IsOpened)
            return;
        onCancelAction?.Invoke();
        Close();
    }

    public void OnTouchComplete()
    {
        if (!IsOpened)
            return;
        if (selectedIds.Count < needNum)
        {
            UIManager.I.OpenDialog("選択個数が足りません", DialogType.Yes);
            return;
        }

        // One grown piece among the picked ones is enough for the stronger warning.
        var hasGrown = userEquipments.Any(piece => selectedIds.Contains(piece.Id) && EnchantUtils.GetTotalEnchantSlotLevel(piece) > 0);
        var question = hasGrown
            ? "<color=red>強化済みの装備</color>を消費しようとしています\nよろしいでしょうか？"
            : "装備を消費しようとしています\nよろしいですか？";
        // The ids are handed over in the dialog's callback, not before. The caller gets the
        // panel's own list; the next Open starts a new one instead of clearing it.
        UIManager.I.OpenDialog(question, DialogType.YesCancel, () =>
        {
            onEnterAction?.Invoke(selectedIds);
            Close();
        });
    }

    /// <summary>Whoever opened the panel waits for one of the two answers.</summary>
    public override void OnPressBackKey() => OnTouchClose();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Read before ShowCount first recolours the label. Read later, it could pick up the colour
        // for too few.
        enough = SelectedText.Colour;
        Object.Active = false;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        // Starting size for the tween of CreateOpenTween, which grows the window to 1.
        MainTransform.LocalScale = new Vector3(ClosedSize);
    }

    protected override Tween CreateOpenTween() => Move(1, 1);

    protected override Tween CreateCloseTween() => Move(0, ClosedSize);

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // Waits for the end of the tween, or the fading and shrinking wouldn't be seen.
        Object.Active = false;
    }

    IEnumerator Prepare(MasterEquipment masterEquipment, IReadOnlyList<UserCharacter> characters, Action? onCompleteOpen)
    {
        // Input stays locked until the coroutine ends, also when it leaves early.
        using var input = InputLocker.Hold(this);
        // Captured before Open, so that the panel isn't in its own background.
        yield return BackGround.Capture();
        if (this == null)
            yield break;
        Open();
        FillRows(masterEquipment, characters);
        onCompleteOpen?.Invoke();
    }

    void FillRows(MasterEquipment masterEquipment, IReadOnlyList<UserCharacter> characters)
    {
        var offered = userEquipments.Where(static piece => !piece.IsFashion).ToList();
        // Rows are only ever added. If 5 exist and 3 pieces are offered, none is created and the
        // last 2 are switched off below.
        while (rows.Count < offered.Count)
            rows.Add(Instantiate(EquipmentContent, ContentRoot));
        for (var i = 0; i < rows.Count; i++)
        {
            rows[i].Object.Active = i < offered.Count;
            // The wearer is null if none of the characters has the piece's EquipedCharaId.
            if (i < offered.Count)
                rows[i].Setup(this, offered[i], masterEquipment, characters.FirstOrDefault(character => character.Id == offered[i].EquipedCharaId));
        }
    }

    void ShowCount()
    {
        // With 1 of 3 picked it reads 1/3 in the warning colour, and 3/3 brings back the normal
        // one.
        SelectedText.Text = $"{selectedIds.Count}/{needNum}";
        SelectedText.Colour = selectedIds.Count < needNum ? TooFew : enough;
    }

    /// <summary>
    /// Fade and scaling are joined and take equally long, so they end together.
    /// </summary>
    Tween Move(float alpha, float size) => new TweenSequence()
        .Append(BackGround.Picture.FadeTo(alpha, MoveTime))
        .Join(MainTransform.ScaleTo(size, MoveTime));
}
