namespace Yarv;

/// <summary>Sorts the player's characters.</summary>
public sealed class PanelCharacterSort : PanelSortBase
{
    public CharacterSortSetting SortSetting => field ??= Load<CharacterSortSetting>();

    /// <summary>Opens it for the only list that there is.</summary>
    public void OpenSort() => Edit(SortSetting);
}
