using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A tab of the craft room's lists, with marks for what is new behind it and what quests ask for.</summary>
public sealed class CraftTab : Component
{
    [Stored] public SceneObject OffTransform;
    [Stored] public SceneObject OnTransform;
    [Stored] public SceneObject NewBadge;
    [Stored] public CraftQuestNavi QuestNavi;

    /// <summary>What the list shows behind it; <see cref="ItemSubCategory.None"/> stands for all weapons.</summary>
    [Stored] public ItemSubCategory Kind;

    public void SetTabImage(bool isActive) => (OnTransform.Active, OffTransform.Active) = (isActive, !isActive);

    /// <summary>What is looked at needs no marks.</summary>
    public void SetMarks(bool isNew, QuestNaviState quest)
    {
        NewBadge.Active = isNew && !OnTransform.Active;
        QuestNavi.Setup(OnTransform.Active ? QuestNaviState.None : quest);
    }
}
