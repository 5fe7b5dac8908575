using System;
using Engine;

namespace Yarv;

/// <summary>A character's values in a row of texts and icons. Copies of it make a list.</summary>
public sealed class CharacterStatusParamTexts : Component
{
    [Stored] public Label[] StatusTexts = [];
    [Stored] public Image[] StatusIcons = [];

    Action? clickAction;

    /// <summary>The copy stands beside the original and does nothing when it is clicked.</summary>
    public static CharacterStatusParamTexts Clone(SceneObject original) =>
        EngineObject.Instantiate(original, original.Transform.Parent).Get<CharacterStatusParamTexts>()!;

    public void SetParamText(int index, string str) => StatusTexts[index].Text = str;

    public void SetParamIcon(int index, Sprite sprite)
    {
        StatusIcons[index].Sprite = sprite;
        StatusIcons[index].SetNativeSize();
    }

    /// <param name="addAction">Null keeps the one before.</param>
    public void SetClickAction(Action? addAction) => clickAction = addAction ?? clickAction;

    public void OnClickButton() => clickAction?.Invoke();
}
