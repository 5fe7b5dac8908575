using Yarv.WebAPI.Model;

namespace Yarv;

public static class BattleTypeName
{
    static readonly string[] Names = ["なし", "戦闘", "支援", "防御", "回復", "万能", "生産"];

    /// <summary>Empty for a type that nobody knows.</summary>
    public static string GetBattleTypeName(BattleType type) => (int)type is >= 0 and < 7 and var index ? Names[index] : "";
}
