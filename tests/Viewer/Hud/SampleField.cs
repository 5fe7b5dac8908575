/*
 * Builds the scenery of a field on a background of the stage, keeps a list of the figures that
 * stand on it, and registers itself as the running battle scene. AddFigure fills the list; Cheer
 * and the delegate ClearCharacters read it, so they know just the figures added by then. Clicks to
 * move and the start and end of events do nothing here.
 */
using System;
using System.Collections.Generic;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>An evening field whose figures stand right on the canvas.</summary>
sealed class SampleField : IBattleScene
{
    static readonly (string Name, float X, float Y)[] Scenery =
    [
        ("sky", 288, 512), ("stars", 288, 160), ("sun", 400, 600), ("hills_far", 288, 700), ("school", 170, 672), ("hills_middle", 288, 710),
        ("hills_near", 288, 785), ("ground", 288, 877),
    ];

    readonly Kit kit;
    readonly Image veil;
    readonly List<(RectTransform Place, float Height)> figures = [];

    public SampleField(Stage stage)
    {
        kit = stage.Kit;
        Root = stage.MakeBackground();
        foreach (var (name, x, y) in Scenery)
            kit.Figure(Root, $"title/{name}", Place.At(x, y));
        // Made after the scenery and before AddFigure can run, so in sibling order it lies between
        // the scenery and the figures.
        veil = kit.Make<Image>(Root, "veil", Place.Fill());
        (veil.Colour, veil.Object.Active) = (new Color(0.5f, 0.5f, 0.5f, 0.5f), false);
        ClearCharacters = Clear;
        IBattleScene.Running = this;
    }

    public PanelBase? Panel => null;

    public bool IsInDungeon => false;

    public Func<Rect, float, float> ClearCharacters { get; }

    /// <summary>Behind all panels.</summary>
    public Component Root { get; }

    /// <param name="height">Of what balloons must not hide.</param>
    public RectTransform AddFigure(string picture, float x, float y, float height = 200)
    {
        var figure = kit.Figure(Root, picture, Place.At(x, y)).RectTransform;
        figures.Add((figure, height));
        return figure;
    }

    public bool OnClickMove(SchoolSceneState state, bool force = false) => false;

    public bool TryStandStill() => true;

    public void StartEvent()
    {
    }

    public void EndEvent()
    {
    }

    public void BlurView() => veil.Object.Active = true;

    public void ClearView() => veil.Object.Active = false;

    public void Cheer()
    {
        // Four loops back and forth are two hops, and the even number brings each figure down to
        // where it began.
        foreach (var (figure, _) in figures)
            figure.AnchorTo(Axis.Y, figure.AnchoredPosition.Y + 60, 0.2).Ease(Ease.OutQuad).Loops(4, Loop.BackAndForth);
    }

    float Clear(Rect balloon, float least)
    {
        foreach (var (figure, height) in figures)
        {
            var feet = figure.LocalPosition;
            // The body is a box centred on the feet: a height of 200 gives a width of 60, from 30
            // left of the feet to 30 right.
            var body = new Rect(feet.X - height * 0.15f, feet.Y, height * 0.3f, height);
            // Raises the result to what lifts the balloon over the tallest body it touches: a top
            // at 200 and a balloon at 150 give 50. If nothing overlaps, least comes back
            // unchanged.
            if (balloon.Overlaps(body))
                least = MathF.Max(least, body.Top - balloon.Y);
        }

        return least;
    }
}
