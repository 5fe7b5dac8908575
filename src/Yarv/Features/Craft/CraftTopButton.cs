using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The way to a workshop, with marks for what is new there and what quests ask for.</summary>
public sealed class CraftTopButton : Component
{
    [Stored] public YarvButton Button;
    [Stored] public SceneObject BadgeTransform;
    [Stored] public CraftQuestNavi QuestNavi;

    public void Setup(bool isNew, QuestNaviState state)
    {
        SetNew(isNew);
        Setup(state);
    }

    public void Setup(QuestNaviState state) => QuestNavi.Setup(state);

    public void SetNew(bool isNew) => BadgeTransform.Active = isNew;
}
