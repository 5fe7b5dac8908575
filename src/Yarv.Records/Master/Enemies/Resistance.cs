/*
 * Gathers the resistances to weapons, elements, ailments and reactions. Each group can be null on
 * its own, so check it before reading its values.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class Resistance
{
    [Key(1)] public ResistAttack? ResistAttack { get; set; }
    [Key(2)] public ElementValues? ResistElement { get; set; }
    [Key(3)] public ResistDebuff? ResistDebuff { get; set; }
    [Key(4)] public ResistReaction? ResistReaction { get; set; }
}
