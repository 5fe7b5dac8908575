/*
 * Keeps one table of seasonal decorations and reads it in two ways: Rows turns it into what
 * replaces what and when, and PicturesOf names the pictures that a location needs for it. Both
 * look up the field by its id through Find.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What decorates the fields for some days of every year, in place of what stands there otherwise.</summary>
static class Seasons
{
    /// <summary>Only day and month count.</summary>
    static readonly (int Field, string Usual, string Instead, DateTime From, DateTime To)[] All =
    [
        (Fields.SchoolYard, "deco/flowerpot", "deco/wish_tree", new(2000, 7, 1), new(2000, 7, 8)),
        (Fields.SchoolYard, "deco/flowerpot", "deco/star_tree", new(2000, 12, 1), new(2000, 12, 26)),
    ];

    /// <summary>
    /// Ids come from the place in the table, from 1 up, so a new season belongs at the end if the
    /// others are to keep theirs.
    /// </summary>
    public static IEnumerable<MasterDecoGimmick> Rows => All.Select(static (season, index) => new MasterDecoGimmick
    {
        Id = index + 1,
        BeforeObject = DecorationContent.NameOf(Find(season.Field), season.Usual),
        AfterObject = DecorationContent.NameOf(Find(season.Field), season.Instead),
        StartAt = season.From,
        EndAt = season.To,
    });

    /// <summary>
    /// Compares locations, not field ids, so it covers the seasons of all fields that share the
    /// location.
    /// </summary>
    public static IEnumerable<string> PicturesOf(int location) =>
        All.Where(season => Find(season.Field).Location == location).Select(static season => season.Instead);

    /// <summary>
    /// Throws if no field has the id.
    /// </summary>
    static Fields.Field Find(int id) => Fields.All.First(field => field.Id == id);
}
