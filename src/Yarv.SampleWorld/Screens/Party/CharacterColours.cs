using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>The colour that stands for each pupil, light enough for dark letters.</summary>
static class CharacterColours
{
    public static CharacterBaseColorSetting Setting { get; } = new()
    {
        Name = "CharacterBaseColor",
        ColorSettings =
        [
            .. new[] { (Pupils.Hinata, 0xFFD9A8u), (Pupils.Sota, 0xC2E8FFu), (Pupils.Tsumugi, 0xFFD3E4u), (Pupils.Riku, 0xC9EC95u) }.Select(entry =>
            {
                var pupil = Pupils.All.Single(one => one.Id == entry.Item1);
                return new CharacterBaseColorSetting.BaseCharacterColorSetting
                {
                    BaseCharacterId = pupil.BaseCharacter, CharaName = pupil.Name, Color = Palette.Rgb(entry.Item2).ToColor(),
                };
            }),
        ],
    };
}
