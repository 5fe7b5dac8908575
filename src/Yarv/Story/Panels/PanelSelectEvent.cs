using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Lets the player choose one of several answers.</summary>
[Template("PanelSelectEvent")]
public sealed class PanelSelectEvent : PanelBase
{
    /// <summary>From one answer to the next, and round all of them.</summary>
    const float Spacing = 100;

    /// <summary>More than these are no choice any more.</summary>
    const int MostShown = 5;

    [Stored] public RectTransform BackGround;

    /// <summary>Copied for each answer.</summary>
    [Stored] public SceneObject SelectItem;

    /// <summary>Opens the choice. Whoever waits for it goes on when an answer has been chosen.</summary>
    public static PanelVisit<PanelSelectEvent> Open(IReadOnlyList<SelectEvent> answers) =>
        UIManager.I.ShowPanel<PanelSelectEvent>(panel => panel.Init(answers));

    /// <summary>There is no way but an answer.</summary>
    public override void OnPressBackKey()
    {
    }

    public void Init(IReadOnlyList<SelectEvent> answers)
    {
        BackGround.SizeDelta = BackGround.SizeDelta with { Y = Spacing * (System.Math.Min(answers.Count, MostShown) + 1) };
        for (var i = 0; i < answers.Count; i++)
        {
            var item = Instantiate(SelectItem, BackGround);
            item.Active = true;
            item.MakeRect().AnchoredPosition = new Vector2(0, -Spacing * (i + 1));
            item.Get<SelectItem>()!.SetEvent(answers[i], this);
        }
    }
}
