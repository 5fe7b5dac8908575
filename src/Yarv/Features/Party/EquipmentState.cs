namespace Yarv;

/// <summary>What a window tells of what a character wears.</summary>
public enum EquipmentState
{
    Battle,

    /// <summary>What is worn for its looks.</summary>
    Fashion,
}
