namespace Engine;

/// <summary>One choice in the list of a <see cref="Dropdown"/>.</summary>
[Needs(typeof(RectTransform))]
public sealed class DropdownRow : Component, IClick
{
    Dropdown? owner;
    int index;

    [Stored] public Label? Label;

    /// <summary>Shown at the value of now.</summary>
    [Stored] public SceneObject? Mark;

    public void OnPointerClick(PointerEvent e)
    {
        if (owner == null)
            return;
        owner.Close();
        if (index >= 0)
            owner.Value = index;
    }

    internal void Show(Dropdown dropdown, int at, string text, bool chosen)
    {
        (owner, index) = (dropdown, at);
        if (Label != null)
            Label.Text = text;
        if (Mark != null)
            Mark.Active = chosen;
        Object.Active = true;
    }
}
