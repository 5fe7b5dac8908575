/*
 * Builds two shared settings once per run: a base colour for each of four pupils, and six
 * gradients, top and bottom, for element text. The party's status window uses Setting for its head
 * strip, and the edit header gives Elements to its status view.
 */
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>What stands for pupils and elements.</summary>
static class CharacterColours
{
    /// <summary>The colour of each pupil, light enough for dark letters.</summary>
    public static CharacterBaseColorSetting Setting { get; } = new()
    {
        Name = "CharacterBaseColor",
        ColorSettings =
        [
            .. new[] { (Pupils.Hinata, 0xFFD9A8u), (Pupils.Sota, 0xC2E8FFu), (Pupils.Tsumugi, 0xFFD3E4u), (Pupils.Riku, 0xC9EC95u) }.Select(entry =>
            {
                // Single throws when an id is missing from Pupils.All or stands there twice, so
                // each pupil listed here must exist just once. The colour is stored under
                // BaseCharacter, not under the Id.
                var pupil = Pupils.All.Single(one => one.Id == entry.Item1);
                return new CharacterBaseColorSetting.BaseCharacterColorSetting
                {
                    BaseCharacterId = pupil.BaseCharacter, CharaName = pupil.Name, Color = Palette.Rgb(entry.Item2).ToColor(),
                };
            }),
        ],
    };

    /// <summary>For letters on dark ground.</summary>
    public static ElementTextColorSetting Elements { get; } = new()
    {
        Name = "ElementTextColor",
        GradationSettings =
        [
            .. new (uint Top, uint Bottom)[]
            {
                (0xFFFFFF, 0xFFFFFF), (0xFFD3C6, 0xFF8E78), (0xCDEBFF, 0x7CC4FA), (0xDDF7C8, 0x98DA7C), (0xFFF3BC, 0xFFD45C), (0xE6DBFF, 0xB79DFA),
            }.Select(static element => new ElementTextColorSetting.GradationSetting
            {
                Top = Palette.Rgb(element.Top).ToColor(), Bottom = Palette.Rgb(element.Bottom).ToColor(),
            }),
        ],
    };
}
