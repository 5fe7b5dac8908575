using Engine;

namespace Yarv;

/// <summary>A piece of equipment.</summary>
public sealed class CharacterEditEquipButton : CharacterEditButtonBase
{
    [Stored] public EquipIconBase EquipIcon;
}
