/*
 * Holds an enemy's resistance to being staggered and to being hit back.
 */
namespace Yarv.WebAPI.Model;

[Model]
public partial class ResistReaction
{
    [Key(1)] public int Stagger { get; set; }
    [Key(2)] public int HitBack { get; set; }
}
