/*
 * Builds a card that shows items in a grid of four by four, with a label for an empty list and two
 * arrows to turn the pages. The grid, the arrows and the label are handed to the ItemListView on
 * the card, whose handlers the arrows call.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>The player's items on a card with pages.</summary>
public static class ItemLists
{
    const float CellWidth = 124;
    const float CellHeight = 132;
    const int Columns = 4;
    const int Rows = 4;

    /// <summary>A card of 536 × 640; the arrows lie below the icons.</summary>
    public static ItemListView ItemList(this Kit kit, Component parent, Place place)
    {
        var card = kit.Card(parent, place.Sized(536, 640));
        var list = card.Add<ItemListView>();
        // Four rows of 132 take 528 from 14 downwards, so the grid ends at 542 and leaves 98 for
        // the arrows.
        list.ItemListList = kit.PagingGrid(card, Place.At(8, 14, 520, Rows * CellHeight), new(CellWidth, CellHeight), Rows, Columns);
        list.NoneItemText = kit.Text(card, "アイテムがありません", Lettering.Body, Place.Fill(20, 0, 20, 90));
        kit.PageArrows(
            list.ItemListList, card, Place.BottomLeft(24, 18), Place.BottomRight(24, 18), list.OnClickPageBack, list.OnClickPageNext);
        // PageArrows puts this component on the card, so it can only be fetched after that call.
        var arrows = card.Get<UIScrollPagingGridMoveButton>()!;
        (list.PageBackButton, list.PageNextButton) = (arrows.PrevButton, arrows.NextButton);
        return list;
    }
}
