namespace Yarv.WebAPI.Model;

/// <summary>Which quests want something of a kind: main quests, others or both.</summary>
[ModelEnum]
public enum QuestNaviState
{
    None = 0,
    Main = 1,
    Side = 2,
    Both = 3,
}
