/*
 * A reference to a scene object, which may be null.
 */
using Engine;

namespace Yarv;

public sealed class FsmSceneObject : FsmVariable<SceneObject>;
