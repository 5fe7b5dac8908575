/*
 * Accepts characters and scene objects too, though For picks their own kinds first.
 */
using Engine;

namespace Yarv;

public sealed class FsmObject : FsmVariable<EngineObject>;
