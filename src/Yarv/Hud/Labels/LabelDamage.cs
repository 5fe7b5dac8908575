using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One number over somebody who was hit or healed. It rises, fades and goes back to its panel.</summary>
public sealed class LabelDamage : CacheableObject
{
    const float Duration = 0.6f;
    const float Rise = 200;
    const float ScaleDuration = 0.2f;
    const float FadeDuration = 0.3f;
    const float FadeDelay = 0.3f;

    static readonly Vector3 StartOffset = new(0, -50, 0);
    static readonly Vector3 CounterOffset = new(0, -20, 0);
    static readonly Vector3 CrushOffset = new(0, -150, 0);

    [Stored] public Label Label;

    /// <summary>What the element did; a child of the number.</summary>
    [Stored] public Label SubLabel;

    [Stored] public AlphaGroup CanvasGroup;

    Curve moveYCurve = new();
    BaseObject? attachedTarget;
    Vector3 offset;
    TweenSequence? animation;

    /// <summary>Null for letters without one.</summary>
    Outline? outline;

    Color usualOutline;

    /// <summary>A number with a word of its own.</summary>
    public enum LabelType
    {
        Normal,
        Crush,
    }

    public void SetupMoveYCurve(Curve curve) => moveYCurve = curve;

    /// <summary>Goes with the target, as far from it as now.</summary>
    /// <param name="startPosition">In the world of the interface.</param>
    public void SetupTarget(BaseObject? target, Vector3 startPosition)
    {
        attachedTarget = target;
        offset = target == null ? Vector3.Zero : startPosition - target!.PositionUI;
        Transform.Position = startPosition;
    }

    public void SetOffsetClear() => offset = Vector3.Zero;

    /// <param name="scale">The size that the number takes; without one, that of its efficacy.</param>
    public void Setup(
        int damageValue, HitEfficacy efficacy, ParameterEffectData.ColorType colorType, int elementDamageValue = 0,
        ElementType elementType = ElementType.None, float? scale = null)
    {
        Write(System.Math.Max(damageValue, 0).ToString(), DamageEffectUtil.GetFontColor(colorType, efficacy));
        ShowElement(elementDamageValue, elementType, efficacy);
        if (efficacy.Contains(HitEfficacy.Counter))
            SetupCounter();
        else if (scale is { } size)
            Animate(1.5f, 1, size);
        else
        {
            DamageEffectUtil.TryGetFontSize(efficacy, out var start, out var sub, out var end);
            Animate(start, sub, end);
        }
    }

    public void SetColor(Color color)
    {
        Label.Colour = color;
        CanvasGroup.Alpha = color.A;
    }

    /// <summary>Says across the target that it has guarded itself. Any lower, its name would lie behind the word.</summary>
    public void SetupGuard()
    {
        const float size = 0.65f;
        if (attachedTarget != null)
            offset = attachedTarget.CenterPositionUI - attachedTarget.PositionUI;
        UpdatePosition();
        Write("Guard!", Color.White);
        SubLabel.Object.Active = false;
        (Label.Transform.LocalPosition, Label.Transform.LocalScale) = (Vector3.Zero, new Vector3(size));
        Play(new TweenSequence().Append(Label.Transform.ScaleTo(0.6f, ScaleDuration).Ease(Ease.InQuad)));
    }

    public void SetupType(LabelType type)
    {
        if (type != LabelType.Crush)
            return;
        Write("Crush!", new Color32(40, 40, 255), Color.White);         // else a night sky would swallow the word
        Label.Transform.LocalPosition = CrushOffset;
    }

    public void Reset() => Label.Transform.LocalPosition = StartOffset;

    public override void InitForDecache()
    {
        base.InitForDecache();
        Reset();
    }

    public override void FinalForCache()
    {
        attachedTarget = null;
        animation?.Kill();
        base.FinalForCache();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        outline = Label.Get<Outline>();
        if (outline != null)
            usualOutline = outline!.Colour;
    }

    /// <summary>After the cameras have moved.</summary>
    protected override void OnLateFrame() => UpdatePosition();

    void UpdatePosition()
    {
        if (attachedTarget != null)
            Transform.Position = attachedTarget.PositionUI + offset;
    }

    /// <param name="edge">Null for the numbers' own.</param>
    void Write(string text, Color color, Color? edge = null)
    {
        Label.Text = text;
        SetColor(color);
        if (outline != null)
            outline!.Colour = edge ?? usualOutline;
    }

    void ShowElement(int damage, ElementType element, HitEfficacy efficacy)
    {
        var shows = element != ElementType.None && (damage >= 1 || efficacy.Contains(HitEfficacy.ResistElement));
        SubLabel.Object.Active = shows;
        if (!shows)
            return;
        SubLabel.Text = "+" + damage;
        (SubLabel.Colour, var edge) = DamageEffectUtil.GetElementFontColor(element);
        if (SubLabel.Get<Outline>().Alive() is { } line)
            line.Colour = edge;
    }

    void SetupCounter()
    {
        Write("Counter!!", new Color(1, 0, 0));
        Label.Transform.LocalPosition = CounterOffset;
        Label.Transform.LocalScale = Vector3.One;
        Play(Rising().Join(Label.ColourTo(new Color(0.5f, 0.5f, 0.5f), ScaleDuration)));
    }

    void Animate(float start, float sub, float end)
    {
        Label.Transform.LocalScale = new Vector3(start);
        SubLabel.Transform.LocalScale = new Vector3(sub);
        Play(Rising().Join(Label.Transform.ScaleTo(end, ScaleDuration).Ease(Ease.InQuad)));
    }

    TweenSequence Rising() =>
        new TweenSequence().Append(Label.Transform.LocalMoveTo(Axis.Y, Rise, Duration).Ease(moveYCurve));

    /// <summary>Plays a motion while the number fades.</summary>
    void Play(TweenSequence motion)
    {
        animation?.Kill();
        animation = motion.Insert(FadeDelay, CanvasGroup.FadeTo(0, FadeDuration).Ease(Ease.Linear)).On(this).OnComplete(Erase);
        Object.Active = true;
    }

    /// <summary>Labels that belong to a screen only hide.</summary>
    void Erase()
    {
        if (ParentPool is null)
            Object.Active = false;
        else
            Cache();
    }
}
