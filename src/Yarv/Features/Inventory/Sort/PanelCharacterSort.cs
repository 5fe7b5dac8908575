namespace Yarv;

/// <summary>Sorts the player's characters.</summary>
[Template("Character/PanelCharacterSort")]
public sealed class PanelCharacterSort : PanelSortBase
{
    /// <summary>As the device remembers it.</summary>
    public static CharacterSortSetting LoadSetting() => Load<CharacterSortSetting>();

    /// <param name="setting">Changes when the player has agreed.</param>
    public void OpenSort(CharacterSortSetting setting) => Edit(setting);
}
