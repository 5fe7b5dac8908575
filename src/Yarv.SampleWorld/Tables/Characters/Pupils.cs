/*
 * Describes the four playable pupils once, in All, and derives their tables from it. Rows gives
 * the starting figures, and Talents the abilities with the grade at which each comes.
 * BaseCharacters, Jobs and Profiles read All too, for bodies, first jobs and profile links, so a
 * change to an entry reaches those tables as well. A new pupil needs a unique Id, because Jobs and
 * Profiles look pupils up with Single.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The pupils whom players play.</summary>
static class Pupils
{
    /// <summary>
    /// These numbers also lead the job numbers: Jobs.FirstOf turns 1 into 101.
    /// </summary>
    public const int Hinata = 1;
    public const int Sota = 2;
    public const int Tsumugi = 3;
    public const int Riku = 4;

    public sealed record Pupil(int Id, int BaseCharacter, string Picture, string Name, WeaponType Weapon, int Hp, int Atk, int Def)
    {
        public int Combo { get; init; }
        /// <summary>
        /// Its owner gets it at grade 2 and the other pupils at grade 4, so with four pupils each
        /// has eight rows from the fixed list and three from the others.
        /// </summary>
        public int Talent { get; init; }

        /// <summary>An ability that nobody else has.</summary>
        public int Gift { get; init; }

        /// <summary>In clothes.</summary>
        public Tastes Taste { get; init; }

        public int Head { get; init; }
        /// <summary>
        /// Goes into DefaultBodyId of both the body and the first job. An entry sets it only where
        /// the pupil wears something else, as Sota does.
        /// </summary>
        public int Body { get; init; } = Clothes.Uniform;
        public string Introduction { get; init; } = "";
    }

    /// <summary>
    /// The body number decides the gender: BaseCharacters takes those below 2,000,000 as female.
    /// The steps of 100 leave room for job textures, which count on from it.
    /// </summary>
    public static readonly IReadOnlyList<Pupil> All =
    [
        new(Hinata, 1000100, "hinata", "ひなた", WeaponType.Sword, 520, 100, 60)
        {
            // Tastes combine with a bitwise or, and BaseCharacters writes the combined number into
            // FavoriteTheme.
            Combo = Abilities.SwordCombo, Talent = Abilities.Healthy, Gift = Abilities.Tenacious, Taste = Tastes.Sporty | Tastes.Handmade,
            Introduction = "いつも元気な工作部員。<br />まよったら、まっすぐ進む。",
        },
        new(Sota, 2000100, "sota", "そうた", WeaponType.Spear, 500, 105, 55)
        {
            Combo = Abilities.SpearCombo, Talent = Abilities.Strong, Gift = Abilities.LastSpurt, Taste = Tastes.Sporty, Body = Clothes.Hoodie,
            Introduction = "考えるより先に走りだす。<br />ばんそうこうは、くんしょうだ。",
        },
        new(Tsumugi, 1000200, "tsumugi", "つむぎ", WeaponType.Rod, 460, 110, 50)
        {
            Combo = Abilities.RodCombo, Talent = Abilities.Focused, Gift = Abilities.Gourmet, Taste = Tastes.Arty, Head = Clothes.Beret,
            Introduction = "空ばかり見ている工作部員。<br />雲のかたちに、名前をつける。",
        },
        new(Riku, 2000200, "riku", "りく", WeaponType.Glove, 600, 110, 70)
        {
            Combo = Abilities.GloveCombo, Talent = Abilities.Sturdy, Gift = Abilities.Steady, Taste = Tastes.Arty | Tastes.Handmade,
            Introduction = "おだやかで力もち。<br />けしゴムは、さいごまで使いきる。",
        },
    ];

    /// <summary>
    /// Sp and MaxHunger are the same for all; Hp, Atk and Def come from the entry.
    /// </summary>
    public static IEnumerable<MasterPlayerCharacter> Rows => All.Select(pupil => new MasterPlayerCharacter
    {
        Id = pupil.Id,
        BaseCharaId = pupil.BaseCharacter,
        WeaponType = (int)pupil.Weapon,
        BaseParams = new BaseParam { Hp = pupil.Hp, Sp = 300, Atk = pupil.Atk, Def = pupil.Def },
        MaxHunger = 100,
    });

    /// <summary>The weapon's blows come at once, the pupil's own talent a little later, and those of the others after that.</summary>
    public static IEnumerable<WorldAbility> Talents => All.SelectMany(pupil => new WorldAbility[]
    {
        new() { PlayerCharaId = pupil.Id, AbilityId = pupil.Combo, Grade = 1 },
        new() { PlayerCharaId = pupil.Id, AbilityId = Abilities.Special(pupil.Weapon), Grade = 1 },
        new() { PlayerCharaId = pupil.Id, AbilityId = pupil.Talent, Grade = 2 },
        new() { PlayerCharaId = pupil.Id, AbilityId = Abilities.PaperStorm, Grade = 3 },
        new() { PlayerCharaId = pupil.Id, AbilityId = Abilities.DeepBreath, Grade = 3 },
        new() { PlayerCharaId = pupil.Id, AbilityId = Abilities.Collector, Grade = 3 },
        new() { PlayerCharaId = pupil.Id, AbilityId = pupil.Gift, Grade = 4 },
        new() { PlayerCharaId = pupil.Id, AbilityId = Abilities.Thrifty, Grade = 5 },
    }.Concat(All.Where(other => other != pupil).Select(other => new WorldAbility { PlayerCharaId = pupil.Id, AbilityId = other.Talent, Grade = 4 })));
}
