/*
 * Sets one FsmObject from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetObject : SetVariableAction<FsmObject>;
