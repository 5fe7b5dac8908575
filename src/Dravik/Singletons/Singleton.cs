namespace Dravik;

/// <summary>
/// Base of the managers that are no scene components. It lives from its first use until <see cref="DestroyInstance"/>, reloads included.
/// </summary>
public abstract class Singleton<T> where T : Singleton<T>, new()
{
    static T? instance;

    /// <summary>Made on first use.</summary>
    public static T I
    {
        get
        {
            if (instance is null)
            {
                instance = new T();
                instance.Initialize();
            }

            return instance;
        }
    }

    public static bool IsValid => instance is not null;

    public static void DestroyInstance()
    {
        var former = instance;
        instance = null;
        former?.OnDestroyInstance();
    }

    /// <summary>Runs once, when <see cref="I"/> answers already.</summary>
    protected virtual void Initialize()
    {
    }

    /// <summary>Runs when the next use of <see cref="I"/> would make a new one.</summary>
    protected virtual void OnDestroyInstance()
    {
    }
}
