/*
 * Shows a reward's icon and the points it takes in a small window, which Open and Close grow and
 * shrink by tweens on Root.
 */
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A small window that tells what so many points bring.</summary>
public sealed class RankingRewardDialog : Component
{
    const double GrowTime = 0.25;

    [Stored] public RectTransform Root;
    [Stored] public IconButton RewardIcon;
    [Stored] public Label RewardText;

    public bool IsOpen => Object.Active;

    /// <summary>
    /// The item is nullable in this kind of reward, so callers must pass one that has it.
    /// </summary>
    public void Setup(RushPointReward reward) => Setup(reward.Reward!, reward.Point);

    public void Setup(RushTotalPointReward reward) => Setup(reward.Reward, reward.Point);

    public void Open()
    {
        Object.Active = true;
        // Stops a closing still under way, which would otherwise switch the object off after it
        // was opened again.
        Tween.Kill(Root);
        Root.ScaleTo(1, GrowTime).From(Vector3.Zero);
    }

    public void Close()
    {
        Tween.Kill(Root);
        // The object goes inactive only after shrinking, so IsOpen stays true for that quarter of
        // a second.
        Root.ScaleTo(0, GrowTime).OnComplete(() => Object.Active = false);
    }

    public void OnTouchClose() => Close();

    void Setup(GeneralItem reward, long points)
    {
        RewardIcon.SetUpIcon(reward, IconButtonMode.DungeonReward);
        RewardIcon.InvisibleName();
        RewardText.Text = $"{points.ToPoints()}で\n{MessageManager.I.GetItemName(reward)}";
    }
}
