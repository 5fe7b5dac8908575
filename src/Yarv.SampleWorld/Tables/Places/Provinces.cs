using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The provinces and the areas that quests and dungeons belong to.</summary>
static class Provinces
{
    public static IReadOnlyList<MasterProvince> Rows =>
    [
        new() { Id = Fields.Plain, Name = "はらっぱ", NameInEnglish = "Harappa", BgId = Fields.Plain, Type = 1 },
        new() { Id = Fields.Highland, Name = "ノート高原", NameInEnglish = "Notebook Highland", BgId = Fields.Highland, Type = 1 },
        new() { Id = Fields.Eve, Name = "前夜祭", NameInEnglish = "Festival Eve", BgId = Fields.Eve, Type = 2 },
    ];

    /// <summary>Without dates of its own, an event begins anew each month.</summary>
    public static IReadOnlyList<ProvinceSchedule> Events => [new() { ProvinceId = Fields.Eve }];

    public static IReadOnlyList<MasterArea> Areas =>
    [
        new() { Id = 1, Name = "学園とはらっぱ", ProvinceId = Fields.Plain },
        new() { Id = 2, Name = "池と森", ProvinceId = Fields.Plain },
        new() { Id = 3, Name = "ノート高原", ProvinceId = Fields.Highland },
    ];
}
