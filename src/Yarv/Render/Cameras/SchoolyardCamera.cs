/*
 * Ties a space camera to its target and the schoolyard's limits.
 */
using Engine;

namespace Yarv;

public sealed class SchoolyardCamera : SpaceCamera
{
    public void Setup(Transform target, SpaceBase schoolyard)
    {
        SetOwner(target);
        SetupSpace(schoolyard);
    }
}
