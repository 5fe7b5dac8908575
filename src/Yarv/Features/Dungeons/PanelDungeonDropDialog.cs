using Engine;

namespace Yarv;

/// <summary>Lists what the player has won in this dungeon so far. One can be open at a time.</summary>
public sealed class PanelDungeonDropDialog : PanelBase
{
    const double GrowTime = 0.2;
    const float MaskAlpha = 0.5f;
    const float Size = 0.9f;

    static PanelVisit<PanelDungeonDropDialog>? visit;

    [Stored] public RectTransform DialogRoot;
    [Stored] public Image BgMask;
    [Stored] public RewardList Rewards;

    static PanelDungeonDropDialog() => World.OnReload(static () => visit = null);

    public static void OpenDialog()
    {
        if (visit is not { Waiting: true })
            visit = UIManager.I.ShowPanel<PanelDungeonDropDialog>(
                "Dungeon/PanelDungeonDropDialog", static dialog => dialog.Rewards.Show(GlobalDataManager.I.DungeonManager.AcquisitionReward));
    }

    public static void CloseDialog() => visit?.Cancel();

    public void OnClickYesButton() => Close();

    protected override Tween CreateOpenTween()
    {
        DialogRoot.LocalScale = System.Numerics.Vector3.Zero;
        BgMask.Colour = BgMask.Colour.Faded(0);
        return Grow(Size, MaskAlpha);
    }

    protected override Tween CreateCloseTween() => Grow(0, 0);

    TweenSequence Grow(float scale, float maskAlpha) => new TweenSequence()
        .Append(DialogRoot.ScaleTo(scale, GrowTime).Ease(Ease.OutQuad))
        .Join(BgMask.FadeTo(maskAlpha, GrowTime))
        .On(this);
}
