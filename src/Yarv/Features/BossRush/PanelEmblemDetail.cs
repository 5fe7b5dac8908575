/*
 * Shows one emblem enlarged and, when it was opened with a UserEmblem, lets the player put it on.
 * Which Setup overload the caller picks decides this: the UserEmblem one stores the emblem and the
 * callback and then goes on through the other. OnClickSet sends the request, passes the returned
 * list to the callback and closes. Opening and closing share Grow, run towards 1 or 0.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An emblem from near. The player puts on one of his own here.</summary>
[Template("BossRush/PanelEmblemDetail")]
public sealed class PanelEmblemDetail : PanelBase
{
    const double GrowTime = 0.3;

    [Stored] public RectTransform DialogRoot;
    [Stored] public EmblemIcon EmblemIcon;
    [Stored] public Label Description;
    [Stored] public SceneObject SetButton;

    UserEmblem? owned;
    Action<List<UserEmblem>>? onSet;

    /// <summary>One of the player's own.</summary>
    /// <param name="onSet">Gets all of them once he wears it.</param>
    public IEnumerator Setup(UserEmblem emblem, Action<List<UserEmblem>> onSet)
    {
        (owned, this.onSet) = (emblem, onSet);
        // The fields are filled at once, while this iterator runs only when it is advanced, so it
        // already finds the emblem.
        return Setup(emblem.Emblem);
    }

    /// <summary>One that can be won.</summary>
    public IEnumerator Setup(Emblem emblem)
    {
        SetButton.Active = owned is not null;
        Description.Text = emblem.Description;
        (DialogRoot.LocalScale, MyCanvasGroup.Alpha) = (Vector3.Zero, 0);
        yield return EmblemIcon.Setup(emblem);
    }

    public void OnClickSet()
    {
        if (owned is not null)
            Run(SetEmblem(owned));
    }

    public void OnClickClose() => Close();

    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        // Ignored during the opening and while SetEmblem holds the input.
        if (IsOpened && !InputLocker.IsLocked)
            Close();
    }

    protected override Tween CreateOpenTween() => Grow(1);

    protected override Tween CreateCloseTween() => Grow(0);

    Tween Grow(float size) => new TweenSequence()
        .Append(DialogRoot.ScaleTo(size, GrowTime))
        .Join(MyCanvasGroup.FadeTo(size, GrowTime))
        .On(this);

    IEnumerator SetEmblem(UserEmblem emblem)
    {
        // Given back however the routine ends, the early exit included.
        using var input = InputLocker.Hold(this);
        var request = NetworkManager.Request(new RushEmblemSetApi { Param = { UserEmblemId = emblem.Id } });
        yield return request;
        // Without an answer the callback isn't called and the panel stays open.
        if (request.Response is not { } answer)
            yield break;
        onSet?.Invoke(answer.UserEmblemList);
        Close();
    }
}
