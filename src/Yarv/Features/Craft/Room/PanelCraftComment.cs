using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A tip that points at a workshop and tells whether the player can make anything.</summary>
public sealed class PanelCraftComment : PanelBase
{
    const double PopTime = 0.1;
    const string NothingText = "作れるレシピがありません";
    const string SelectText = "作るレシピを選んで下さい";

    [Stored] public Label Text;

    /// <param name="workShop">What the tip points at.</param>
    /// <param name="isHaveItem">Something can be made there.</param>
    public void Setup(CraftTopButton workShop, bool isHaveItem)
    {
        Text.Text = isHaveItem ? SelectText : NothingText;
        MyRectTransform.Position = workShop.Transform.Position;
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        MyRectTransform.LocalScale = Vector3.Zero;
    }

    protected override Tween CreateOpenTween() => MyRectTransform.ScaleTo(1, PopTime).Ease(Ease.OutBack);

    protected override Tween CreateCloseTween() => MyRectTransform.ScaleTo(0, PopTime).Ease(Ease.InBack);
}
