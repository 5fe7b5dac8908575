namespace Dravik;

/// <summary>Has a group of its own, in which its work runs.</summary>
public interface IHasTaskGroup
{
    TaskGroup GetTaskGroup();
}
