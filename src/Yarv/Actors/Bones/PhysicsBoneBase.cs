using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A bone with a loose tip that swings in the plane of the game. Its character moves it once a frame.</summary>
public abstract class PhysicsBoneBase : BehaviourBase
{
    [Stored] public bool IsEnable = true;

    /// <summary>The tip: the next bone, or a point added for it.</summary>
    [Stored] public Transform? Child;

    /// <summary>Pull towards the direction at rest.</summary>
    [Stored] public float StiffnessForce = 0.2f;

    /// <summary>Damping of the tip's velocity.</summary>
    [Stored] public float DragForce = 0.1f;

    /// <param name="sqrDt">The frame time, squared.</param>
    /// <param name="additonalForce">An acceleration of the tip, such as the character's velocity turned round.</param>
    /// <param name="infruence">How far the bone follows its tip, from 0 to 1.</param>
    public abstract void UpdateSpring(float sqrDt, Vector2 additonalForce, float infruence);

    /// <summary>Off, the tip keeps its state.</summary>
    public void SetEnable(bool argIsEnable) => IsEnable = argIsEnable;
}
