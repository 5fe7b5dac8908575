using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>One of the player's characters, to tap or to pull into the deck.</summary>
public sealed class DeckCharacterButton : DraggableScrollContentBase
{
    [Stored] public CharacterIcon CharacterIcon;

    /// <summary>The place of somebody who is in the deck.</summary>
    [Stored] public Label PartyNum;

    /// <summary>Around <see cref="PartyNum"/>.</summary>
    [Stored] public SceneObject PartyMark;

    Action? onClickFunc;

    public UserCharacter? Model { get; private set; }

    /// <param name="place">In the deck; −1 for somebody who isn't there.</param>
    public void SetUp(UserCharacter character, int place, Action onClick)
    {
        onClickFunc = onClick;
        (PartyMark.Active, PartyNum.Text) = (place >= 0, (place + 1).ToString());
        if (ReferenceEquals(Model, character))
            return;
        Model = character;
        CharacterIcon.SetUp(character);
        SetActivate(character.IsActivate != 0);
    }

    public void OnClick() => onClickFunc?.Invoke();

    protected override SceneObject CreateDragObject()
    {
        var copy = base.CreateDragObject();
        copy.Get<DeckCharacterButton>()!.CharacterIcon.OnClone(CharacterIcon);
        return copy;
    }

    /// <summary>Whoever hasn't joined stays in the list.</summary>
    void SetActivate(bool hasJoined)
    {
        IsEnableDragObject = hasJoined;
        if (hasJoined)
            CharacterIcon.SetEnable();
        else
            CharacterIcon.SetDisable();
    }
}
