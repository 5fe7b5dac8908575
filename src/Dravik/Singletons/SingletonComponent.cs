using Engine;

namespace Dravik;

/// <summary>Base of the managers that live in the scene, one of each class. A second one destroys itself.</summary>
public abstract class SingletonComponent<T> : BehaviourBase where T : SingletonComponent<T>, new()
{
    static T? instance;

    /// <summary>
    /// Looked for in the scene while none is known, and never made. Null when there is none: whoever can do without asks
    /// <see cref="IsValid"/>.
    /// </summary>
    public static T I
    {
        get
        {
            if (instance == null)
                instance = World.Find<T>();
            return instance!;
        }
    }

    /// <summary>Whether one is known, without a look at the scene.</summary>
    public static bool IsValid => instance != null;

    /// <summary>The present one, or a new one below the parent.</summary>
    public static T CreateObject(Transform? parent = null)
    {
        if (I == null)
        {
            instance = new SceneObject(typeof(T).Name).Add<T>();
            instance.Transform.SetParent(parent);
        }

        return instance!;
    }

    /// <summary>Subclasses call it first.</summary>
    protected override void OnCreated()
    {
        if (instance == null)
            instance = (T)this;
        else if (!ReferenceEquals(instance, this))
            Destroy(this);
    }

    /// <summary>Subclasses call it last.</summary>
    protected override void OnDestroyed()
    {
        if (ReferenceEquals(instance, this))
            instance = null;
    }
}
