/*
 * Sets one FsmSceneObject from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetSceneObject : SetVariableAction<FsmSceneObject>;
