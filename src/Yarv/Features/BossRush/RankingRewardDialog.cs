using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A small window with one reward. Templates fill it and bind what opens it.</summary>
public sealed class RankingRewardDialog : Component
{
    const double GrowTime = 0.25;

    [Stored] public RectTransform Root;
    [Stored] public IconButton RewardIcon;
    [Stored] public Label RewardText;

    public void Open()
    {
        Object.Active = true;
        Tween.Kill(Root);
        Root.ScaleTo(1, GrowTime).From(Vector3.Zero);
    }

    public void Close()
    {
        Tween.Kill(Root);
        Root.ScaleTo(0, GrowTime).OnComplete(() => Object.Active = false);
    }

    public void OnTouchClose() => Close();
}
