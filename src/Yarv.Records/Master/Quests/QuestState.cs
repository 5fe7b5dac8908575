namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum QuestState
{
    None = 0,
    Acceptable = 1,

    /// <summary>A target is still open.</summary>
    Questing = 2,

    /// <summary>The targets are met, and items must be handed over.</summary>
    Reportable = 3,

    /// <summary>The targets are met.</summary>
    Clearable = 4,

    Faildable = 5,
    Cleared = 6,
    Locked = 7,
    TimeOut = 8,
}
