/*
 * Numbers the ailments from 1 to 17 in the same order as the keys of ResistDebuff, so Poison is 1
 * in both and ElementsDown 17. Keep the two in step when adding one.
 */
namespace Yarv.WebAPI.Model;

/// <summary>The ailments that a character can resist.</summary>
[ModelEnum]
public enum ResistType
{
    None = 0,
    Poison = 1,
    Burning = 2,
    Bleed = 3,
    Curse = 4,
    Paralysis = 5,
    Bind = 6,
    Freeze = 7,
    Sleep = 8,
    Petrified = 9,
    Faint = 10,
    SpeedDown = 11,
    SkillBan = 12,
    Blind = 13,
    Confuse = 14,
    Weaken = 15,
    ParamsDown = 16,
    ElementsDown = 17,
}
