/*
 * Runs the whole presentation. SetupCharacter or SetupRecipe fills its list and prepares sound and
 * background; when the panel has opened, Present turns the key, goes through friends and recipe
 * pages, and closes the panel. Each scene opens the stage, shows its balloon, waits for a tap and
 * closes the stage again. OnCreated has to record the open layout first, because OpenStage returns
 * to it.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// Presents new friends one after the other, or new recipes page by page. A key falls down and opens two strips of paper; the stage lies
/// between them. A tap goes on, and the last one closes the panel.
/// </summary>
[Template("PanelUnlockCharacter")]
public sealed partial class PanelUnlockCharacter : PanelBase
{
    /// <summary>
    /// Request and stop of the music use the same priority.
    /// </summary>
    const int BGM_PRIORITY = 15;
    const double StripTime = 0.25;
    const double KeyTime = 1.75;

    /// <summary>Canvas units from which strips and key come.</summary>
    const float Outside = 1000;

    const float AboveScreen = 800;

    /// <summary>Closed, the strips touch in the middle.</summary>
    const float Seam = 13;

    static readonly Color Dimmed = new(0.5f, 0.5f, 0.5f);

    [Stored] public BlurredStage CaptureBG;
    [Stored] public RectTransform UnlockKeyRoot;
    [Stored] public Image FlashPlane;

    /// <summary>The upper strip and the lower one, as they lie when the stage is open.</summary>
    [Stored] public RectTransform[] Borders = [];

    /// <summary>The stage, with its height when it is open.</summary>
    [Stored] public RectTransform MaskRoot;

    [Stored] public SceneObject CharacterRoot;
    [Stored] public SceneObject RecipeRoot;
    [Stored] public RectTransform BalloonRoot;
    [Stored] public SceneObject CharacterMessage;
    [Stored] public SceneObject RecipeMessage;

    (Vector2 Place, Vector3 Angles)[] openBorders = [];
    float openHeight;
    /// <summary>
    /// True only from WaitForTap until the next tap.
    /// </summary>
    bool isWaiting;

    /// <summary>
    /// Ids without a body are dropped, which is why Present may take the body as given. Order and
    /// duplicates stay. The list is filled at the call itself, before the returned steps run.
    /// </summary>
    public IEnumerator SetupCharacter(IEnumerable<int> ids)
    {
        people = [.. ids.Select(FindPerson).Where(static person => person.Body is not null)];
        return Setup(people.Count > 0);
    }

    public IEnumerator SetupRecipe(IEnumerable<int> ids)
    {
        recipes = [.. ids.Where(static id => Network.MasterDataManager.I.GetMasterRecipe(id) is not null)];
        return Setup(recipes.Count > 0);
    }

    /// <summary>
    /// A tap during an animation isn't remembered, since WaitForTap sets the flag anew.
    /// </summary>
    public void OnClick() => isWaiting = false;

    public override void OnPressBackKey() => OnClick();

    protected override void OnCreated()
    {
        base.OnCreated();
        // Must come before the strips and the mask are changed below, or the closed state would be
        // recorded as the open one.
        openBorders = [.. Borders.Select(static border => (border.AnchoredPosition, border.LocalAngles))];
        openHeight = MaskRoot.SizeDelta.Y;
        MaskRoot.SizeDelta = MaskRoot.SizeDelta with { Y = 0 };
        // The upper strip waits at (1000, 13), the lower one at (-1000, -13), both without a turn.
        for (var i = 0; i < Borders.Length; i++)
            (Borders[i].AnchoredPosition, Borders[i].LocalAngles) = (SeamOf(i) + new Vector2(i == 0 ? Outside : -Outside, 0), default);
        UnlockKeyRoot.AnchoredPosition = new Vector2(0, AboveScreen);
        FlashPlane.Transform.LocalScale = BalloonRoot.LocalScale = default;
        RecipeIcon.Object.Active = false;
    }

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        Run(Present());
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        // The sound manager may be gone already when the panel closes.
        if (SoundManager.IsValid)
            SoundManager.I.StopBGM(1, 0.5f, BGM_PRIORITY);
    }

    protected override void OnDestroyed()
    {
        // Frees the friend's assets if the panel goes in the middle of a scene.
        ReleasePerson();
        base.OnDestroyed();
    }

    static Vector2 SeamOf(int border) => new(0, border == 0 ? Seam : -Seam);

    IEnumerator Setup(bool hasAny)
    {
        // With nothing to show the panel is destroyed before any music or capture.
        if (!hasAny)
        {
            DestroyPanel();
            yield break;
        }

        (CharacterRoot.Active, RecipeRoot.Active) = (people.Count > 0, recipes.Count > 0);
        (CharacterMessage.Active, RecipeMessage.Active) = (people.Count > 0, recipes.Count > 0);
        SoundManager.I.RequestBGM("BGM_cupsulemachine", 0.25f, 0.25f, BGM_PRIORITY);
        yield return CaptureBG.Capture();
        CaptureBG.Picture.Colour = Color.White;
    }

    IEnumerator Present()
    {
        yield return TurnKey();
        // An empty list has no rounds, so friends and recipes need no case of their own.
        foreach (var (player, body) in people)
            yield return Welcome(player, body!);
        foreach (var page in recipes.Chunk(RecipesOfPage))
            yield return Show(page);
        var leaving = new TweenSequence().Append(CaptureBG.Picture.FadeTo(0, StripTime));
        // The strips leave to the sides they came from, while the background fades.
        for (var i = 0; i < Borders.Length; i++)
            leaving.Join(Borders[i].AnchorTo(Axis.X, i == 0 ? Outside : -Outside, StripTime));
        yield return leaving;
        Close();
    }

    /// <summary>
    /// Dims for 0.25 seconds, then the key falls until 2.0 while making three full turns, from 1440
    /// to 360 degrees. After a pause the flash grows from 2.25 to 2.5, and the strips meet by 2.75.
    /// </summary>
    IWaitable TurnKey()
    {
        var turning = new TweenSequence()
            .Append(CaptureBG.Picture.ColourTo(Dimmed, StripTime))
            .Callback(static () => SoundManager.I.PlayOnce(SoundType.SE, Cues.KeyTurns))
            .Append(UnlockKeyRoot.AnchorTo(Axis.Y, 0, KeyTime).Ease(Ease.OutQuad))
            .Join(UnlockKeyRoot.LocalTurnTo(new Vector3(0, 360, 15), KeyTime, Turn.Full).From(new Vector3(0, 1440, 15)).Ease(Ease.OutQuad))
            .Interval(StripTime)
            .Append(FlashPlane.Transform.ScaleTo(2.5f, StripTime).Ease(Ease.InQuad))
            .Callback(() =>
            {
                // The key disappears behind the flash at its largest. The flash then fades for two
                // seconds, which nobody waits for, while the strips come in.
                UnlockKeyRoot.Object.Active = false;
                FlashPlane.FadeTo(0, 2);
            })
            .Append(Borders[0].AnchorTo(SeamOf(0), StripTime));
        return turning.Join(Borders[1].AnchorTo(SeamOf(1), StripTime));
    }

    /// <summary>
    /// Mask and strips move together for 0.25 seconds, so the strips stay at the edges of the
    /// growing stage.
    /// </summary>
    Tween OpenStage()
    {
        var opening = new TweenSequence().Append(MaskRoot.SizeTo(Axis.Y, openHeight, StripTime));
        for (var i = 0; i < Borders.Length; i++)
            opening.Join(Borders[i].AnchorTo(openBorders[i].Place, StripTime)).Join(Borders[i].LocalTurnTo(openBorders[i].Angles, StripTime));
        return opening;
    }

    /// <summary>
    /// The balloon shrinks first, then stage and strips close together: 0.5 seconds in all.
    /// </summary>
    Tween CloseStage()
    {
        var closing = new TweenSequence().Append(BalloonRoot.ScaleTo(0, StripTime).Ease(Ease.InQuad)).Append(MaskRoot.SizeTo(Axis.Y, 0, StripTime));
        for (var i = 0; i < Borders.Length; i++)
            closing.Join(Borders[i].AnchorTo(SeamOf(i), StripTime)).Join(Borders[i].LocalTurnTo(default, StripTime));
        return closing;
    }

    Tween OpenBalloon() => BalloonRoot.ScaleTo(1, 0.5).Ease(Ease.OutBack);

    IWaitable WaitForTap()
    {
        // Set at the call, before the wait is handed out, so that the wait can't end at once.
        isWaiting = true;
        return Wait.While(() => isWaiting);
    }
}
