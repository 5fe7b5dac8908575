using Engine;

namespace Dravik;

/// <summary>Fades the graphic on its object in and out.</summary>
public sealed class UIBlinker : BehaviourBase
{
    [Stored] public float StartAlpha;
    [Stored] public float EndAlpha = 1;

    /// <summary>Seconds for one way.</summary>
    [Stored] public float Duration = 1;

    [Stored] public Ease Ease = Ease.Linear;

    /// <summary>−1 for ever.</summary>
    [Stored] public int LoopCount = -1;

    [Stored] public Loop LoopType = Loop.BackAndForth;

    protected override void OnCreated()
    {
        var graphic = Get<Graphic>()!;
        graphic.Colour = graphic.Colour.Faded(StartAlpha);
        graphic.FadeTo(EndAlpha, Duration).Ease(Ease).Loops(LoopCount, LoopType);
    }
}
