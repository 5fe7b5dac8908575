using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What has brought extra points in a run, and how many.</summary>
public sealed class BonusScoreContent : Component
{
    const float AwayX = 600;

    static readonly Color NameColour = new(0, 0, 1);

    /// <summary>Slides in from the right.</summary>
    [Stored] public RectTransform ContentRoot;

    [Stored] public Label BonusName;
    [Stored] public Label ScoreText;

    public void Setup(RushBonus bonus)
    {
        (BonusName.Text, BonusName.Colour) = (MasterDataManager.I.MasterRushBonuses.Get(bonus.RushBonusId)?.Desc ?? "", NameColour);
        ScoreText.Text = $"+{bonus.Point}pt";
        ContentRoot.AnchoredPosition = ContentRoot.AnchoredPosition with { X = AwayX };
    }

    /// <summary>For a run without any.</summary>
    public void Setup() => (BonusName.Text, ScoreText.Text) = ("獲得ボーナスなし", "");

    public Tween Open(double duration, double delay) => ContentRoot.AnchorTo(Axis.X, 0, duration).Ease(Ease.Linear).Delay(delay);
}
