using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The next reward, and the points that it takes; or that there is none left.</summary>
public sealed class NextRewardView : Component
{
    [Stored] public SceneObject RewardRoot;
    [Stored] public RewardItem NextRewardIcon;
    [Stored] public Label NextRewardScoreText;
    [Stored] public SceneObject NonRewardText;

    public void Setup(GeneralItem? reward, long points)
    {
        (RewardRoot.Active, NonRewardText.Active) = (reward is not null, reward is null);
        NextRewardIcon.Setup(reward);
        NextRewardScoreText.Text = points.ToPoints();
    }
}
