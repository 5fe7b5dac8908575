using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Something that a character says, to be heard with a tap.</summary>
public sealed class GalleryVoiceContent : Component
{
    [Stored] public Label NumberText;
    [Stored] public Label TitleText;
    [Stored] public SceneObject VoiceIcon;
    [Stored] public YarvButton Button;

    Action? onClick;

    /// <summary>The line's number among all that the character says.</summary>
    public static int LineOf(MasterGallery line) => int.Parse(line.FileName);

    /// <param name="offset">Lines before this one that the character's list leaves out.</param>
    public void Setup(MasterBaseCharacter character, MasterGallery line, int offset, bool isPlayable, Action<MasterGallery> onClick)
    {
        this.onClick = () => onClick(line);
        NumberText.Text = $"No.{line.SerialNumber - offset:D3}";
        TitleText.Text = isPlayable ? line.Title.Replace("{0}", character.TalkName) : GalleryButtonBase.Unknown;
        VoiceIcon.Active = Button.Enabled = isPlayable;
    }

    public void OnClick() => onClick?.Invoke();
}
