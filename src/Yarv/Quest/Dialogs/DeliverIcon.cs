/*
 * Shows one requirement of a delivery and can turn it into the ConsumeItem that is handed over. It
 * stands either for a number of like things, through SetThings, or for a single piece of
 * equipment, through SetPiece; both end in Show, which decides whether there is enough. The dialog
 * reads IsPossibleDeliver from it and answers its taps.
 */
using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One thing that a quest asks for: how many of it, and how many the player has.</summary>
public sealed class DeliverIcon : Component
{
    [Stored] public RectTransform IconRoot;
    [Stored] public Label ItemName;
    [Stored] public Label ConsumeCountText;
    [Stored] public Label PossessionCountText;

    /// <summary>Shown when there is enough.</summary>
    [Stored] public Image EnoughMark;

    int needNum;

    public Action<DeliverIcon>? OnTouch { get; set; }

    public int ItemId { get; private set; }

    /// <summary>The piece of equipment that goes; 0 for none.</summary>
    public long PieceId { get; private set; }

    public bool IsPossibleDeliver { get; private set; }

    /// <summary>
    /// Value has two meanings: the id of the piece for equipment, otherwise the number needed. Five
    /// herbs give 5, while piece 812 gives 812.
    /// </summary>
    public ConsumeItem ConsumeItem => new() { ItemId = ItemId, Value = PieceId != 0 ? PieceId : needNum };

    public void OnTouchAction() => OnTouch?.Invoke(this);

    public void SetThings(int itemId, int needed) => Show(itemId, needed, GlobalDataManager.I.ItemManager.GetDeliverable(itemId));

    public void SetPiece(int equipmentId, long pieceId)
    {
        PieceId = pieceId;
        Show(equipmentId, 1, pieceId == 0 ? 0 : 1);
    }

    /// <summary>
    /// Swaps the piece for another of the same kind, so the item id has to be set already.
    /// </summary>
    public void SetPiece(long pieceId) => SetPiece(ItemId, pieceId);

    void Show(int itemId, int needed, int held)
    {
        // Exchanging a piece keeps the item id, and a second icon would otherwise be put on top of
        // the first.
        if (itemId != ItemId)
            IconButton.CreateIcon(IconRoot, icon => icon.SetUpIcon(ItemIds.Amount(itemId), IconButtonMode.NONE));
        (ItemId, needNum, IsPossibleDeliver) = (itemId, needed, held >= needed);
        ItemName.Text = MessageManager.I.GetItemName(itemId, 1);
        ConsumeCountText.Text = Paint(needed);
        // Capped at the need: 7 held of 5 needed shows 5.
        PossessionCountText.Text = Paint(System.Math.Min(held, needed));
        EnoughMark.Enabled = IsPossibleDeliver;
    }

    /// <summary>
    /// Reads IsPossibleDeliver, so Show has to set that before it paints. If there is too little,
    /// both numbers turn red.
    /// </summary>
    string Paint(int number)
    {
        var text = number.ToString();
        return IsPossibleDeliver ? text : $"<color=#ff0000>{text}</color>";
    }
}
