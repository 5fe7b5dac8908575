using System.Numerics;

namespace Yarv;

/// <summary>How a logo looks and sounds.</summary>
/// <param name="Template">Below "logo/".</param>
/// <param name="Scale">Of the template on the canvas.</param>
/// <param name="Jingle">Empty for none.</param>
sealed record LogoKind(string Template, float Scale, Vector3 Position, string Jingle)
{
    /// <summary>By <see cref="LogoType"/>.</summary>
    public static readonly LogoKind[] All =
    [
        new("quest_startUI", 1, new(0, 180, 0), "JIN000"),
        new("quest_clearUI", 1, new(0, 220, 0), "JIN002"),
        new("dungeon_clearUI", 1, new(0, 220, 0), "JIN002"),
        new("Failed", 512, new(0, 0, 0), ""),
        new("logo_kuriatassei", 100, new(0, 220, 0), "JIN009"),
        new("logo_rankup_new", 50, new(0, 180, 0), "JIN008"),
        new("logo_order", 220, new(0, 0, -2), "JIN001"),
        new("logo_order", 220, new(0, 255, -2), "JIN001"),
        new("logo_order", 220, new(0, 0, 0), "JIN001"),
        new("logo_questclear", 100, new(0, 0, 0), "JIN002"),
        new("logo_bossbattle", 100, new(0, -50, -2), "JIN018"),
        new("shogo", 1, new(0, 0, 0), "JIN010"),
        new("quest_updataUI", 1, new(0, 180, 0), "JIN000"),
        new("shogo", 1, new(0, 330, 0), "JIN010"),
        new("wave_startUI", 1, new(0, 220, 0), "JIN035"),
        new("wave_start_bossUI", 1, new(0, 220, 0), "JIN035"),
        new("wave_clearUI", 1, new(0, 220, 0), "JIN036"),
        new("battle_completeUI", 1, new(0, 220, 0), "JIN034"),
        new("timeupui", 1, new(0, 70, 0), "JIN002"),
        new("logo_targethakken", 150, new(0, -150, 0), "JIN003"),
    ];
}
