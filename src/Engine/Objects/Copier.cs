using System;
using System.Numerics;

namespace Engine;

static class Copier
{
    public static T Copy<T>(T template, Transform? parent, Vector3? position, Quaternion? rotation) where T : EngineObject =>
        throw new NotImplementedException();
}
