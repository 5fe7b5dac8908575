/*
 * Opening sets the dialog to size zero and its shade to clear, then Grow brings both to Size and
 * Darkness together; closing runs Grow back to zero. Subclasses change the look by overriding the
 * three values. From creation to destruction it listens for the lost battle.
 */
using Engine;

namespace Yarv;

/// <summary>A dialog over the field. It grows while all behind it darkens, and goes when the battle is lost.</summary>
public abstract class BattleDialog : PanelBase
{
    [Stored] public RectTransform DialogRoot;

    /// <summary>Lies over the field.</summary>
    [Stored] public Image Shade;

    /// <summary>In seconds.</summary>
    protected virtual double GrowTime => 0.2;

    protected virtual float Size => 1;

    protected virtual float Darkness => 0.5f;

    public void OnClickCancelButton() => Close();

    protected override void OnCreated()
    {
        base.OnCreated();
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.OnFailed += OnClickCancelButton;
    }

    protected override void OnDestroyed()
    {
        // The battle manager may already be gone by now.
        if (BattleSceneManager.IsValid)
            BattleSceneManager.I.OnFailed -= OnClickCancelButton;
        base.OnDestroyed();
    }

    protected override Tween CreateOpenTween()
    {
        DialogRoot.LocalScale = default;
        Shade.Colour = Shade.Colour.Faded(0);
        return Grow(Size, Darkness);
    }

    /// <summary>
    /// Sets no starting values, so a half-grown dialog shrinks from the size it has reached.
    /// </summary>
    protected override Tween CreateCloseTween() => Grow(0, 0);

    TweenSequence Grow(float size, float darkness) => new TweenSequence()
        .Append(DialogRoot.ScaleTo(size, GrowTime).Ease(Ease.OutQuad))
        .Join(Shade.FadeTo(darkness, GrowTime))
        .On(this);
}
