namespace Yarv;

public enum ActionUsableType
{
    Usable,
    NotEnoughSp,
    ForbiddenSkill,
    NoItem,

    /// <summary>There is no such skill.</summary>
    Null,
}
