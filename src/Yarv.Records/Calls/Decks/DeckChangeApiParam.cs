/*
 * Holds the request of the deck change call: one deck number.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class DeckChangeApiParam
{
    [Key(1)] public int CurrentDeckNo { get; set; }
}
