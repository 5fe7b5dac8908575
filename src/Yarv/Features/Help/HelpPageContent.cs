using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A page of the help dialog: a heading over a text, or over a picture with its caption.</summary>
public sealed class HelpPageContent : BehaviourBase
{
    [Stored] public Label SubTitle;
    [Stored] public RawImage? TextureObject;
    [Stored] public Label TextObject;
    [Stored] public Label? SubHelpTextObject;

    readonly AssetHolder<Texture> textureAsset = new();

    /// <param name="onComplete">The page can be shown.</param>
    public void SetUp(HelpFileData data, Action? onComplete = null)
    {
        SubTitle.Text = data.SubTitleName;
        Show(TextureObject, false);
        Show(TextObject, false);
        Show(SubHelpTextObject, false);
        switch (data.PageType)
        {
            case HelpPageType.TEXT:
                TextObject.Text = data.HelpValue;
                Show(TextObject, true);
                onComplete?.Invoke();
                break;
            case HelpPageType.TEXTURE:
                ShowCaption(data.HelpSubText);
                LoadPicture(data.HelpValue, onComplete);
                break;
            case HelpPageType.MOVIE:
                ShowCaption(data.HelpSubText);
                onComplete?.Invoke();
                break;
        }
    }

    protected override void OnDestroyed() => textureAsset.Release();

    static void Show(Component? part, bool shown)
    {
        if (part != null)
            part.Object.Active = shown;
    }

    void ShowCaption(string text)
    {
        if (text == "" || SubHelpTextObject == null)
            return;
        SubHelpTextObject.Text = text;
        Show(SubHelpTextObject, true);
    }

    /// <summary>Without its picture a page still has its heading and caption.</summary>
    void LoadPicture(string name, Action? onComplete) =>
        textureAsset.Load(
            AssetPath.Help.HelpTextureOf(name),
            picture =>
            {
                if (TextureObject != null)
                {
                    TextureObject.Texture = picture;
                    Show(TextureObject, true);
                }

                onComplete?.Invoke();
            },
            _ => onComplete?.Invoke());
}
