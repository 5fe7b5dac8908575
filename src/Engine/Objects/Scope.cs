namespace Engine;

/// <summary>Where a look-up searches. Parents and children both include the object itself.</summary>
public enum Scope
{
    Self,
    Parents,
    Children,
}
