using Engine;

namespace Yarv;

/// <summary>A place in the craft room where somebody works, and how the camera sees it.</summary>
public class WorkShop : Component
{
    /// <summary>What the camera looks at.</summary>
    [Stored] public SceneObject CameraTarget;

    /// <summary>Of the camera while the player looks around here.</summary>
    [Stored] public float TargetFov = 1;

    /// <summary>Of the camera while somebody works.</summary>
    [Stored] public float ZoomTargetFov = 1;

    /// <summary>Slant of the camera then.</summary>
    [Stored] public float ZoomObliquiness;

    [Stored] public Transform NpcRoot;
    [Stored] public Transform CrafterRoot;

    /// <summary>What the crafter says when he goes there.</summary>
    public virtual int Voice => 201;

    /// <summary>Makes the workshop fit somebody new.</summary>
    public virtual void SetupCraftObject(Human human)
    {
    }

    public virtual void PlayCraftAction(int animType)
    {
    }

    public virtual void StopCraftAction()
    {
    }
}
