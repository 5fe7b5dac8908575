namespace Engine;

/// <summary>Something that a player sets or writes in. An <see cref="AlphaGroup"/> above can keep the player's hands off it.</summary>
[Needs(typeof(RectTransform))]
public abstract class Control : Component
{
    [Stored] public bool Interactable = true;

    public RectTransform RectTransform => (RectTransform)Transform;

    /// <summary>Changes are told to others, but not while a template is being built.</summary>
    protected bool TellsChanges => !Object.IsTemplate;

    protected bool TakesInput => Interactable && Get<AlphaGroup>(Scope.Parents) is not { TotalInteractable: false };
}
