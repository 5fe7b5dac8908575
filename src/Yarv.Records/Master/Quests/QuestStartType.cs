namespace Yarv.WebAPI.Model;

[ModelEnum]
public enum QuestStartType
{
    Talk = 1,
    Phone = 2,

    /// <summary>At the quest board, with a talk.</summary>
    BoardTalk = 3,

    /// <summary>At the quest board, with a call.</summary>
    BoardPhone = 4,

    /// <summary>At once, with a talk.</summary>
    ForceTalk = 5,

    /// <summary>At once, with a call.</summary>
    ForcePhone = 6,
}
