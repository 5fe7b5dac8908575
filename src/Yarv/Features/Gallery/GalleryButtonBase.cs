using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A picture or film of the gallery. Of one that the player hasn't found yet, only the number is told.</summary>
public sealed class GalleryButtonBase : Component
{
    internal const string Unknown = "????????";

    [Stored] public Label Title;
    [Stored] public Label Number;

    /// <summary>How many sheets there are, if there are several.</summary>
    [Stored] public Label Diff;

    [Stored] public Image Image;
    [Stored] public SceneObject LockObject;
    [Stored] public SceneObject NewObject;

    readonly AssetHolder<Sprite> thumbnail = new();
    Action<GalleryButtonBase>? onClick;

    public MasterGallery Data { get; private set; } = null!;

    /// <summary>The player saw it for the first time when the card was made.</summary>
    public bool IsNew { get; private set; }

    bool IsLock => LockObject.Active;

    /// <param name="entry">Null for what the player hasn't found.</param>
    public IEnumerator SetupRoutine(MasterGallery data, UserGallery? entry, Action<GalleryButtonBase> onClick)
    {
        (Data, this.onClick) = (data, onClick);
        Number.Text = $"No.{data.SerialNumber:D3}";
        Title.Text = entry is null ? Unknown : data.Title;
        LockObject.Active = entry is null;
        Image.Object.Active = entry is not null;
        Diff.Object.Active = entry is not null && data.SheetNum > 1;
        Diff.Text = $"{data.SheetNum}/{data.SheetNum}";
        SetNewImage(false);
        if (entry is null)
            yield break;

        IsNew = !entry.IsRead;
        entry.IsRead = true;
        var pictures = data.Type == (int)GalleryType.Movie ? AssetPath.Gallery.Movie : AssetPath.Gallery.Picture;
        var name = AssetPath.Gallery.GetThumbnailName(data.FileName);
        thumbnail.LoadUI(pictures.Of(name), picture => Image.Sprite = picture);
        while (thumbnail.IsLoading)
            yield return null;
        Image.Enabled = thumbnail.HasAsset;
    }

    public void SetNewImage(bool isNew) => NewObject.Active = isNew;

    public void OnClick()
    {
        if (!IsLock)
            onClick?.Invoke(this);
    }

    protected override void OnDestroyed() => thumbnail.Release();
}
