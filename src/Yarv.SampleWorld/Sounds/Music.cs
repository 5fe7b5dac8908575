/*
 * Maps the names of background music to tunes that are composed in other classes. Several names
 * may lead to the same tune, as two do to ScreenMusic.Study.
 */
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>All background music by the name that the game asks for.</summary>
static class Music
{
    /// <summary>
    /// Also the key in Tunes, so name and entry can't drift apart.
    /// </summary>
    public const string Title = "BGM_title";

    /// <summary>Plays only in the phone.</summary>
    public const string Abilities = "BGM_skill";

    /// <summary>
    /// A name entered twice doesn't fail: the later tune silently takes its place. Filling the
    /// table reads each tune's field, so all of them are built along with it.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Tune> Tunes = new Dictionary<string, Tune>
    {
        ["BGM_school"] = HubMusic.School,
        [Title] = TitleMusic.Title,
        ["BGM_plain"] = FieldMusic.Plain,
        ["BGM_forest"] = FieldMusic.Forest,
        ["BGM_highland"] = FieldMusic.Highland,
        ["BGM_dungeon"] = FieldMusic.Dungeon,
        ["BGM_area_boss02"] = FieldMusic.Boss,
        ["BGM_area_Resistance"] = ScreenMusic.Base,
        ["BGM_cupsulemachine"] = ScreenMusic.Machine,
        ["BGM_cupsuleopen"] = ScreenMusic.Opening,
        ["BGM_00000001"] = ScreenMusic.Show,
        ["BGM_00000002"] = ScreenMusic.Result,
        ["BGM_enchance"] = ScreenMusic.Workshop,
        ["BGM_equip"] = ScreenMusic.Wardrobe,
        [Abilities] = ScreenMusic.Study,
        ["paripipo_areaboss"] = ScreenMusic.Study,
        ["BGM_talk_journey"] = ScreenMusic.Journey,
    };
}
