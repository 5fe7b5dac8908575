using Engine;

namespace Yarv;

/// <summary>Gives the picture beside it the colour of a character.</summary>
[Needs(typeof(Image))]
public sealed class CharacterBaseColor : Component
{
    [Stored] public CharacterBaseColorSetting ColorSetting;

    public void SetColor(int baseCharacterId) => ColorSetting.SetColor(Get<Image>()!, baseCharacterId);
}
