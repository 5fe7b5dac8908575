namespace Yarv;

/// <summary>What stands for a quest on its button and its cursors.</summary>
public enum QuestIconType
{
    Enemy = 0,
    Craft = 1,
    Human = 2,

    /// <summary>It hasn't been taken yet.</summary>
    QuestionMark = 3,
}
