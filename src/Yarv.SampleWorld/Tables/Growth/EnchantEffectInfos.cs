using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The names under which effects are listed.</summary>
static class EnchantEffectInfos
{
    public static IReadOnlyList<MasterEnchantEffectInfo> Rows =>
    [
        new() { Id = 1, Name = "HP", IconId = 1 },
        new() { Id = 2, Name = "SP", IconId = 2 },
        new() { Id = 3, Name = "こうげき", IconId = 3 },
        new() { Id = 4, Name = "まもり", IconId = 4 },
        new() { Id = 5, Name = "コンボ", IconId = 5 },
        new() { Id = 6, Name = "カプセルエネルギー", IconId = 6 },
        new() { Id = 7, Name = "さいしゅうの早さ", IconId = 7 },
        new() { Id = 8, Name = "ひろうオンブー", IconId = 8 },
        new() { Id = 9, Name = "会心の一げき", IconId = 3 },
        new() { Id = 10, Name = "ダメージ", IconId = 5 },
    ];
}
