using System;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The gallery's page of all who can be played. Those who haven't joined the player yet are grey.</summary>
public sealed class GalleryCharaList : Component
{
    [Stored] public Label ReleaseNumText;

    /// <summary>Template of a face.</summary>
    [Stored] public CharacterParameterUI Button;

    readonly List<CharacterParameterUI> buttons = [];

    /// <summary>How many have joined the player.</summary>
    public static string CountOf(List<UserCharacter> characters) => $"{characters.Count(static one => one.IsActivate > 0)}/{characters.Count}";

    public void Setup(List<UserCharacter> characters, Action<UserCharacter> onClick)
    {
        ReleaseNumText.Text = CountOf(characters);
        foreach (var character in characters)
        {
            var button = Instantiate(Button, Button.Transform.Parent);
            buttons.Add(button);
            button.Object.Active = true;
            button.SetUp(character, () => onClick(character));
        }
    }

    public void Cleanup()
    {
        foreach (var button in buttons)
            Destroy(button.Object);
        buttons.Clear();
        Object.Active = false;
    }

    protected override void OnCreated() => Button.Object.Active = false;
}
