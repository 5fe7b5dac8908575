using System;
using Engine;

namespace Yarv;

/// <summary>The stories of one kind that are under way, below their heading.</summary>
public sealed class NotebookSection : Component
{
    /// <summary>Shown while there are none. A section without a note is hidden then.</summary>
    [Stored] public SceneObject? Note;

    public void Clear()
    {
        if (Note != null)
            Note.Active = true;
        Object.Active = Note != null;
    }

    /// <summary>The latest stands first.</summary>
    public AdventureNotebookQuestGroupButton Add(Func<RectTransform, AdventureNotebookQuestGroupButton> make)
    {
        Object.Active = true;
        if (Note != null)
            Note.Active = false;
        var group = make((RectTransform)Transform);
        group.Transform.SiblingIndex = 1;
        return group;
    }
}
