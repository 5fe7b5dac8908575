namespace Yarv.WebAPI.Model;

/// <summary>What unlocks a line of a profile or a voice.</summary>
[ModelEnum]
public enum ProfileReleaseCond
{
    InitialRelease = 0,
    CharacterGrade = 1,
    ClearQuestId = 2,
}
