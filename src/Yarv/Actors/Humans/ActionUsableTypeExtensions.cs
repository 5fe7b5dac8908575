namespace Yarv;

public static class ActionUsableTypeExtensions
{
    /// <summary>Why it can't be done; empty for what can, and for nothing.</summary>
    public static string GetUnusableString(this ActionUsableType type) => type switch
    {
        ActionUsableType.NotEnoughSp => "SP不足",
        ActionUsableType.ForbiddenSkill => "封印",
        ActionUsableType.NoItem => "所持数0",
        _ => "",
    };
}
