using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A few words that hang over somebody of the field for as long as they are wanted.</summary>
public sealed class NPCFukidashiBalloon : BehaviourBase
{
    [Stored] public Label Message;

    Character owner = null!;
    Vector3 offset;

    /// <summary>Makes one that is not to be seen yet. A character that has gone meanwhile gets none.</summary>
    /// <param name="offset">From the place of balloons over the character, in canvas units.</param>
    public static void MakeFukidashi(Character owner, string message, Vector3 offset, Action<NPCFukidashiBalloon> onComplete)
    {
        var template = new AssetHolder<SceneObject>();
        template.LoadUITemplate("NPCFukidashiBalloon", loaded =>
        {
            if (owner != null)
            {
                var balloon = Instantiate(loaded, UIManager.I.MainCanvasTransform).Get<NPCFukidashiBalloon>()!;
                balloon.Transform.LocalScale = Vector3.Zero;
                balloon.Transform.SiblingIndex = 0;
                balloon.SetData(owner, message, offset);
                onComplete(balloon);
            }

            template.Release();
        });
    }

    public void SetData(Character newOwner, string message, Vector3 newOffset)
    {
        (owner, offset) = (newOwner, newOffset);
        SetMessage(message);
    }

    /// <summary>Without words there is no balloon.</summary>
    public void SetMessage(string message)
    {
        Message.Text = message;
        if (message.Length == 0)
            Transform.LocalScale = Vector3.Zero;
    }

    public bool IsOwner(Character character) => ReferenceEquals(owner, character);

    public void EnableFukidashi(Action? onComplete = null) => Transform.ScaleTo(1, 0.4).Ease(Ease.OutBack).OnComplete(onComplete);

    public void DisableFukidashi(Action? onComplete = null) => Transform.ScaleTo(0, 0.3).Ease(Ease.InBack).OnComplete(onComplete);

    public void DestroyFukidashi(Action? onComplete = null) => DisableFukidashi(() =>
    {
        onComplete?.Invoke();
        Destroy(Object);
    });

    protected override void OnLateFrame()
    {
        if (owner == null || !owner.Object.Active)
        {
            Destroy(Object);
            return;
        }

        Transform.Position = owner.BalloonPositionUI with { Z = 0 };
        Transform.LocalPosition += offset;
    }
}
