/*
 * Turns the signs that ChatMembers.Arrange yields into a row of icons, each a copy of one of three
 * templates. Show doesn't wait for pictures: a face that ChatPictures hasn't loaded by then is
 * skipped, so its Load has to come first. The copies are remembered, and destroyed before the next
 * row is built.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>The faces above a chat.</summary>
public sealed class ChatMemberList : Component
{
    /// <summary>Templates; each shows itself in a copy.</summary>
    [Stored] public SceneObject FaceIcon;

    [Stored] public SceneObject OrderIcon;
    [Stored] public SceneObject MembersCounterIcon;

    readonly List<SceneObject> icons = [];

    public void Clear()
    {
        icons.ForEach(Destroy);
        icons.Clear();
    }

    /// <summary>Whoever has no face is left out.</summary>
    public void Show(ChatMembers members, ChatPictures pictures)
    {
        Clear();
        foreach (var sign in members.Arrange())
            if (sign == ChatMembers.Sign.Marker)
                Add(OrderIcon);
            else if (sign.More > 0)
                Add(MembersCounterIcon).Get<Label>(Scope.Children)!.Text = $"+{sign.More}";
            else if (pictures.FaceOf(sign.Face) is { } face)
                Add(FaceIcon).Get<RawImage>(Scope.Children)!.Texture = face;
    }

    /// <summary>
    /// The templates stay hidden, which is why Add has to switch each copy on.
    /// </summary>
    protected override void OnCreated() => FaceIcon.Active = OrderIcon.Active = MembersCounterIcon.Active = false;

    SceneObject Add(SceneObject template)
    {
        var icon = Instantiate(template, Transform);
        icon.Active = true;
        icons.Add(icon);
        return icon;
    }
}
