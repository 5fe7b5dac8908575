/*
 * Turns a quest's target into Japanese text: CreateQuestTargetName gives a single word,
 * GetTitleMessage a sentence. The sentence takes its names from the master data and colours most
 * of them through Red and Npc. Crafting and delivery also pass through Break, which puts a line
 * break into long text. Only delivery reads the quest, to tell where the items go.
 */
using System.Text.RegularExpressions;
using Yarv.WebAPI.Model;

namespace Yarv;

// What quests ask for, in one word and as a call to the player.
public sealed partial class MessageManager
{
    const string UnknownNpc = "不明なNPC";

    /// <summary>Longer lines are broken, tags not counted.</summary>
    const int LongestLine = 22;

    /// <summary>
    /// Types without an arm, None among them, give an empty text, whereas GetTitleMessage has a
    /// sentence for None.
    /// </summary>
    public static string CreateQuestTargetName(TargetType targetType) => targetType switch
    {
        TargetType.Enemy or TargetType.AllEnemy => "討伐",
        TargetType.OwnItem => "所持",
        TargetType.CollectItem or TargetType.AllCollectItem => "収集",
        TargetType.DeliverItem => "納品",
        TargetType.Gimmick => "到達",
        TargetType.TalkNpc or TargetType.EquippedTalkNpc => "会話",
        TargetType.CraftRecipe or TargetType.AllCraft => "作成",
        TargetType.ClearDungeon or TargetType.ClearDungeonGroup => "制覇",
        TargetType.ClearMultiDungeon or TargetType.ClearMultiDungeonGroup => "協力",
        TargetType.ClearWaveEvent => "WAVE戦",
        TargetType.GetCore or TargetType.GetEther or TargetType.GetRushPointTotal => "獲得",
        TargetType.ReleaseCore => "解放",
        _ => "",
    };

    /// <param name="targetValue">Id of the enemy, item, person or recipe.</param>
    /// <param name="quest">Tells where items are to be delivered.</param>
    public string GetTitleMessage(TargetType targetType, int targetValue, int targetNum, MasterOpenQuest? quest) => targetType switch
    {
        TargetType.None => "目標無し",
        TargetType.Enemy => $"{Red(Masters.MasterEnemys.Get(targetValue)?.Name)}を{targetNum}体倒そう！",
        TargetType.AllEnemy => $"敵を{targetNum}体倒そう！",
        TargetType.OwnItem => $"{Red(GetItemName(targetValue, 1))}を手に入れよう！",
        TargetType.CollectItem => $"{Red(GetItemName(targetValue, 1))}を集めよう！",
        TargetType.DeliverItem => GetDeliveryMessage(GetItemName(targetValue, 1), quest),
        TargetType.AllCollectItem => $"{targetNum}回採集しよう！",
        TargetType.Gimmick => "目的地を目指そう！",
        TargetType.TalkNpc => $"{Npc(targetValue)}に話しかけよう！",
        TargetType.EquippedTalkNpc => $"{GetItemName(targetValue, 1)}に着替えて話しかけよう！",
        TargetType.CraftRecipe => Break($"{Red(GetCraftedName(targetValue))}を作ろう！", "</color>を", "</color>を\n"),
        TargetType.AllCraft => $"クラフトで{targetNum}回作ろう！",
        TargetType.ClearDungeon or TargetType.ClearDungeonGroup => "ダンジョンをクリアしよう！",
        TargetType.ClearMultiDungeon => "協力バトルを2人以上でクリアしよう！",
        TargetType.ClearMultiDungeonGroup => "特定ダンジョンを2人以上で協力してクリアしよう！",
        TargetType.ClearWaveEvent => "WAVE戦をクリアしよう！",
        TargetType.GetCore => $"カプセルを{targetNum}個集めよう！",
        TargetType.ReleaseCore => $"カプセルを{targetNum}個解放しよう！",
        TargetType.GetEther => $"エーテルを{targetNum}手に入れよう！",
        TargetType.GetRushPointTotal => Get(MessageKey.BOSSRUSH_QUEST_NAVI, targetNum),
        _ => "",
    };

    /// <summary>
    /// A null quest or any other finish type falls to the last arm. In the talk case the item's
    /// closing tag is followed by を and the person's by に, so the break lands between the two.
    /// </summary>
    static string GetDeliveryMessage(string item, MasterOpenQuest? quest) => quest?.FinishType switch
    {
        QuestFinishType.BoardTalk or QuestFinishType.BoardPhone => Break($"{Red(item)}を掲示板に納品しよう！", "掲示板", "\n掲示板"),
        QuestFinishType.Talk => Break($"{Red(item)}を{Npc(quest.FinishNpcId)}に渡そう！", "</color>を", "</color>を\n"),
        _ => "クエストの設定がおかしいようです",
    };

    /// <summary>
    /// Goes from the recipe to the item it makes and takes that item's bare name; if either is
    /// unknown, the result is UnknownItem.
    /// </summary>
    static string GetCraftedName(int recipeId) =>
        (Masters.MasterDataRecipes.Get(recipeId) is { } recipe ? MasterName(recipe.CraftItemId) : null) ?? UnknownItem;

    static string Npc(int id) => SetColorTag(Masters.MasterNpcs.Get(id)?.Name ?? UnknownNpc, "#0000ff");

    /// <summary>
    /// An unknown name becomes an empty pair of tags, while Npc puts UnknownNpc in its place.
    /// </summary>
    static string Red(string? text) => SetColorTag(text ?? "", "#ff0000");

    /// <summary>
    /// Crafting adds five characters to the name: a name of 17 makes 22 and stays on one line, one
    /// of 18 makes 23 and breaks after を.
    /// </summary>
    static string Break(string text, string at, string broken) =>
        Tags().Replace(text, "").Length > LongestLine ? text.Replace(at, broken) : text;

    /// <summary>
    /// The match is lazy so that each tag goes by itself; a greedy one would reach from the opening
    /// tag to the closing one and leave the name out of the count.
    /// </summary>
    [GeneratedRegex("<.*?>")]
    private static partial Regex Tags();
}
