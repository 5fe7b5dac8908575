using System;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Puts an object onto the stage. A skip waits for it, so that it can go again.</summary>
public sealed class CreateTemplate : EventCall
{
    /// <summary>Path of the template's file. Its bundle is called like it, in small letters.</summary>
    [Stored] public string TemplatePass = "";

    [Stored] public FsmSceneObject CreatedObject = new();

    /// <summary>Path of the object that it hangs on; empty for none.</summary>
    [Stored] public string ParentDesignation = "";

    protected override bool CanBeSkipped => false;

    protected override void Begin(Action onEnd)
    {
        var loading = EventManager.I.LoadAsset<SceneObject>(AssetPath.OfFile(TemplatePass), template =>
        {
            var made = EngineObject.Instantiate(template);
            if (ParentDesignation.Length > 0 && World.Find(ParentDesignation) is { } parent)
            {
                made.Transform.SetParent(parent.Transform);
                made.Transform.LocalScale = Vector3.One;
            }

            EventManager.I.AnimeObjects.Add(made);
            CreatedObject.Value = made;
        });
        loading?.OnComplete(onEnd);
    }
}
