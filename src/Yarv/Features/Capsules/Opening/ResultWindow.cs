using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells about one prize. It is set up, played, and folded up again before the next one.</summary>
public abstract class ResultWindow : BehaviourBase
{
    protected const double FoldTime = 0.25;
    const double LookTime = 0.5;

    [Stored] public RectTransform Window;

    public IWaitable Close() => Window.ScaleTo(Axis.X, 0, FoldTime);

    protected override void OnCreated()
    {
        base.OnCreated();
        Fold(Window);
    }

    protected static void Fold(Transform part) => part.LocalScale = new Vector3(0, 1, 1);

    /// <summary>From nothing to its full width.</summary>
    protected static IWaitable Unfold(Transform part)
    {
        Fold(part);
        return part.ScaleTo(Axis.X, 1, FoldTime);
    }

    protected static IWaitable PopUp(Image mark)
    {
        mark.Object.Active = true;
        mark.Transform.LocalScale = Vector3.Zero;
        return mark.Transform.ScaleTo(1, FoldTime).Ease(Ease.OutBack);
    }

    /// <summary>Unfolds the window with the mark, if there is one, and counts what there are several of.</summary>
    protected IEnumerator Count(Image? mark, Label number, int amount, DevelopingResourceLoader resources)
    {
        yield return Unfold(Window);
        if (mark != null)
            yield return PopUp(mark);
        yield return Wait.Seconds(LookTime);
        if (amount > 1)
            yield return CountUp.Run(number, amount, () => resources.ItemCountSound);
    }

    protected static string WithBreaks(string text) => text.Replace("\\n", "\n");
}
